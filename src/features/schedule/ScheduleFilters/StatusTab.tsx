/*
 * Lists the appointment statuses as radio rows and reports the pressed one. The choice itself
 * belongs to the owner, which passes it back as selected; while that is undefined, no row is
 * marked.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { FilterListItem } from '../../../api/types/schedule';
import { CheckRow } from '../../../components/Checkbox/CheckRow';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { appointmentStatusFilterItems } from '../../filters/selection';

interface StatusTabProps {
  selected?: FilterListItem;
  /**
   * Receives a list of exactly one item, because the store keeps the status as a list like the
   * other filters, and the owner reads its first entry. The item is copied with isSelected set,
   * which leaves the shared list of statuses untouched.
   */
  onChange: (selected: FilterListItem[]) => void;
}

/** One of the statuses; the choice can be changed, but not cleared. */
export const StatusTab = ({ selected, onChange }: StatusTabProps) => (
  <ScrollView style={styles.list}>
    {appointmentStatusFilterItems.map((item) => (
      <Fragment key={item.mlovId}>
        <CheckRow
          isRadio
          label={item.value}
          value={item.mlovId === selected?.mlovId}
          onPress={() => onChange([{ ...item, isSelected: true }])}
          style={styles.row}
        />
        <Separator />
      </Fragment>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: moderateScale(16), backgroundColor: Colors.corviaMist04 },
  row: { paddingHorizontal: 0 },
});
