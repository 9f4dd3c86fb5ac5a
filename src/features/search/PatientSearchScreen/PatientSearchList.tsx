/*
 * Lists the found patients under a heading with their count. It owns one photo loader for as long
 * as it is mounted and gives it to each row, while presses on the rows go straight to the
 * callbacks of the parent.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { PatientSearchResult } from '../../../api/types/patient';
import { CountBadge, CountBadgeVariants } from '../../../components/CountBadge/CountBadge';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { rowKey } from '../../../components/row_key';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { underField } from '../../../components/under_field';
import { LabelConstants } from '../../../foundation/labels';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import { PatientRow, type PatientRowProps } from './PatientRow';
import { openAlbum } from './photos';

interface PatientSearchListProps extends Pick<PatientRowProps, 'onSubmit' | 'onSubmitMore'> {
  searchResults: readonly PatientSearchResult[];
}

/** The patients found. */
export const PatientSearchList = ({ searchResults, onSubmit, onSubmitMore }: PatientSearchListProps) => {
  // `openAlbum` is passed, not called, so React runs it once when the list mounts. Writing
  // `openAlbum()` would open another album in each render. Rows may unmount as they scroll away,
  // but the loader stays.
  const [loadPhoto] = useState(openAlbum);

  // The key takes the index as well as the id because a patient can be in the results twice: two
  // rows for patient 1 differ by their places 0 and 1. `FlatList` puts separators only between
  // rows, so the footer adds the line below the last one. The heading belongs to the list and
  // scrolls away with it.
  return (
    <FlatList
      data={searchResults}
      keyExtractor={({ patientId }, index) => rowKey(index, patientId)}
      renderItem={({ item, index }) => (
        <PatientRow
          patient={item}
          index={index}
          loadPhoto={loadPhoto}
          onSubmit={onSubmit}
          onSubmitMore={onSubmitMore}
        />
      )}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        <View style={styles.heading}>
          <CustomLabel
            accessibilityRole="header"
            type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
            style={styles.title}
            text={LabelConstants.SEARCH_RESULTS}
            testId={LocatorIDConstants.SEARCH_RESULTS}
          />
          <CountBadge variant={CountBadgeVariants.REGULAR} count={searchResults.length} />
        </View>
      }
      ListFooterComponent={Separator}
      {...underField}
    />
  );
};

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    paddingHorizontal: moderateScale(16),
    paddingBottom: moderateScale(4),
  },
  title: { color: Colors.corviaCarbon02 },
});
