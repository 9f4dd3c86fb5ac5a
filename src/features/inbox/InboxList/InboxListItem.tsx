/*
 * Draws one row of a category list: the name with age and gender, the creation date, the subject,
 * and a last line with status, assignee and badges. Small helpers build the texts from the item,
 * while subjectOf words the subject by the list's variant. The row keeps no state of its own, and
 * a tap hands the item and its index back to the owner of the list.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { InboxBucketItem } from '../../../api/types/inbox';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { StatusBadge, StatusBadgeVariants } from '../../../components/StatusBadge/StatusBadge';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { unlessMoved } from '../../../components/TouchShield/TouchShield';
import { getDateWithFormat } from '../../../foundation/dates';
import { capitalize, dotted } from '../../../foundation/formatting';
import { LabelConstants, UnicodeConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import { LocatorIDForUnitTestConstants } from '../../../foundation/test_ids';
import { ResultCategoryBadge } from '../../document_parts/header/ResultCategoryBadge';
import { subjectOf, type InboxCategoryVariant } from './inbox_texts';

interface InboxListItemProps {
  bucketData: InboxBucketItem;
  /**
   * Handed back on a tap, where the opener uses it as the item's position in the whole list.
   */
  itemIndex: number;
  variant: InboxCategoryVariant;
  /**
   * Needs to stay the same function between renders, or memo no longer spares the row.
   */
  onPress: (item: InboxBucketItem, index: number) => void;
}

const { IN, TO } = LabelConstants;
/**
 * The priority that counts as the default; an item with it gets no alert badge.
 */
const ORDINARY = 'CURRENT';

/** Critical results carry no badge in the lists. */
const { NORMAL, ABNORMAL, UNKNOWN } = LabelConstants.RESULT_CATEGORY;
const badged = [NORMAL, ABNORMAL, UNKNOWN];

/** They go on from the name. */
const factsOf = ({ age, gender }: InboxBucketItem) => {
  const facts = dotted(age, gender);
  // An empty text is returned as it is, so no lone bullet is left behind the name.
  return facts && `${UnicodeConstants.BULLET_POINT} ${facts}`;
};

/**
 * Each label is joined to its value only if the value exists. An item with an assignee but no
 * status thus gets the TO part alone, without a dangling IN.
 */
const placeOf = ({ status, assignedTo }: InboxBucketItem) =>
  dotted(status?.value && `${IN} ${capitalize(status.value)}`, assignedTo && `${TO} ${assignedTo}`);

export const InboxListItem = memo(({ bucketData, itemIndex, variant, onPress }: InboxListItemProps) => {
  const { personName, createdDateTime, timeZone, priority, resultCategory } = bucketData;
  // Undefined for the ordinary priority as well as for a missing one. The badge below is chosen
  // with a ternary ending in null, so even an empty priority text is not put bare into a View,
  // which React Native does not allow.
  const urgency = isCode(priority?.value, ORDINARY) ? undefined : priority?.value;
  // The press goes through unlessMoved, which belongs to the same module as the useShieldOnMove
  // that the list calls with its data. Calling onPress directly would bypass it.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={LocatorIDForUnitTestConstants.CLICKABLE_LIST_ITEM}
      onPress={unlessMoved(() => onPress(bucketData, itemIndex))}
      style={styles.row}
    >
      <View style={styles.line}>
        <CustomLabel
          type={LabelTypes.HEADER3_SEMIBOLD}
          numberOfLines={1}
          style={styles.name}
          text={personName}
        />
        <CustomLabel type={LabelTypes.BODY_SMALL} style={styles.facts} text={factsOf(bucketData)} />
        {createdDateTime && (
          <CustomLabel
            type={LabelTypes.CAPTION}
            style={styles.date}
            text={getDateWithFormat(createdDateTime, timeZone)}
          />
        )}
      </View>
      <CustomLabel
        type={LabelTypes.BODY_SMALL_SEMIBOLD}
        numberOfLines={2}
        text={subjectOf(bucketData, variant)}
      />
      <View style={styles.line}>
        <CustomLabel
          type={LabelTypes.CAPTION}
          numberOfLines={1}
          style={styles.place}
          text={placeOf(bucketData)}
        />
        {urgency ? <StatusBadge variant={StatusBadgeVariants.ALERT} text={capitalize(urgency)} /> : null}
        {isCode(resultCategory, ...badged) && <ResultCategoryBadge category={resultCategory} />}
      </View>
    </TouchableOpacity>
  );
});
// The function given to memo is anonymous, so developer tools take the name from here.
InboxListItem.displayName = 'InboxListItem';

/**
 * The name may shrink but the facts may not, so a long name is cut before age and gender lose
 * room. The facts also grow, which pushes the date to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    gap: moderateScale(4),
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(10),
    borderBottomWidth: moderateScale(1),
    borderBottomColor: Colors.corviaMist01,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
  name: { flexShrink: 1 },
  facts: { flexGrow: 1, flexShrink: 0 },
  date: { flexShrink: 0, marginLeft: moderateScale(6), color: Colors.corviaCarbon02 },
  place: { flex: 1 },
});
