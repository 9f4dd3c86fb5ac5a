/*
 * Shows the practice's tip cards while the feature is on and any are left. Closing a card takes it
 * out of this component's state only, and nothing is stored.
 */
import { useState } from 'react';

import { EVENT_TYPES } from '../../../foundation/event_names';
import { featureTogglesInUse, isSubFeatureEnabled } from '../../../foundation/feature_toggles';
import { openLink } from '../../../foundation/links';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import { EventService } from '../../../telemetry/event_service';
import { getTipCards, type TipCardItem } from './home_configuration';
import { TipCard } from './TipCard';

const { HOME_SCREEN, HOME_SCREEN_TIP_CARD } = featureTogglesInUse;

/**
 * The title goes into the session store ahead of the event, which is itself sent with no details
 * of the card.
 */
const follow = ({ title, linkToResource }: TipCardItem) => {
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.TIPCARD_TITLE, title);
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.ONBOARDING_TIPCARD_TAP_EVENT, '', '');
  openLink(linkToResource);
};

/** The practice's tips. One that is closed comes back when the tab is opened again. */
export const HomeTips = () => {
  // Cards are removed by identity, which works because TipCard hands back the very objects it was
  // given.
  const [cards, setCards] = useState(getTipCards);
  if (!cards.length || !isSubFeatureEnabled(HOME_SCREEN, HOME_SCREEN_TIP_CARD)) return null;
  return (
    <TipCard
      data={cards}
      onClose={(closed) => setCards((shown) => shown.filter((card) => card !== closed))}
      onActionClick={follow}
    />
  );
};
