/*
 * Lets the user choose the departments, users and roles by which the inbox is filtered. The
 * selection lives in the store: ticking an item dispatches a change, applying hands the stored
 * selection to applyInbox, and discarding puts the stored copies back. The departments shown
 * decide for which locations users are requested, so the second tab depends on the first. What the
 * tabs show can be less than what is stored, and the checks before applying look at the stored
 * selection.
 */
import { useEffect, useState } from 'react';

import type { FilterListItem } from '../../../api/types/schedule';
import { TabView, TabViewVariants } from '../../../components/TabView/TabView';
import { HELP_CENTER_URL_KEYS, MESSAGE_CONSTANTS_KEYS as TEXTS } from '../../../foundation/config_flags';
import { SECTIONS } from '../../../foundation/event_names';
import { InboxFiltersTabTitles, LabelConstants } from '../../../foundation/labels';
import type { INBOX_FILTERS } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { SCREENS } from '../../../foundation/screens';
import { dispatchAction, useAppSelector } from '../../../session/dispatch';
import { offeredInboxUsers } from '../../../session/requests/filters';
import { useRequest } from '../../../session/use_request';
import {
  INBOX_FILTER_CANCEL,
  SET_FILTERED_INBOX_DEPTS,
  SET_IS_INBOX_FILTER_MODIFIED,
  SET_SELECTED_DEPARTMENTS_INBOX_LOCAL_USER_CONFIG,
  SET_USERS_AND_ROLES_INBOX_LOCAL_USER_CONFIG,
} from '../../../store/core/action_types';
import { FilterScreen, type FilterQuestion } from '../../filters/FilterScreen';
import { useOfferedDepartments } from '../../filters/offered';
import { OfferedTab } from '../../filters/OfferedTab';
import { useSavedFilters } from '../../filters/saved_filters';
import { filterDepartments } from '../../filters/selection';
import { useChanges } from '../../filters/use_changes';
import { applyInbox } from './apply_inbox';
import { UsersAndRolesTab } from './UsersAndRolesTab';

const { INBOX_FILTERS: SCREEN } = SCREENS;
const { YES, NO } = LabelConstants.INBOX_FILTERS;

/** Of the departments, and of the users and roles. */
const LIMIT = 25;

/**
 * The one question with two answers: the user may go on without departments by choosing yes.
 */
const NO_DEPARTMENTS: FilterQuestion = {
  title: TEXTS.MISSING_INFORMATION,
  message: TEXTS.INBOX_MINIMUM_FILTER_ALERT_MSG,
  yes: YES,
  no: NO,
};
/**
 * With a single answer there is no way to go on; the user stays on the filter screen.
 */
const NO_USERS: FilterQuestion = {
  title: TEXTS.NO_USERS_AND_ROLES_SELECTED,
  message: TEXTS.INBOX_PARTIAL_FILTER_ALERT_MSG,
  yes: LabelConstants.OK,
};
const TOO_MANY: FilterQuestion = {
  title: TEXTS.MAX_LIMIT_EXCEEDED,
  message: TEXTS.INBOX_FILTER_LIMIT_EXCEEDED,
  yes: LabelConstants.OK,
};

/** Chooses the departments, users and roles whose items the inbox shows. */
export const InboxFilters = ({ route }: ScreenProps<typeof INBOX_FILTERS>) => {
  const selection = useAppSelector((state) => state.inboxFilterState.data);
  const offeredDepartments = useAppSelector((state) => state.departments.data.reply);
  const categories = useAppSelector((state) => state.inboxUserCategories.data);
  const { selectedDepartments, selectedUsersAndRoles, isFilterModified, areSelectedDeptsFiltered } =
    selection;
  // At the first opening of a session, departments in which the user works no more are left out of the tabs. They are
  // applied all the same until the user changes the selection.
  const [isFirstOpening] = useState(!areSelectedDeptsFiltered);
  // With Zeta and a department no longer offered in the store, the tabs get Zeta alone. Since
  // isFirstOpening is fixed when the screen mounts, a later change of the flag in the store does
  // not bring the hidden department back while the screen is open.
  const shownDepartments =
    isFirstOpening && offeredDepartments
      ? filterDepartments(selectedDepartments, offeredDepartments)
      : selectedDepartments;
  const saved = useSavedFilters(SCREEN);
  const departmentChoices = useOfferedDepartments(SCREEN);
  // The ids are joined into one value, such as "1,2" for two departments; with none shown,
  // locationId is undefined. The request is lazy as long as the saved filters are awaited, because
  // they may still change the selection.
  const users = useRequest(
    offeredInboxUsers({
      locationId: shownDepartments?.map(({ mlovId }) => mlovId).join(',') || undefined,
      categories,
      selection: selectedUsersAndRoles,
    }),
    { screen: SCREEN, isLazy: saved.isAwaited },
  );
  // Takes an action type and returns the handler that receives the new list, so both tabs share
  // the handling of the modified flag.
  const change = useChanges(isFilterModified, SET_IS_INBOX_FILTER_MODIFIED);

  useEffect(() => {
    // Waits until the offered departments are known, since nothing can be left out before that.
    // Once the flag is set, the effect has no more to do.
    if (areSelectedDeptsFiltered || !offeredDepartments) return;
    dispatchAction({ type: SET_FILTERED_INBOX_DEPTS, payload: { areDeptsFiltered: true } });
  }, [areSelectedDeptsFiltered, offeredDepartments]);

  const changeUsers = change(SET_USERS_AND_ROLES_INBOX_LOCAL_USER_CONFIG);
  const changeDepartments = (departments: FilterListItem[]) => {
    change(SET_SELECTED_DEPARTMENTS_INBOX_LOCAL_USER_CONFIG)(departments);
    // Users belong to departments, so clearing the last department clears them too: unticking Zeta
    // when it stands alone leaves both lists empty.
    if (!departments.length) changeUsers([]);
  };
  // Returns the question that stands in the way of applying, or undefined if there is none. The
  // order counts: with no department and 26 users the user is asked about the departments, not
  // told of the limit.
  const findObstacle = () => {
    if (!selectedDepartments?.length) return NO_DEPARTMENTS;
    if (!selectedUsersAndRoles?.length) return NO_USERS;
    // The limit holds for each list by itself, so the longer one decides: 25 and 25 pass, 1 and 26
    // do not. Departments hidden from the tab count as well.
    return Math.max(selectedDepartments.length, selectedUsersAndRoles.length) > LIMIT ? TOO_MANY : undefined;
  };
  // The store keeps a copy beside each list, and these copies become the selection again.
  const discard = () =>
    dispatchAction({
      type: INBOX_FILTER_CANCEL,
      payload: {
        selectedDepartments: selection.selectedDepartmentsCopy,
        selectedUsersAndRoles: selection.selectedUsersAndRolesCopy,
      },
    });

  // An empty list counts as complete here, as it is a selection that has been loaded; only an
  // undefined one does not. An empty list is dealt with by findObstacle on applying.
  return (
    <FilterScreen
      help={[SECTIONS.HELP_CENTER.INBOX_FILTERS, HELP_CENTER_URL_KEYS.INBOX_FILTERS]}
      saved={saved}
      isComplete={Boolean(selectedDepartments && selectedUsersAndRoles)}
      isModified={isFilterModified}
      findObstacle={findObstacle}
      apply={(isSetAsDefault) => applyInbox(selection, route.params.invocationRoute, isSetAsDefault)}
      discard={discard}
    >
      <TabView
        tabViewVariant={TabViewVariants.TWO_TABS}
        tabTitles={[InboxFiltersTabTitles.DEPARTMENTS, InboxFiltersTabTitles.USER_AND_ROLES]}
        tab1Content={
          <OfferedTab
            offered={departmentChoices}
            selected={shownDepartments}
            onChange={changeDepartments}
            annotation={TEXTS.INBOX_FILTER_ANNOTATION}
          />
        }
        tab2Content={
          <UsersAndRolesTab
            request={users}
            selected={selectedUsersAndRoles}
            onChange={changeUsers}
            hasDepartments={Boolean(shownDepartments?.length)}
            isModified={isFilterModified}
          />
        }
      />
    </FilterScreen>
  );
};
