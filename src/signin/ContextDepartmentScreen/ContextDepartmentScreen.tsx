/*
 * Lets the user pick a department, as a step of the sign-in or from the settings, and puts the
 * choice in the common data store. The list is read from the app store, sorted, then narrowed by
 * the search text. Apply saves the choice as the default through the sign-in step, or merely
 * checks the connection when the default is switched off. Only after that succeeds are the local
 * values written and the screen left, back to the settings or on to the next step.
 */
import { useNavigation, useNavigationState } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckRow } from '../../components/Checkbox/CheckRow';
import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomButton } from '../../components/CustomButton/CustomButton';
import { CustomHeader } from '../../components/CustomHeader/CustomHeader';
import { CustomModal, CustomModalVariants } from '../../components/CustomModal/CustomModal';
import { ErrorComponent } from '../../components/ErrorComponent/ErrorComponent';
import { useBackButton } from '../../components/hooks/use_back_button';
import { SearchBar } from '../../components/SearchBar/SearchBar';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { ToastMessage } from '../../components/ToastMessage/ToastMessage';
import { MESSAGE_CONSTANTS_KEYS } from '../../foundation/config_flags';
import { EVENT_TYPES, SECTIONS } from '../../foundation/event_names';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import { CONTEXT_DEPARTMENT, SETTINGS } from '../../foundation/routes';
import { SCREENS } from '../../foundation/screens';
import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from '../../foundation/session_store';
import { sortListOfObjectsAlphabetically } from '../../foundation/sorting';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { useAppSelector } from '../../session/dispatch';
import { departments as departmentsRequest } from '../../session/requests/session';
import { useRequest } from '../../session/use_request';
import { EventService } from '../../telemetry/event_service';
import { TraceNames } from '../../telemetry/trace_names';
import { dispatchUserConfig } from '../loads';
import { useSignInStep } from '../use_sign_in_step';
import { ContextDepartment } from './ContextDepartment';
import { getPostBody, setDataInCommonDataStore } from './department_default';

/** The department in which the user works: chosen at the first sign-in, and changed from the settings. */
export const ContextDepartmentScreen = () => {
  const navigation = useNavigation();
  // The route just below this one tells how the user came here. At index 0 there is no routes[-1],
  // so the optional chaining yields undefined and the screen acts as a sign-in step.
  const isInSettings = useNavigationState(({ routes, index }) => routes[index - 1]?.name === SETTINGS);
  const step = useSignInStep({
    route: CONTEXT_DEPARTMENT,
    screen: SCREENS.CONTEXT_DEPARTMENT,
    trace: TraceNames.ONBOARDING_WORKFLOW.CONTEXT_DEPARTMENT_SCREEN_TIME,
  });
  const stored = useAppSelector((state) => state.departments.data.reply);
  // Taken once, at mount: the request is lazy if the store already held departments, and a reply
  // that arrives later does not flip the flag.
  const [isHeldAtStart] = useState(Boolean(stored));
  // Giving the sign-in up empties the store while this screen is still sliding away.
  const [held, setHeld] = useState(stored);
  // Setting state while rendering makes React render again at once, before the children are drawn.
  // The inequality ends the loop, and the test of stored keeps the last list.
  if (stored && stored !== held) setHeld(stored);
  const request = useRequest(departmentsRequest, {
    screen: SCREENS.CONTEXT_DEPARTMENT,
    isLazy: isHeldAtStart,
  });
  const [search, setSearch] = useState('');
  const [chosenId, setChosenId] = useState<string>();
  // The row that switches this off is shown only in the settings, so during the sign-in the choice
  // is always saved as the default.
  const [isDefault, setDefault] = useState(true);
  const [isAsking, setAsking] = useState(false);

  const departments = useMemo(() => {
    // The helper orders the array in place, so it gets a copy: the reply itself belongs to the
    // store and must not be changed.
    const sorted = [...(held ?? [])];
    sortListOfObjectsAlphabetically(sorted, 'locationName');
    return sorted;
  }, [held]);
  const found = useMemo(() => {
    const wanted = search.toLowerCase();
    // Both sides are lowered, so typing "nor" finds "North Clinic". A department without a name
    // drops out as soon as something is typed.
    return departments.filter(({ locationName = '' }) => locationName.toLowerCase().includes(wanted));
  }, [departments, search]);

  const currentId = String(getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.MLOVID) ?? '');
  // Looked up in the full list and not in what the search found, so a choice survives a search
  // that hides its row. If a refresh drops the department, this becomes undefined and Apply is
  // disabled.
  const chosen = departments.find(({ locationId }) => locationId === chosenId);
  // With A current, picking B enables Apply and picking A again disables it, as there would be
  // nothing to change.
  const canApply = Boolean(chosen) && chosenId !== currentId && !step.isLoading;
  // A step error comes first. A failed request counts only while the store has no list, so a
  // refresh that fails leaves the departments on screen.
  const error = step.error ?? (stored ? undefined : request.error);

  const onBack = () => (isInSettings ? navigation.goBack() : step.leave());
  useBackButton(onBack);

  const returnToSettings = () => {
    EventService.getInstance().triggerAmplitude(
      EVENT_TYPES.PATIENT_LIST_DEPARTMENT_SELECTION,
      SECTIONS.PROFILE,
      SECTIONS.PROFILE,
    );
    navigation.goBack();
    ToastMessage.show({
      message: getMessageFromLD(MESSAGE_CONSTANTS_KEYS.CONTEXT_DEPARTMENT_CHANGED),
      variant: 'success',
      duration: 'short',
      position: 'bottom',
    });
  };
  const apply = async () => {
    setAsking(false);
    if (!chosen) return;
    // The service must accept a new default before anything is written locally. Without the
    // default there is nothing to save, and the connection check alone decides. When either says
    // no, the current department stays as it was.
    const isAccepted = isDefault
      ? await step.save({ GlobalDepartmentDefaultFilter: getPostBody(chosen) })
      : step.checkConnection();
    if (!isAccepted) return;
    // Written before the screen is left, so that whatever comes next finds the new department in
    // the store.
    setDataInCommonDataStore(chosen);
    if (isInSettings) returnToSettings();
    else await step.proceed();
  };
  const onTryAgain = () => {
    // The failed save has taken the place of the settings held, on which the next step depends.
    if (step.error) void dispatchUserConfig();
    // Without this the old step error would go on hiding the list even after a good load, because
    // it ranks first in error.
    step.setError(undefined);
    request.load();
  };

  const renderBody = () => {
    if (error) {
      return (
        <ErrorComponent
          variant="screen"
          type={request.isOffline ? 'offline' : undefined}
          errorDetails={error}
          onSubmit={onTryAgain}
        />
      );
    }
    // The loader also stands in while the step is busy, so the choice can't be changed during a
    // save. An empty reply is still a list and gets past this test to the list's own empty state.
    if (step.isLoading || !held) {
      return <CustomActivityIndicator text={LabelConstants.LOADING_CONTEXT_DEPARTMENT} />;
    }
    // Until a row is picked, the current department is the one marked. Pulling down works only
    // while the search is empty.
    return (
      <>
        {isInSettings && (
          <CheckRow
            label={LocatorIDConstants.SET_AS_DEFAULT}
            value={isDefault}
            onPress={() => setDefault(!isDefault)}
            style={styles.default}
          />
        )}
        <SearchBar
          value={search}
          placeholderValue={LabelConstants.SEARCH_TEXT}
          changeText={setSearch}
          resetValue={() => setSearch('')}
          testId={LocatorIDConstants.SEARCH}
          style={styles.search}
        />
        <ContextDepartment
          departments={found}
          chosenId={chosen?.locationId ?? currentId}
          onValueChange={setChosenId}
          isRefreshing={request.isRefreshing}
          onRefresh={search ? undefined : request.refresh}
        />
      </>
    );
  };

  // With the default on, Apply runs at once. With it off, the modal asks first, and its accept
  // button runs the same apply.
  return (
    <View style={styles.screen}>
      <CustomHeader
        title={LabelConstants.DEPARTMENT}
        backHandler={onBack}
        rightHeader={
          <CustomButton
            title={LabelConstants.APPLY}
            variant="emphasis"
            isDisabled={!canApply}
            onSubmit={() => (isDefault ? void apply() : setAsking(true))}
            testId={LocatorIDConstants.APPLY}
          />
        }
      />
      {renderBody()}
      <CustomModal
        modalVisible={isAsking}
        variant={CustomModalVariants.ACCEPT_REJECT}
        contentDetails={{
          title: getMessageFromLD(MESSAGE_CONSTANTS_KEYS.FILTER_SET_AS_DEFAULT_ALERT_TITLE),
          message: getMessageFromLD(MESSAGE_CONSTANTS_KEYS.FILTER_SET_AS_DEFAULT_ALERT_MSG),
        }}
        submitButtonText={LabelConstants.ACCEPT}
        cancelButtonText={LabelConstants.CANCEL}
        onSubmit={() => void apply()}
        onCancel={() => setAsking(false)}
        onRequestClose={() => setAsking(false)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.corviaMist04 },
  default: { paddingBottom: 0 },
  search: { margin: moderateScale(16) },
});
