/*
 * Shows the carousel with five pictures, inside a screen of its own and across the full width of
 * the gallery.
 */
import { StyleSheet, View } from 'react-native';

import { Carousal } from '../Carousal/Carousal';
import { CarousalVariant } from '../Carousal/carousal_item_data';
import { AppImages } from '../images/AppImages';
import { moderateScale } from '../theme/scaling';
import { InScreen } from './InScreen';

const pictures = [
  AppImages.CheckYourSchedule,
  AppImages.AccessYourInbox,
  AppImages.SearchForPatients,
  AppImages.ViewPatientChart,
  AppImages.AccessHelpAnywhere,
];
/**
 * Pictures and pages both come from `pictures`, which keeps them equal in number and order. The
 * ids start at 0 and the titles at 1: the first page has id 0 and reads 'Page 1'.
 */
const drawn = pictures.map((Picture, index) => <Picture key={index} />);
const pages = pictures.map((_, index) => ({
  id: index,
  title: `Page ${index + 1}`,
  subtitle: 'A line or two under the picture that say what the page is about',
  variant: CarousalVariant.IMAGE_ONLY,
}));

const Carousel = () => (
  <View style={styles.bleed}>
    <InScreen height={600}>
      <Carousal data={pages} SvgArray={drawn} style={styles.frame} />
    </InScreen>
  </View>
);

/**
 * The negative margin cancels the gallery's list padding, so the two values must change together.
 */
const styles = StyleSheet.create({ bleed: { marginHorizontal: -moderateScale(16) }, frame: { height: 600 } });

export const carousels = [{ title: 'Carousel', Demo: Carousel }];
