/*
 * Puts the schedule's three filter tabs into the shared FilterScreen and tells it when applying is
 * blocked, how to apply and how to discard. The selection lives in the store: each tab dispatches
 * its change there at once, and the copies kept beside it serve to go back. Lists of departments
 * and providers arrive separately from the selection, so each may be undefined for a while, which
 * is not the same as empty.
 */
import { useEffect } from 'react';

import type { ProviderRecord } from '../../../api/types/schedule';
import { TabView, TabViewVariants } from '../../../components/TabView/TabView';
import { HELP_CENTER_URL_KEYS, MESSAGE_CONSTANTS_KEYS as TEXTS } from '../../../foundation/config_flags';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants, ScheduleFiltersTabTitles } from '../../../foundation/labels';
import { checkIfUrlLengthIsWithinLimit } from '../../../foundation/links';
import { getMessageFromLD } from '../../../foundation/messages';
import { SCREENS } from '../../../foundation/screens';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { dispatchAction, useAppSelector } from '../../../session/dispatch';
import { offeredProviders } from '../../../session/requests/filters';
import {
  SCHEDULE_FILTER_CANCEL,
  SET_FILTERED_SCHEDULE_DEPTS,
  SET_IS_SCHEDULE_FILTER_MODIFIED,
  SET_SELECTED_DEPARTMENTS_LOCAL_USER_CONFIG,
  SET_SELECTED_PROVIDERS_LOCAL_USER_CONFIG,
  SET_SELECTED_STATUS_LOCAL_USER_CONFIG,
} from '../../../store/core/action_types';
import { getFilterListItem } from '../../../store/session/filter_item';
import { defaultStatusFilterItem } from '../../../store/session/user_config';
import { EventService } from '../../../telemetry/event_service';
import { FilterScreen, type FilterQuestion } from '../../filters/FilterScreen';
import { useOffered, useOfferedDepartments } from '../../filters/offered';
import { OfferedTab } from '../../filters/OfferedTab';
import { useSavedFilters } from '../../filters/saved_filters';
import { filterDepartments } from '../../filters/selection';
import { useChanges } from '../../filters/use_changes';
import { applySchedule, getAppointmentsRequest } from './apply_schedule';
import { StatusTab } from './StatusTab';

const { SCHEDULE_FILTERS: SCREEN } = SCREENS;
const { YES, NO, STATUS } = LabelConstants.SCHEDULE_FILTERS;

/**
 * Has a "no" as well, so the user can choose how to go on, whereas TOO_MANY can only be
 * acknowledged.
 */
const NOTHING_SELECTED: FilterQuestion = {
  title: TEXTS.MISSING_INFORMATION,
  message: TEXTS.MINIMUM_FILTER_ALERT_MSG,
  yes: YES,
  no: NO,
};
const TOO_MANY: FilterQuestion = {
  title: TEXTS.MAX_LIMIT_EXCEEDED,
  message: TEXTS.SCHEDULE_FILTER_MAX_LIMIT_EXCEEDED_MSG,
  yes: LabelConstants.OK,
};

const toChoice = ({ firstName, middleName, lastName, role, userId }: ProviderRecord) => {
  // Missing parts are dropped before joining, so no double space appears: "Ann", no middle name
  // and "Ray" with the role code "MD" become "Ann Ray, MD".
  const name = [firstName, middleName, lastName].filter(Boolean).join(' ');
  // A missing or non-numeric userId gives 0 instead of NaN, which would not even equal itself when
  // ids are compared.
  return getFilterListItem(role?.code ? `${name}, ${role.code}` : name, Number(userId) || 0, false);
};

/** Chooses the providers, departments and status whose appointments the schedule shows. */
export const ScheduleFilters = () => {
  const selection = useAppSelector((state) => state.scheduleFilterState.data);
  const offeredDepartments = useAppSelector((state) => state.departments.data.reply);
  // The same screen name goes to all three hooks, and apply_schedule passes it on to applyFilter,
  // so keep them alike.
  const saved = useSavedFilters(SCREEN);
  const departmentChoices = useOfferedDepartments(SCREEN);
  // toChoice stands outside the component and so is the same function in every render.
  const providerChoices = useOffered(offeredProviders, toChoice, SCREEN);
  // Called with an action type, this gives the onChange of one tab. A selection dispatched without
  // it, as in the effect below, does not count as the user's change.
  const change = useChanges(selection.isFilterModified, SET_IS_SCHEDULE_FILTER_MODIFIED);
  const { selectedDepartments, selectedProviders, selectedStatus, areSelectedDeptsFiltered } = selection;

  // Once a session, the departments in which the user works no more leave the selection.
  useEffect(() => {
    // Waits until both lists are there. Filtering before the offered departments arrive would have
    // nothing to compare with, and an undefined selection has not been loaded yet.
    if (areSelectedDeptsFiltered || !offeredDepartments || !selectedDepartments) return;
    // The flag is set before the selection changes, because the new selectedDepartments runs this
    // effect again; the first guard then ends it. With 77 selected and not offered, the selection
    // becomes an empty list.
    dispatchAction({ type: SET_FILTERED_SCHEDULE_DEPTS, payload: { areDeptsFiltered: true } });
    dispatchAction({
      type: SET_SELECTED_DEPARTMENTS_LOCAL_USER_CONFIG,
      payload: filterDepartments(selectedDepartments, offeredDepartments),
    });
  }, [areSelectedDeptsFiltered, offeredDepartments, selectedDepartments]);

  // The events of all alerts that this screen raises carry it.
  useEffect(() => {
    const message = getMessageFromLD(TEXTS.FILTER_CANCEL_ALERT_MSG);
    setValuesInCommonDataStore(KEYS.SCHEDULE_FILTERS_ALERT_MSG, message);
  }, []);

  const findObstacle = () => {
    // Both lists must be loaded and empty. Departments alone or providers alone are enough to go
    // on, and an undefined list does not stop anything here, since its length is undefined and not
    // 0.
    if (selectedDepartments?.length === 0 && selectedProviders?.length === 0) return NOTHING_SELECTED;
    // Builds the request with the same function that applySchedule uses, so the length checked is
    // that of the address that will be sent, with its day and status included.
    const { url } = getAppointmentsRequest(selection);
    return checkIfUrlLengthIsWithinLimit(url) ? undefined : TOO_MANY;
  };
  const discard = () => {
    // The copies hold the filter applied last: after applying 11 and 12 and then ticking 13,
    // discarding brings back 11 and 12. All three parts go into one action, so the store never
    // shows a mixture of old and new.
    const { selectedDepartmentsCopy, selectedProvidersCopy, selectedStatusCopy } = selection;
    dispatchAction({
      type: SCHEDULE_FILTER_CANCEL,
      payload: {
        selectedDepartments: selectedDepartmentsCopy,
        selectedProviders: selectedProvidersCopy,
        // "All" is applied as no status, which the tab would show as no choice.
        selectedStatus: selectedStatusCopy?.length === 0 ? [defaultStatusFilterItem] : selectedStatusCopy,
      },
    });
  };
  const onChangesAnswered = (answer: string) => {
    // The answer is stored before the event is triggered; in the reverse order an event that reads
    // these values would carry the previous answer.
    setValuesInCommonDataStore(KEYS.SCHEDULE_FILTERS_ACTION, answer);
    setValuesInCommonDataStore(KEYS.SCHEDULE_FILTERS_VALUE, answer);
    EventService.getInstance().triggerAmplitude(
      EVENT_TYPES.ERROR_EVENT,
      SECTIONS.APPOINTMENTS,
      SECTIONS.APPOINTMENTS_FILTER,
    );
  };

  // isComplete asks whether the three parts are loaded, not whether anything is chosen: an empty
  // list is truthy and passes, undefined does not. apply and discard close over the selection of
  // this render, so they act on what the tabs show.
  return (
    <FilterScreen
      help={[SECTIONS.HELP_CENTER.APPOINTMENT_FILTERS, HELP_CENTER_URL_KEYS.APPOINTMENTS_FILTERS]}
      saved={saved}
      isComplete={Boolean(selectedDepartments && selectedProviders && selectedStatus)}
      isModified={selection.isFilterModified}
      findObstacle={findObstacle}
      apply={(isSetAsDefault) => applySchedule(selection, isSetAsDefault)}
      discard={discard}
      onChangesAnswered={onChangesAnswered}
    >
      <TabView
        tabViewVariant={TabViewVariants.THREE_TABS}
        tabTitles={[ScheduleFiltersTabTitles.PROVIDER, ScheduleFiltersTabTitles.DEPARTMENT, STATUS]}
        tab1Content={
          <OfferedTab
            key="providers"
            hasSelectAll
            offered={providerChoices}
            selected={selectedProviders}
            onChange={change(SET_SELECTED_PROVIDERS_LOCAL_USER_CONFIG)}
            annotation={TEXTS.SCHEDULE_FILTERS_PROVIDER_ANNOTATION}
          />
        }
        tab2Content={
          <OfferedTab
            key="departments"
            hasSelectAll
            offered={departmentChoices}
            selected={selectedDepartments}
            onChange={change(SET_SELECTED_DEPARTMENTS_LOCAL_USER_CONFIG)}
            annotation={TEXTS.SCHEDULE_FILTERS_DEPT_ANNOTATION}
          />
        }
        tab3Content={
          <StatusTab
            selected={selectedStatus?.[0]}
            onChange={change(SET_SELECTED_STATUS_LOCAL_USER_CONFIG)}
          />
        }
      />
    </FilterScreen>
  );
};
