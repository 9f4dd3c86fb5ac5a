/*
 * Turns the configured items into rows that open the help center, the feedback form or the support
 * form. The items set which rows appear and in what order, while `links` adds the picture and the
 * action; the two are joined by title. Each press checks the connection first, and offline it
 * raises an alert instead of opening anything.
 */
import { useNavigation } from '@react-navigation/native';

import { AppImages } from '../../../components/images/AppImages';
import type { Picture } from '../../../components/images/picture';
import { useNetworkStatus } from '../../../foundation/device';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { CONTACT_SUPPORT, GIVE_FEEDBACK, WEB_VIEW } from '../../../foundation/routes';
import { triggerOfflineAlert } from '../../../session/alerts';
import { triggerHelpCenterAmplitudeEvent } from '../../../session/help_center_event';
import { EventService } from '../../../telemetry/event_service';
import { ChevronListComponent } from './ChevronListComponent';
import { getHelpCenterPage, type HomeScreenItem } from './home_configuration';

const { HELP_CENTER, SUPPORT_CENTER } = LabelConstants;
const TOPIC = SECTIONS.HELP_CENTER.HOME;

/** The ways to help and support, as the practice has chosen them. */
export const HomeLinks = ({ items }: { items: readonly HomeScreenItem[] }) => {
  const navigation = useNavigation();
  const isConnected = useNetworkStatus();

  // The keys are the label texts themselves, so an item finds its link only if its title matches
  // the label exactly. `Partial` makes the lookup admit undefined for other titles.
  const links: Partial<Record<string, { Image: Picture; open: () => void }>> = {
    [HELP_CENTER]: {
      Image: AppImages.HelpCenter,
      open: () => {
        triggerHelpCenterAmplitudeEvent(TOPIC.PARENT_SECTION, TOPIC.SECTION_NAME, TOPIC.SCREEN_NAME);
        // The page is looked up at the press, not at render, so it reflects the configuration of
        // that moment.
        navigation.navigate(WEB_VIEW, { url: getHelpCenterPage(), title: HELP_CENTER });
      },
    },
    [SUPPORT_CENTER.GIVE_FEEDBACK]: {
      Image: AppImages.ReportIssue,
      open: () => navigation.navigate(GIVE_FEEDBACK),
    },
    [SUPPORT_CENTER.REPORT_ISSUE]: {
      Image: AppImages.ReportIssue,
      open: () => {
        EventService.getInstance().triggerAmplitude(
          EVENT_TYPES.NAVIGATION_EVENT_BOTTOM_BAR,
          SECTIONS.HOMESCREEN_SUPPORT,
          '',
        );
        navigation.navigate(CONTACT_SUPPORT);
      },
    },
  };

  // Items without a code are dropped before the mapping, so `index` counts only the rows shown.
  return items
    .filter(({ itemCode }) => itemCode)
    .map(({ title }, index) => {
      // A title without a link still gets its row, without a picture, and `link?.open()` keeps a
      // press on it from throwing.
      const link = links[title];
      return (
        <ChevronListComponent
          key={index}
          text={title}
          Image={link?.Image}
          onClick={() => (isConnected ? link?.open() : triggerOfflineAlert())}
        />
      );
    });
};
