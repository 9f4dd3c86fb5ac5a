/*
 * Shows one day's appointments below a sort button and a search field, and narrows them by name on
 * the device, without a new request. The typed text is the only state; the rows shown are derived
 * from it and from the appointments passed in. Sorting, filtering and loading stay with the
 * parent, reached through callbacks and `request`. When no row is left, or for the demo account,
 * `NoMatches` takes the place of the list.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isPlayStoreTestUserCredentials } from '../../../api/demo_account';
import type { AppointmentRecord } from '../../../api/types/schedule';
import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { AppImages } from '../../../components/images/AppImages';
import { SearchBar } from '../../../components/SearchBar/SearchBar';
import { FontSize } from '../../../components/theme/fonts';
import { moderateScale } from '../../../components/theme/scaling';
import { useShieldOnMove } from '../../../components/TouchShield/TouchShield';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import type { RequestView } from '../../../session/use_request';
import { NoMatches } from '../../filters/NoMatches';
import { AppointmentList } from '../AppointmentList/AppointmentList';
import type { Grouping } from '../AppointmentList/sections';

interface DayAppointmentsProps {
  appointments: readonly AppointmentRecord[];
  grouping: Grouping;
  /**
   * Narrowed to what pull to refresh needs, so that loading and failure remain the parent's
   * concern.
   */
  request: Pick<RequestView, 'isRefreshing' | 'refresh'>;
  openSort: () => void;
  openFilters: () => void;
}

/**
 * The text may stand anywhere in any of the three names, in either case: "ann" finds "Joanna". A
 * missing name counts as no match. An empty search gives back the very same array.
 */
const matching = (appointments: readonly AppointmentRecord[], search: string) => {
  if (!search) return appointments;
  const wanted = search.toLowerCase();
  return appointments.filter(({ patientName, alternateFirstName, bannerDisplayName }) =>
    [patientName, alternateFirstName, bannerDisplayName].some((name) => name?.toLowerCase().includes(wanted)),
  );
};

/** The appointments of a day, to be searched by name. The search ends with the list that it was made on. */
export const DayAppointments = ({
  appointments,
  grouping,
  request,
  openSort,
  openFilters,
}: DayAppointmentsProps) => {
  useShieldOnMove(appointments);
  const [search, setSearch] = useState('');
  // Filters again only when the list or the text changes, not when the grouping or the refreshing
  // flag does.
  const shown = useMemo(() => matching(appointments, search), [appointments, search]);
  // The account for the store's review has no practice, and so no flags with texts.
  const isDemo = isPlayStoreTestUserCredentials();

  // Clears the search along with the reload, so that the fresh list is shown whole.
  const refresh = () => {
    setSearch('');
    request.refresh();
  };

  // A day without appointments and a search without a hit both end in `NoMatches`; in the second
  // case the controls stay above it, so the text can still be changed.
  return (
    <>
      {!isDemo && (
        <View style={styles.controls}>
          <CustomButton
            colorScheme="secondary"
            title={`Sort: ${grouping}`}
            testId={`Sort: ${grouping}`}
            onSubmit={() => openSort()}
          />
          <SearchBar
            value={search}
            placeholderValue="Search appointments"
            testId={LocatorIDConstants.SEARCH_APPOINTMENT_TEXT_FIELD}
            isSearchIconVisible={false}
            changeText={setSearch}
            resetValue={() => setSearch('')}
            style={styles.search}
            fontStyle={styles.searchText}
          />
        </View>
      )}
      {shown.length && !isDemo ? (
        <AppointmentList
          appointmentsData={shown}
          filterPreference={grouping}
          refreshing={request.isRefreshing}
          onRefresh={refresh}
        />
      ) : (
        <NoMatches image={<AppImages.NoAppointmentsScheduled />} openFilters={openFilters} />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(8),
  },
  search: { flex: 1 },
  // Beside the sort button, narrow phones have no room for larger words.
  searchText: { fontSize: FontSize.SIZE_16 },
});
