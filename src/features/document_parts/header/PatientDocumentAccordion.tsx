/*
 * Draws the collapsible head that laboratory results and other documents share. It knows nothing
 * of either record: the callers flatten theirs into entries, and this component picks title,
 * sub-header and badges out by key and lists the visible rest. The only state is whether the head
 * is open, and it decides where the status row stands.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccordianAnchorDirection } from '../../../components/Collapsible/AccordianTitleBar';
import { AccordionView } from '../../../components/Collapsible/AccordionView';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import {
  StatusBadge,
  StatusBadgeSizes,
  StatusBadgeVariants,
} from '../../../components/StatusBadge/StatusBadge';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { capitalize } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import { LabelledValue } from '../../patient/LabelledValue/LabelledValue';
import { getAccordionDetailItems, getItemByKey, type AccordionFieldItem } from './document_header';
import { ResultCategoryBadge } from './ResultCategoryBadge';

const { DOCUMENT_ACCORDION_DETAILS: KEYS } = LabelConstants;

interface StatusRowProps {
  status: string;
  priority: string;
  category: string;
}

/**
 * The badge prints the label constant, not the priority as the record spells it. An absent
 * priority arrives as an empty text and a category likewise, which ResultCategoryBadge then words
 * as unknown.
 */
const StatusRow = ({ status, priority, category }: StatusRowProps) => (
  <View style={styles.status}>
    <CustomLabel type={LabelTypes.CAPTION_SEMIBOLD} text={`${KEYS.IN} ${capitalize(status)}`} />
    {isCode(priority, KEYS.URGENT) && (
      <StatusBadge text={KEYS.URGENT} variant={StatusBadgeVariants.ALERT} size={StatusBadgeSizes.LARGE} />
    )}
    <ResultCategoryBadge category={category} />
  </View>
);

/** The head of a document: its title at first, and on a tap all that is known about its way through the practice. */
export const PatientDocumentAccordion = ({
  fieldsToBeRendered: fields,
}: {
  /**
   * Visible entries need distinct keys, since the key is both the label of the row and its React
   * key. Of several entries with one key, the lookups for title and badges take the first.
   */
  fieldsToBeRendered: readonly AccordionFieldItem[];
}) => {
  // The setter itself is the press handler, so the value AccordionView passes to onHeaderPress
  // becomes the new state.
  const [isExpanded, setExpanded] = useState(false);
  const subHeader = getItemByKey(fields, KEYS.DOCUMENT_SUB_HEADER);
  // One element for two places: under the title while closed, below the rows once open. The header
  // leaves it out when expanded; without that condition an open head would show the status twice.
  const status = (
    <StatusRow
      status={getItemByKey(fields, KEYS.RESULT_STATUS)}
      priority={getItemByKey(fields, KEYS.PRIORITY)}
      category={getItemByKey(fields, KEYS.RESULT_CATEGORY)}
    />
  );

  return (
    <AccordionView
      anchorDirection={AccordianAnchorDirection.RIGHT}
      isExpanded={isExpanded}
      onHeaderPress={setExpanded}
      containerStyle={styles.accordion}
      headerContent={
        <View style={styles.lines}>
          <CustomLabel type={LabelTypes.HEADER3_BOLD} text={getItemByKey(fields, KEYS.DOCUMENT_HEADER)} />
          {Boolean(subHeader) && (
            <CustomLabel type={LabelTypes.BODY_SMALL} style={styles.muted} text={subHeader} />
          )}
          {!isExpanded && status}
        </View>
      }
      expandedViewContent={
        <View style={styles.rows}>
          {getAccordionDetailItems(fields).map(({ key, value }) => (
            <LabelledValue key={key} label={key} value={value} labelWidth={90} />
          ))}
          {status}
        </View>
      }
    />
  );
};

/**
 * The status row wraps, so badges that do not fit beside the text move to the next line.
 */
const styles = StyleSheet.create({
  accordion: { paddingHorizontal: moderateScale(16), paddingTop: moderateScale(15) },
  lines: { gap: moderateScale(4), paddingBottom: moderateScale(9) },
  rows: { gap: moderateScale(12), paddingBottom: moderateScale(9) },
  muted: { color: Colors.corviaCarbon02 },
  status: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: moderateScale(6) },
});
