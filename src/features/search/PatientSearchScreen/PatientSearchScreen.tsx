/*
 * Lets the user type something about a patient, choose what it stands for, and open or call one of
 * the patients found. Typing yields options; choosing one checks the text, fixes it in `asked` and
 * loads the request. The list is read from the store, not from the request's reply, so results
 * outlast the screen, and a search begun before it was last closed is followed by hooks of its
 * own. A pressed patient goes through a permission check before the chart opens.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import type { PatientSearchResult } from '../../../api/types/patient';
import { Covered } from '../../../components/Covered/Covered';
import { CustomHeader } from '../../../components/CustomHeader/CustomHeader';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { ErrorComponent } from '../../../components/ErrorComponent/ErrorComponent';
import { useHelpCenter } from '../../../components/HelpCenterBottomSheet/use_help_center';
import { SearchBar } from '../../../components/SearchBar/SearchBar';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { ToastMessage } from '../../../components/ToastMessage/ToastMessage';
import {
  ToastMessageDuration,
  ToastMessagePosition,
  ToastMessageVariants,
} from '../../../components/ToastMessage/toast_options';
import { APIMETHODS } from '../../../foundation/api_methods';
import { HELP_CENTER_URL_KEYS, MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { useNetworkStatus } from '../../../foundation/device';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import { PATIENT_CHART } from '../../../foundation/routes';
import { SCREENS } from '../../../foundation/screens';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import { tellFailure, triggerOfflineAlert } from '../../../session/alerts';
import { useAppSelector } from '../../../session/dispatch';
import { patientSearch } from '../../../session/requests/patient';
import { useRequest } from '../../../session/use_request';
import { EventService } from '../../../telemetry/event_service';
import { useChartAhead } from '../../patient/access/use_chart_ahead';
import { withUserPermissions, type UserPermissionProps } from '../../patient/access/with_user_permissions';
import { CallPatientBottomSheet } from '../../patient/calls/CallPatientBottomSheet';
import type { ContactObject } from '../../patient/contact_details';
import { PatientSearchList } from './PatientSearchList';
import { reportPatientOpened } from './patient_opened';
import { useEarlierSearch, useRunningSearch } from './running_search';
import { byName, getSearchOptions, isSearchable, type SearchOption } from './search_options';
import { SearchOptions } from './SearchOptions';

/**
 * For notices about the search itself, such as nothing found or a malformed date. Failed requests
 * go to `ErrorComponent` or `tellFailure` instead.
 */
const tell = (message: string, variant: 'ALERT' | 'INFO') =>
  ToastMessage.show({
    message,
    variant: ToastMessageVariants[variant],
    duration: ToastMessageDuration.SHORT,
    position: ToastMessagePosition.TOP,
    topOffset: moderateScale(63),
  });

/**
 * Stands in the place of the results for as long as the store has none.
 */
const Introduction = () => (
  <View style={styles.introduction}>
    <View style={styles.tag}>
      <CustomLabel type={LabelTypes.HEADER3_SEMIBOLD} text={LabelConstants.LOOKING_PATIENT} />
    </View>
    <CustomLabel
      type={LabelTypes.BODY_XL_SEMIBOLD}
      text={getMessageFromLD(MESSAGE_CONSTANTS_KEYS.SEARCH_PATIENT_DESCRIPTION)}
    />
  </View>
);

const Screen = ({ isLoadingUserPerm, checkUserPermissionsForCurrentPatient }: UserPermissionProps) => {
  const navigation = useNavigation();
  const isConnected = useNetworkStatus();
  // The last search of the session is still there when the screen opens again.
  const found = useAppSelector((state) => state.patientSearchResults.data);
  // Results that are missing and results that are empty count alike: both show the introduction.
  const hasFound = Array.isArray(found) && found.length > 0;
  // Apart from `search.isLoading`, which belongs to this screen's own request: this one also tells
  // of a search that an earlier opening of the screen has left running.
  const isSearching = useRunningSearch();
  useChartAhead(hasFound);

  const [text, setText] = useState('');
  const [options, setOptions] = useState<readonly SearchOption[]>([]);
  const [selected, setSelected] = useState<SearchOption>();
  // The text as it was when the search was sent, apart from `text`, so that typing on doesn't
  // change the request.
  const [asked, setAsked] = useState({ text: '', field: '' });
  // The contacts of the row whose call button was pressed; while undefined, there is no call
  // sheet.
  const [callable, setCallable] = useState<ContactObject[]>();
  const { height, onLayout, openHelp, helpSheet } = useHelpCenter(
    SECTIONS.HELP_CENTER.PATIENT_SEARCH,
    HELP_CENTER_URL_KEYS.PATIENT_SEARCH,
  );
  // Lazy because `asked` starts out blank: nothing is sent until `searchBy` loads it.
  const search = useRequest(patientSearch(asked.text, asked.field), {
    screen: SCREENS.PATIENT_SEARCH,
    isLazy: true,
  });

  // A missing reply isn't an empty one: before the first answer the length is undefined and
  // nothing is said. Depending on the reply tells each empty one once, not again with every
  // render.
  useEffect(() => {
    if (search.reply?.length === 0) tell(LabelConstants.NO_PATIENT, 'INFO');
  }, [search.reply]);
  // Answers to a search from before the screen was last closed. This screen's request knows
  // nothing of them, so a failure is told as an alert here and doesn't turn up in `search.status`.
  useEarlierSearch((answer) => {
    if (answer.kind === 'failure') tellFailure(answer.failure, SCREENS.PATIENT_SEARCH, APIMETHODS.PATIENTS);
    else if (answer.kind === 'reply' && !answer.reply.length) tell(LabelConstants.NO_PATIENT, 'INFO');
  });

  // Each change of the text replaces the options and selects the first of them, or none if nothing
  // is offered. A message still on show was about the former text, so it is hidden.
  const type = (typed: string) => {
    const offered = getSearchOptions(typed);
    ToastMessage.hide();
    setText(typed);
    setOptions(offered);
    setSelected(offered[0]);
  };

  // The order of the checks matters. A malformed date is told even when offline, and until all
  // checks have passed the keyboard and the options stay up, so that the user can correct the text
  // or choose another option.
  const searchBy = (option: SearchOption) => {
    setSelected(option);
    // The clear icon has left the options up.
    if (!text) return setOptions([]);
    // Kept from the moment of choice, whether or not the search is then sent.
    setValuesInCommonDataStore(AllowedCommonDataStoreKeys.SEARCH_BY, option.label);
    if (!isSearchable(text, option)) return tell(LabelConstants.INVALID_DOB_FORMAT_TEXT, 'ALERT');
    if (!isConnected) return triggerOfflineAlert();

    Keyboard.dismiss();
    ToastMessage.hide();
    setOptions([]);
    EventService.getInstance().triggerAmplitude(EVENT_TYPES.PATIENT_SEARCH_EVENT, SECTIONS.HOME, '');
    // The new values reach `patientSearch` with the next render; `load` itself is given nothing.
    setAsked({ text, field: option.field });
    search.load();
  };

  /** The keyboard's search key: what a number stands for, the user has to say. */
  const searchByName = () => {
    // Worked out from the text again, since `options` is emptied once a search is sent. The search
    // key can thus repeat a search for the same text.
    const [likeliest] = getSearchOptions(text);
    // Compared by identity, so `getSearchOptions` has to offer the `byName` object itself and not
    // a copy. "Sofia" is searched at once; for a text whose first option is another one, or that
    // has none, the key does nothing and the choice is left to the list.
    if (likeliest === byName) searchBy(likeliest);
  };

  const open = async (patient: PatientSearchResult, index: number) => {
    // The check takes age and gender under names of its own, and the gender as a plain string: `{
    // value: 'F' }` becomes "F", a missing one becomes empty.
    const details = await checkUserPermissionsForCurrentPatient({
      ...patient,
      patientAge: patient.age,
      patientGender: patient.gender?.value ?? '',
    });
    // Without details the chart must not open, and nothing is reported as opened either.
    if (!details) return;
    reportPatientOpened(details, index);
    navigation.navigate(PATIENT_CHART, { title: '' });
  };

  // Options come first, so they hide earlier results and even a failure while the user types anew.
  // A failure comes next, and only then the results or the introduction.
  const showBody = () => {
    if (options.length) return <SearchOptions options={options} selected={selected} onSelect={searchBy} />;
    if (search.status === 'failed')
      return (
        <ErrorComponent
          variant="screen"
          type={search.isOffline ? 'offline' : undefined}
          errorDetails={search.error}
          onSubmit={search.retry}
        />
      );
    // Covers just the results, so the search field above stays usable while an earlier search is
    // still running.
    return (
      <Covered isCovered={isSearching} loadingText={LabelConstants.LOADING_TEXT}>
        {hasFound ? (
          <PatientSearchList
            searchResults={found}
            onSubmit={(patient, index) => void open(patient, index)}
            onSubmitMore={setCallable}
          />
        ) : (
          <Introduction />
        )}
      </Covered>
    );
  };

  // The outer cover includes the search field: it is for this screen's own search and for the
  // permission check, during which no second search should start. The header stays outside, so the
  // user can still go back.
  return (
    <View style={styles.screen} onLayout={onLayout}>
      <CustomHeader
        title={LabelConstants.SEARCH_PATIENTS}
        backHandler={navigation.goBack}
        isHelpCenterEnabled
        onPressHelpCenter={() => {
          // The keyboard goes first, so that it doesn't take up the room of the help sheet.
          Keyboard.dismiss();
          openHelp();
        }}
        hideBottomSeparator
      />
      <Covered isCovered={search.isLoading || isLoadingUserPerm} loadingText={LabelConstants.LOADING_TEXT}>
        <SearchBar
          autoFocus
          value={text}
          placeholderValue={LabelConstants.SEARCH_PATIENT}
          testId={LocatorIDConstants.SEARCH_PATIENT_TEXT_FIELD}
          changeText={type}
          resetValue={() => setText('')}
          onSubmitEditing={searchByName}
          style={styles.field}
        />
        {showBody()}
      </Covered>
      {callable && (
        <CallPatientBottomSheet
          contactsData={callable}
          callInvocationSource={LabelConstants.SEARCH}
          screenName={SCREENS.PATIENT_SEARCH}
          parentSectionName={SECTIONS.PATIENT_BANNER}
          parentScreenHeight={height}
          dismissBottomSheet={() => setCallable(undefined)}
        />
      )}
      {helpSheet}
    </View>
  );
};

/** Finds a patient by name, id, date of birth, phone or insurance number. */
export const PatientSearchScreen = withUserPermissions(Screen);

/**
 * Percentages in margins are measured on the parent's width, the vertical ones too: at a width of
 * 400, `margin: '5%'` leaves 20 on all four sides.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.corviaMist04 },
  field: { marginHorizontal: '5%', marginVertical: moderateScale(12) },
  introduction: { alignItems: 'flex-start', gap: moderateScale(16), margin: '5%' },
  tag: {
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(12),
    borderRadius: moderateScale(16),
    backgroundColor: Colors.corviaPurple10,
  },
});
