/*
 * Renders the departments as a pull-to-refresh list of radio rows and marks the row whose
 * locationId equals chosenId. It holds no state: a press hands the row's id to onValueChange, and
 * the mark moves only when the parent passes the changed chosenId back. The rows are memoised, so
 * a new choice redraws just those whose isChosen flips, provided that onValueChange keeps its
 * identity.
 */
import { memo, useCallback } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import type { DepartmentRecord } from '../../api/types/schedule';
import { CheckRow } from '../../components/Checkbox/CheckRow';
import { NoSearchResult } from '../../components/EmptyStateComponent/NoSearchResult';
import { rowKey } from '../../components/row_key';
import { Separator } from '../../components/Separator/Separator';
import { underField } from '../../components/under_field';
import { LocatorIDConstants } from '../../foundation/test_ids';

interface ContextDepartmentProps {
  departments: readonly DepartmentRecord[];
  /**
   * No row is marked when this is undefined or its department is not in the list, as when a search
   * has hidden it.
   */
  chosenId?: string;
  onValueChange: (locationId: string) => void;
  isRefreshing: boolean;
  /** Without it the list can't be pulled down. */
  onRefresh?: () => void;
}

interface RowProps extends Pick<ContextDepartmentProps, 'onValueChange'> {
  locationId: string;
  name: string;
  isChosen: boolean;
}

const Row = memo(({ locationId, name, isChosen, onValueChange }: RowProps) => (
  <>
    <CheckRow
      isRadio
      label={name}
      value={isChosen}
      onPress={() => onValueChange(locationId)}
      testId={LocatorIDConstants.CHECKBOX.DEFAULT}
    />
    <Separator />
  </>
));
Row.displayName = 'DepartmentRow';

const keyOf = ({ locationId }: DepartmentRecord, index: number) => rowKey(index, locationId);

export const ContextDepartment = ({
  departments,
  chosenId,
  onValueChange,
  isRefreshing,
  onRefresh,
}: ContextDepartmentProps) => {
  // A new chosenId gives a new renderItem, and that changed prop makes FlatList draw its rows
  // again. Without chosenId among the dependencies the mark would stay on the old row.
  const renderListItem = useCallback(
    ({ item: { locationId, locationName = '' } }: { item: DepartmentRecord }) => (
      <Row
        locationId={locationId}
        name={locationName}
        isChosen={locationId === chosenId}
        onValueChange={onValueChange}
      />
    ),
    [chosenId, onValueChange],
  );
  return (
    <FlatList
      data={departments}
      keyExtractor={keyOf}
      renderItem={renderListItem}
      ListEmptyComponent={NoSearchResult}
      {...underField}
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
});
