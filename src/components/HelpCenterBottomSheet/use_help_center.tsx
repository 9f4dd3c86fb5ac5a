import { useState } from 'react';

import { getHelpCenterUrl } from '../../foundation/links';
import { triggerHelpCenterAmplitudeEvent } from '../../session/help_center_event';
import { useHeight } from '../hooks/use_height';
import { HelpCenterBottomSheet } from './HelpCenterBottomSheet';

interface HelpTopic {
  PARENT_SECTION: string;
  SECTION_NAME: string;
  SCREEN_NAME: string;
}

/** A page's entry in SECTIONS.HELP_CENTER, and the key of its help page. */
export type Help = readonly [topic: HelpTopic, urlKey: string];

/** The help of a screen: what its help icon does, and the sheet, which the screen draws last. */
export function useHelpCenter(...[topic, urlKey]: Help) {
  const [isShown, setShown] = useState(false);
  const { height, onLayout } = useHeight();
  return {
    /** For the screen's outermost view, whose height all its sheets cover. */
    height,
    onLayout,
    openHelp: () => {
      triggerHelpCenterAmplitudeEvent(topic.PARENT_SECTION, topic.SECTION_NAME, topic.SCREEN_NAME);
      setShown(true);
    },
    helpSheet: isShown && (
      <HelpCenterBottomSheet
        source={getHelpCenterUrl(urlKey)}
        parentViewHeight={height}
        onCancel={() => setShown(false)}
      />
    ),
  };
}
