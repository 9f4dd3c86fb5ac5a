/*
 * Gathers the slices and workflows of the session modules into one map and one list. The keys of
 * the map are the names under which the state is read, and they are independent of the name a
 * section gives itself: the section called enterprise is read as enterpriseData, while its own
 * actions begin with "enterprise/". Renaming a key therefore breaks the readers of the state but
 * not the actions. The satisfies clause checks the map and still keeps the exact type of each
 * slice.
 */
import type { SectionMap } from '../core/section';
import type { Workflow } from '../core/workflow';
import * as account from './account';
import * as configuration from './configuration';
import * as filterApply from './filter_apply';
import * as filterSelection from './filter_selection';
import * as inboxUsers from './inbox_users';
import * as patientSearch from './patient_search';
import * as practices from './practices';
import * as schedule from './schedule';
import * as signin from './signin';
import * as userConfig from './user_config';

/** What the store opens with: everything that the sign-in asks for. */
export const sessionSections = {
  enterpriseData: practices.enterpriseSlice,
  appVersionCheckData: configuration.appVersionCheckSlice,
  login: signin.loginSlice,
  interfacetoken: signin.tokenSlice,
  appointments: schedule.appointmentsSlice,
  adminConfigurations: configuration.adminConfigurationsSlice,
  launchDarklyConfigurations: configuration.launchDarklyConfigurationsSlice,
  postLoginAdminConfigurations: configuration.postLoginAdminConfigurationsSlice,
  featureConfigurations: configuration.featureConfigSlice,
  practitionerConfigurations: practices.practitionerConfigSlice,
  userPermissions: patientSearch.userPermissionsConfigSlice,
  recentSuggestions: patientSearch.suggestionsSlice,
  recentEncounters: patientSearch.recentEncountersSlice,
  recentEncountersByPatientType: patientSearch.recentEncountersByPatientTypeSlice,
  patientSearchResults: patientSearch.patientSearchResultsSlice,
  departments: schedule.DepartmentsSlice,
  providers: schedule.ProvidersSlice,
  userConfig: userConfig.UserConfigSlice,
  userSetting: account.userSettingSlice,
  scheduleFilterApply: filterApply.scheduleFilterApplySlice,
  inboxFilterApply: filterApply.inboxFilterApplySlice,
  scheduleFilterState: filterSelection.scheduleFilterSlice,
  inboxFilterState: filterSelection.inboxFilterSlice,
  usersAndRolesState: inboxUsers.usersAndRolesSlice,
  inboxUserCategories: inboxUsers.inboxUserCategoriesSlice,
  inboxCategoriedUsers: inboxUsers.inboxCategorisedUsersSlice,
  userDetails: account.UserSlice,
} satisfies SectionMap;

/**
 * Sections and workflows do not pair off one to one: each filter state, for example, has one
 * workflow for choosing and another for cancelling. A new workflow needs its own entry here
 * besides the section's entry above. Many of them hold the reset on logout next to the request, so
 * a workflow left out would not only ignore its request but also keep its section's data after the
 * user has gone.
 */
export const sessionSagas: readonly Workflow[] = [
  practices.practicesSaga,
  configuration.appVersionCheckSaga,
  configuration.launchDarklySaga,
  configuration.preLoginSaga,
  signin.loginLogoutSaga,
  schedule.appointmentsSaga,
  configuration.postLoginSaga,
  configuration.featureConfigSaga,
  practices.practitionerSaga,
  patientSearch.userPermissionsSaga,
  patientSearch.recentSuggestionsSaga,
  patientSearch.recentEncounterSaga,
  patientSearch.recentPatientEncountersSaga,
  patientSearch.patientSearchSaga,
  schedule.departmentsSaga,
  schedule.providersSaga,
  userConfig.userConfigSaga,
  filterSelection.localUserConfigSaga,
  userConfig.userConfigPostSaga,
  account.userSettingSaga,
  filterApply.scheduleFilterApplySaga,
  filterSelection.scheduleFilterCancelSaga,
  filterSelection.inboxLocalUserConfigSaga,
  inboxUsers.usersAndRolesSaga,
  inboxUsers.inboxUserCategoriesSaga,
  inboxUsers.inboxCategorisedUsersSaga,
  filterApply.inboxFilterApplySaga,
  filterSelection.inboxFilterCancelSaga,
  signin.interfaceSaga,
  account.UserSaga,
];
