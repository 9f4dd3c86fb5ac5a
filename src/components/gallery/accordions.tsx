import { StyleSheet, View } from 'react-native';

import { Accordian } from '../Collapsible/Accordian';
import { AccordianAnchorDirection, AccordianBackGroundColorVariant } from '../Collapsible/AccordianTitleBar';
import { AccordionView } from '../Collapsible/AccordionView';
import { Collapsible } from '../Collapsible/Collapsible';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { LabelConstants } from '../theme/kit_labels';
import { LabelTypes } from '../theme/typography';

const content = (
  <CustomLabel type={LabelTypes.BODY_SMALL} text="What the section holds" style={{ padding: 12 }} />
);
const ignore = () => undefined;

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

const styles = StyleSheet.create({ column: { gap: 12 } });

export const accordions = [{ title: 'Accordions', Demo: Accordions }];
