/*
 * Lists the introduction's pages in the order in which they are shown. Titles and messages are
 * keys that get looked up when the screen opens, while `Picture` is a component that is drawn at a
 * computed size. `workflow` also serves as the React key of the picture, so it must be unique.
 */
import { AppImages } from '../../components/images/AppImages';
import { MESSAGE_CONSTANTS_KEYS } from '../../foundation/config_flags';

/**
 * Shortens the two groups of message keys used below.
 */
const { ONBOARDING_TITLE_CONSTANTS: TITLES, ONBOARDING_MESSAGE_CONSTANTS: MESSAGES } = MESSAGE_CONSTANTS_KEYS;

/** One page for each main area of the app; analytics events name it by `workflow`. */
export const onboardingPages = [
  {
    workflow: 'Schedules',
    title: TITLES.SCHEDULE_SCREEN_TITLE,
    message: MESSAGES.SCHEDULE_SCREEN_MSG,
    Picture: AppImages.CheckYourSchedule,
  },
  {
    workflow: 'Inbox',
    title: TITLES.INBOX_SCREEN_TITLE,
    message: MESSAGES.INBOX_SCREEN_MSG,
    Picture: AppImages.AccessYourInbox,
  },
  {
    workflow: 'PatientSearch',
    title: TITLES.SEARCH_SCREEN_TITLE,
    message: MESSAGES.SEARCH_SCREEN_MSG,
    Picture: AppImages.SearchForPatients,
  },
  {
    workflow: 'Chart',
    title: TITLES.PATIENT_CHART_SCREEN_TITLE,
    message: MESSAGES.PATIENT_CHART_SCREEN_MSG,
    Picture: AppImages.ViewPatientChart,
  },
  {
    workflow: 'Help',
    title: TITLES.HELP_SCREEN_TITLE,
    message: MESSAGES.HELP_SCREEN_MSG,
    Picture: AppImages.AccessHelpAnywhere,
  },
] as const;
