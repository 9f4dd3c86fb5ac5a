/*
 * Gives the home screen the practitioner's record, preferring the one in the store to a request of
 * its own. Each new record is also stored as the user's details.
 */
import { useEffect } from 'react';

import type { PractitionerRecord } from '../../../api/types/session';
import { SCREENS } from '../../../foundation/screens';
import { useAppSelector } from '../../../session/dispatch';
import { practitioner } from '../../../session/requests/session';
import { useRequest, type RequestView } from '../../../session/use_request';
import { dispatchDepartments, dispatchInboxUserCategories, dispatchProviders } from '../../../signin/loads';
import { storePractitioner } from '../../../signin/user_details';
import { EventService } from '../../../telemetry/event_service';
import { useEver } from '../../filters/use_ever';

/** Who is signed in, as the sign-in has loaded it. Where that is gone, the screen loads all of it again. */
export function useSignedInUser(): RequestView<PractitionerRecord> {
  const held = useAppSelector(practitioner.select).reply;
  const isKnown = useEver(held !== undefined);
  const request = useRequest(practitioner, { screen: SCREENS.HOME_SCREEN, isLazy: isKnown });

  useEffect(() => {
    // The three lists are loaded only along with a missing record, and nothing waits for them.
    if (isKnown) return;
    void dispatchDepartments();
    void dispatchProviders();
    void dispatchInboxUserCategories();
  }, [isKnown]);
  useEffect(() => {
    if (!held) return;
    storePractitioner(held);
    EventService.getInstance().storeAmplitudeCrashEvent();
  }, [held]);

  // A held record counts as ready whatever the request says, since a lazy request may never have
  // run.
  return held ? { ...request, status: 'ready', reply: held } : request;
}
