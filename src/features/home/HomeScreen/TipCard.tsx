/*
 * Lays the tip cards out in a row that snaps from card to card, with dots below when there are
 * several. The sizes all derive from the page width and one margin, and the scroll position is
 * rescaled from card steps to page widths for the dots. The cards hold no state: closing one or
 * following its link goes back to the owner, which passes in a shorter list.
 */
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { CarousalPagination } from '../../../components/Carousal/CarousalPagination';
import { PAGE_WIDTH } from '../../../components/Carousal/carousal_item_data';
import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { KitIcons } from '../../../components/images/KitIcons';
import { FontFamily, FontSize } from '../../../components/theme/fonts';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { Touchable } from '../../../components/Touchable/Touchable';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import type { TipCardItem } from './home_configuration';

interface TipCardProps {
  data: readonly TipCardItem[];
  /**
   * Gets the same object that was in data, so the owner can find it by identity.
   */
  onClose: (item: TipCardItem) => void;
  onActionClick: (item: TipCardItem) => void;
}

/**
 * With a page of 360 and a margin of 16, a step is 360 - 24 = 336. The first card spans 16 to 336
 * and the second starts at 352, so 8 of it shows, half a margin.
 */
const MARGIN = moderateScale(16);
/** From one card to the next: the edge of the next one shows. */
const STEP = PAGE_WIDTH - 1.5 * MARGIN;

interface SlideItemProps {
  item: TipCardItem;
  /**
   * A lone card gets the page less one margin: 360 - 16 = 344. With the 16 of padding at the end
   * of the row that makes 360, so there is nothing to scroll.
   */
  isOnlyOneItem: boolean;
  onClose: () => void;
  onActionClick: () => void;
}

/**
 * The cross and the "later" text do the same thing, and a card can have both, one or neither, as
 * its entry says.
 */
const SlideItem = ({ item, isOnlyOneItem, onClose, onActionClick }: SlideItemProps) => {
  // All of these may be absent. showLaterMessage is made a boolean before it is tested, so that an
  // empty text hides the button without becoming a child of the View itself.
  const { title, content, linkTitle, showLaterMessage, shouldShowCross } = item;
  return (
    <View style={[styles.slide, { width: isOnlyOneItem ? PAGE_WIDTH - MARGIN : STEP }]}>
      <View style={styles.card}>
        <View style={styles.head}>
          <CustomLabel
            type={LabelTypes.LARGE_TITLE3_SERIF}
            style={styles.title}
            numberOfLines={1}
            text={title}
            testId="TIPCARD_TITLE"
          />
          {shouldShowCross && (
            <Touchable
              accessibilityRole="button"
              accessibilityLabel="Close"
              {...TestID(LocatorIDConstants.CROSS)}
              onPress={onClose}
            >
              <KitIcons.X width={moderateScale(16)} height={moderateScale(16)} />
            </Touchable>
          )}
        </View>
        <CustomLabel
          type={LabelTypes.BODY_DEFAULT}
          style={styles.content}
          numberOfLines={3}
          text={content}
          testId="TIPCARD_CONTENT"
        />
        <CustomButton
          colorScheme="primary"
          variant="outlined"
          title={linkTitle}
          testId="TIPCARD_LINK"
          fontStyle={styles.link}
          onSubmit={onActionClick}
        />
        {Boolean(showLaterMessage) && (
          <Touchable accessibilityRole="button" onPress={onClose}>
            <CustomLabel
              type={LabelTypes.BODY_SMALL}
              style={styles.later}
              text={showLaterMessage}
              testId="TIPCARD_SHOWLATER_MSG"
            />
          </Touchable>
        )}
      </View>
    </View>
  );
};

/** Tips on the app, side by side. */
export const TipCard = ({ data, onClose, onActionClick }: TipCardProps) => {
  // Created once and kept for as long as the component lives. Setting it moves the dots without
  // rendering the cards again. With a step of 336 and a page of 360, an offset of 168 becomes 180,
  // halfway to the second dot in both scales.
  const [scrollX] = useState(() => new Animated.Value(0));
  // The key of a card is its place in the practice's full list, not in data, so the cards that
  // remain keep their keys when one is closed.
  return (
    <View style={styles.area}>
      <ScrollView
        horizontal
        pagingEnabled
        snapToInterval={STEP}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        // The dots count in pages as wide as the window.
        onScroll={({ nativeEvent }) => scrollX.setValue((nativeEvent.contentOffset.x / STEP) * PAGE_WIDTH)}
        contentContainerStyle={styles.cards}
      >
        {data.map((item) => (
          <SlideItem
            key={item.id}
            item={item}
            isOnlyOneItem={data.length === 1}
            onClose={() => onClose(item)}
            onActionClick={() => onActionClick(item)}
          />
        ))}
      </ScrollView>
      {data.length > 1 && <CarousalPagination data={data} scrollX={scrollX} />}
    </View>
  );
};

/**
 * The slide's margin is padding, so it counts within the width set above. In the card, whose
 * height is fixed, the content takes the room left over and keeps the button at the bottom; the
 * title does the same for the cross at the right.
 */
const styles = StyleSheet.create({
  area: { gap: moderateScale(10) },
  cards: { paddingRight: MARGIN },
  slide: { paddingLeft: MARGIN },
  card: {
    height: moderateScale(161),
    alignItems: 'center',
    gap: moderateScale(8),
    padding: moderateScale(12),
    borderRadius: moderateScale(12),
    backgroundColor: Colors.corviaLime10,
  },
  head: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  title: { flex: 1, fontSize: moderateScale(18) },
  content: { alignSelf: 'stretch', flex: 1 },
  link: { fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD, fontSize: FontSize.SIZE_14 },
  later: { color: Colors.corviaLimeDark2 },
});
