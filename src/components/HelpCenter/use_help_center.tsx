import { useState } from 'react';

import type { HELP_CENTER_URL_KEYS } from '../../foundation/config_flags';
import { getHelpCenterUrl } from '../../foundation/links';
import { triggerHelpCenterAmplitudeEvent } from '../../session/help_center_event';
import { HelpCenterBottomSheet } from '../HelpCenterBottomSheet/HelpCenterBottomSheet';

export interface HelpTopic {
  /** How analytics name the place, out of `SECTIONS.HELP_CENTER`. */
  place: { PARENT_SECTION: string; SECTION_NAME: string; SCREEN_NAME: string };
  page: keyof typeof HELP_CENTER_URL_KEYS;
}

/** The help of a screen: what its help icon does, and the sheet, drawn last within the screen's root. */
export const useHelpCenter = ({ place, page }: HelpTopic, parentViewHeight: number) => {
  const [isOpen, setOpen] = useState(false);
  return {
    openHelp: () => {
      triggerHelpCenterAmplitudeEvent(place.PARENT_SECTION, place.SECTION_NAME, place.SCREEN_NAME);
      setOpen(true);
    },
    helpSheet: isOpen && (
      <HelpCenterBottomSheet
        source={getHelpCenterUrl(page)}
        parentViewHeight={parentViewHeight}
        onCancel={() => setOpen(false)}
      />
    ),
  };
};
