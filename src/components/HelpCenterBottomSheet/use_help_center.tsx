import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { getHelpCenterUrl } from '../../foundation/links';
import { triggerHelpCenterAmplitudeEvent } from '../../session/help_center_event';
import { HelpCenterBottomSheet } from './HelpCenterBottomSheet';

/** A screen's entry in SECTIONS.HELP_CENTER. */
interface HelpTopic {
  PARENT_SECTION: string;
  SECTION_NAME: string;
  SCREEN_NAME: string;
}

/** The help of a screen: what its help icon does, and the sheet, which the screen draws last. */
export function useHelpCenter(topic: HelpTopic, urlKey: string) {
  const [isShown, setShown] = useState(false);
  const [height, setHeight] = useState(0);
  return {
    /** For the screen's outermost view, whose height the sheet covers. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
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
