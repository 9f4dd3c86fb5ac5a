import type { ChartRoutes } from '../../features/chart/routes';
import type { DocumentPartsRoutes } from '../../features/document_parts/routes';
import type { DocumentsRoutes } from '../../features/documents/routes';
import type { HomeRoutes } from '../../features/home/routes';
import type { InboxRoutes } from '../../features/inbox/routes';
import type { ResultsRoutes } from '../../features/results/routes';
import type { ScheduleRoutes } from '../../features/schedule/routes';
import type { SearchRoutes } from '../../features/search/routes';
import type { SupportRoutes } from '../../features/support/routes';
import type { SignInRoutes } from '../../signin/routes';
import type { SettingsRoutes } from '../settings/routes';

/** The routes of all rooms. With them, every `navigate` is checked, in whatever room it stands. */
type AllRoutes = SignInRoutes &
  SettingsRoutes &
  ChartRoutes &
  ResultsRoutes &
  DocumentsRoutes &
  DocumentPartsRoutes &
  InboxRoutes &
  SupportRoutes &
  ScheduleRoutes &
  SearchRoutes &
  HomeRoutes;

declare global {
  // The navigation library reads the app's routes from here.
  // eslint-disable-next-line @typescript-eslint/no-namespace
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends AllRoutes {}
  }
}
