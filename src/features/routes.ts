import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type {
  CONFIGURE,
  CONTACT_SUPPORT,
  CONTEXT_DEPARTMENT,
  SETTINGS,
  WEB_VIEW,
} from '../foundation/routes';

/** The screens inside the tabs and the parameters they take. */
export type TabRoutes = {
  [SETTINGS]: undefined;
  [CONTEXT_DEPARTMENT]: undefined;
  [CONFIGURE]: undefined;
  [CONTACT_SUPPORT]: { isPostCallSuccess: boolean };
  /** Shows the HTML, if there is any, in place of the page. */
  [WEB_VIEW]: { url: string; title?: string; htmlSource?: string };
};

export type TabScreenProps<Name extends keyof TabRoutes> = NativeStackScreenProps<TabRoutes, Name>;
