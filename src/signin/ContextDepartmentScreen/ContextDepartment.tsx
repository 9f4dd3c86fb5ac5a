import { memo, useCallback } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { DepartmentRecord } from '../../api/types/schedule';
import { Checkbox, CheckBoxVariants } from '../../components/Checkbox/Checkbox';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../components/images/AppImages';
import { Separator } from '../../components/Separator/Separator';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LabelTypes } from '../../components/theme/typography';
import { LocatorIDConstants } from '../../foundation/test_ids';

interface ContextDepartmentProps {
  departments: readonly DepartmentRecord[];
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

const Row = memo(({ locationId, name, isChosen, onValueChange }: RowProps) => {
  const choose = () => onValueChange(locationId);
  return (
    <>
      <TouchableOpacity
        accessible={false}
        {...TestID(`clickable_${name}`)}
        onPress={choose}
        style={styles.row}
      >
        <Checkbox
          variant={CheckBoxVariants.RADIO}
          value={isChosen}
          onValueChange={choose}
          testId={LocatorIDConstants.CHECKBOX.DEFAULT}
          accessibilityLabel={name}
        />
        <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} text={name} testId={name} style={styles.name} />
      </TouchableOpacity>
      <Separator />
    </>
  );
});
Row.displayName = 'DepartmentRow';

const NoSearchResult = () => (
  <View style={styles.noResult}>
    <AppImages.NoResultFound width={moderateScale(136)} height={moderateScale(148)} />
    <CustomLabel
      type={LabelTypes.HEADER1_SEMIBOLD}
      text={LocatorIDConstants.NO_RESULT_FOUND}
      testId={LocatorIDConstants.NO_RESULT_FOUND}
    />
  </View>
);

const keyOf = ({ locationId }: DepartmentRecord) => locationId;

export const ContextDepartment = ({
  departments,
  chosenId,
  onValueChange,
  isRefreshing,
  onRefresh,
}: ContextDepartmentProps) => {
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
      keyboardShouldPersistTaps="handled"
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: moderateScale(14),
    paddingHorizontal: moderateScale(16),
  },
  name: { flexShrink: 1, marginLeft: moderateScale(12) },
  noResult: { alignItems: 'center', marginTop: moderateScale(60), gap: moderateScale(16) },
});
