/*
 * Draws one page of the carousel: title, a picture where the variant asks for one, and subtitle.
 * The drawing handed in as Svg comes before the image at image_url; with neither, the picture's
 * box stays, empty.
 */
import { memo, type ReactElement } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CustomLabel } from '../CustomLabel/CustomLabel';
import { moderateScale } from '../theme/scaling';
import { LabelTypes } from '../theme/typography';
import { CarousalVariant, PAGE_WIDTH, type CarousalItemData } from './carousal_item_data';

interface CarousalItemProps {
  item: CarousalItemData;
  style?: StyleProp<ViewStyle>;
  Svg?: ReactElement;
}

/**
 * Carousal redraws when its index changes; memo spares the pages whose item, style and Svg are
 * still the same objects.
 */
export const CarousalItem = memo(({ item, style, Svg }: CarousalItemProps) => {
  const { title = '', subtitle = '', variant, image_url: uri } = item;
  return (
    <View style={[styles.page, style]}>
      <CustomLabel type={LabelTypes.LARGE_TITLE2_SERIF} text={title} testId={title} style={styles.title} />
      {variant === CarousalVariant.IMAGE_ONLY && (
        <View style={styles.picture}>
          {(Svg || uri) && (
            <View style={styles.centred}>
              {Svg ?? <Image source={{ uri }} resizeMode="contain" style={styles.image} />}
            </View>
          )}
        </View>
      )}
      <CustomLabel type={LabelTypes.BODY_LARGE} text={subtitle} testId={subtitle} style={styles.subtitle} />
    </View>
  );
});
CarousalItem.displayName = 'CarousalItem';

/**
 * The width must equal the PAGE_WIDTH by which Carousal computes offsets and rounds to a page, or
 * pages and index would drift apart.
 */
const styles = StyleSheet.create({
  page: { width: PAGE_WIDTH, position: 'relative', alignItems: 'center' },
  title: {
    textAlign: 'center',
    lineHeight: moderateScale(28.8),
    marginBottom: moderateScale(30),
  },
  // Gives way on a low screen, so that the text under it stays.
  picture: { width: '70%', flexShrink: 1, marginBottom: moderateScale(30), overflow: 'hidden' },
  centred: { flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  image: { width: '100%', height: '100%' },
  subtitle: {
    textAlign: 'center',
    lineHeight: moderateScale(25.2),
    paddingHorizontal: moderateScale(16),
  },
});
