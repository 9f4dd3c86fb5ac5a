import { useState } from 'react';

import { APIMETHODS } from '../../../foundation/api_methods';
import { logCrashlytics } from '../../../foundation/crash_log';
import { initiatePhoneCall } from '../../../foundation/phone';
import type { ContactObject } from '../contact_details';
import { triggerCallPatientAmplitudeEvent } from './call_event';
import { CallSheet } from './CallSheet';

interface CallPatientBottomSheetProps {
  contactsData: readonly ContactObject[];
  /** The following three name the caller's screen in events and reports. */
  callInvocationSource: string;
  screenName: string;
  parentSectionName: string;
  parentScreenHeight: number;
  dismissBottomSheet: () => void;
}

/** Calls a patient from a list or a document. Each time it opens, the caller's number is hidden again. */
export const CallPatientBottomSheet = ({
  contactsData,
  callInvocationSource,
  screenName,
  parentSectionName,
  parentScreenHeight,
  dismissBottomSheet,
}: CallPatientBottomSheetProps) => {
  const [isNumberHidden, setNumberHidden] = useState(true);

  const call = async (number: string) => {
    triggerCallPatientAmplitudeEvent(parentSectionName, isNumberHidden, callInvocationSource);
    logCrashlytics(screenName, APIMETHODS.INITIATE_PHONE_CALL);
    await initiatePhoneCall(number, isNumberHidden);
  };

  return (
    <CallSheet
      contacts={contactsData}
      parentViewHeight={parentScreenHeight}
      screenName={screenName}
      isNumberHidden={isNumberHidden}
      onHiddenChange={setNumberHidden}
      call={call}
      dismiss={dismissBottomSheet}
    />
  );
};
