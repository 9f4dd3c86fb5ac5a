/*
 * Shows the collapsible widgets closed and expanded, with short and long titles, and as a drawer
 * over other content. The demos hold no state: they pass fixed props and a press handler that does
 * nothing. What moves on a press is therefore the widget's own doing.
 */
import { StyleSheet, View } from 'react-native';

import { Accordian } from '../Collapsible/Accordian';
import { AccordianAnchorDirection, AccordianBackGroundColorVariant } from '../Collapsible/AccordianTitleBar';
import { AccordionView } from '../Collapsible/AccordionView';
import { Collapsible } from '../Collapsible/Collapsible';
import { CollapsibleDrawer } from '../Collapsible/CollapsibleDrawer';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { LabelConstants } from '../theme/kit_labels';
import { LabelTypes } from '../theme/typography';

/**
 * One element serves all the demos. React elements are only descriptions, so each place that uses
 * it mounts a label of its own.
 */
const content = (
  <CustomLabel type={LabelTypes.BODY_SMALL} text="What the section holds" style={{ padding: 12 }} />
);
/**
 * Stands in for a caller's handler; a demo has nothing to update when a header is pressed.
 */
const ignore = () => undefined;

/**
 * The counts run from 0 to 128, and the longest title comes with the largest count, so that the
 * two compete for the width of the header. `isExpanded` is set on one of the accordions and on the
 * banner, so both states are visible without a press.
 */
const Accordions = () => (
  <View style={styles.column}>
    <Accordian accordianTitle="Problems" count={0} content={content} onHeaderPress={ignore} />
    <Accordian
      isExpanded
      accordianTitle="Medications that have so long a title that it needs a second line"
      count={128}
      accordionHeaderBackGroundColor={AccordianBackGroundColorVariant.CORVIA_PURPLE_10}
      content={content}
      onHeaderPress={ignore}
    />
    <Accordian
      accordianTitle="Vaccines"
      count={12}
      accordianAnchorDirection={AccordianAnchorDirection.LEFT}
      accordionHeaderBackGroundColor={AccordianBackGroundColorVariant.CORVIA_MIST_3}
      content={content}
      onHeaderPress={ignore}
    />
    <AccordionView
      headerContent={
        <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text="A header of the caller's own" />
      }
      expandedViewContent={content}
      onHeaderPress={ignore}
    />
    <Collapsible variant={LabelConstants.DRAWER} content={content} onHeaderPress={ignore} />
    <Collapsible variant={LabelConstants.BANNER} isExpanded content={content} onHeaderPress={ignore} />
  </View>
);

/** The head of a patient's page: the drawer opens from its row, over what follows. */
const BannerDrawer = () => (
  <View>
    <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} text="The row that it opens from" />
    <CollapsibleDrawer content={content} onHeaderPress={ignore} />
    <Accordian accordianTitle="What it floats over" content={content} onHeaderPress={ignore} />
    <CustomLabel type={LabelTypes.BODY_DEFAULT} text="More of the page" />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 12 } });

/**
 * Has the shape that `Gallery` reads: `title` is the heading, the React key and the value to ask
 * for in the address, so it must differ from the other sections' titles.
 */
export const accordions = [
  { title: 'Accordions', Demo: Accordions },
  { title: 'Drawer of a banner', Demo: BannerDrawer },
];
