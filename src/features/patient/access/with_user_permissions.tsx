import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useRef, useState, type ComponentType } from 'react';

import type { InboxBucketItem } from '../../../api/types/inbox';
import type { PatientDetailsRecord, PermissionReason } from '../../../api/types/patient';
import { CustomModal, CustomModalVariants } from '../../../components/CustomModal/CustomModal';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { useNetworkStatus } from '../../../foundation/device';
import { ifDocumentStatusIsSupported } from '../../../foundation/documents';
import { changeNameCase } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import { INBOX_LIST_SCREEN_ROUTES } from '../../../foundation/routes';
import { triggerOfflineAlert } from '../../../session/alerts';
import { getPatientName } from '../patient_name';
import type { InboxDetailsRouteParams } from '../routes';
import { getBlockedPatientAlertMessage, type StepDirection } from './decision';
import { openPatient, stopOpening, type PatientContext } from './open_patient';

/** A patient as a list hands them in; lists of documents add what tells whether the document may be opened. */
export interface PatientOfList extends PatientContext {
  middleName?: string | null;
  lastName?: string | null;
  suffix?: string | null;
  documentStatus?: string | null;
  eventClass?: { code?: string | null } | null;
}

export interface UserPermissionProps {
  /** A patient is being opened: the screen shows its loader in place of its content. */
  isLoadingUserPerm: boolean;
  /**
   * Opens the patient of a list item if the user may see them, and tells the user why not otherwise. Answers the
   * patient's record once they are open, and nothing when they aren't: only then may the screen lead on.
   */
  checkUserPermissionsForListItem: (item: PatientOfList) => Promise<PatientDetailsRecord | undefined>;
  /** The same for lists that don't know where the patient is registered. */
  checkUserPermissionsForCurrentPatient: (
    patient: PatientOfList,
  ) => Promise<PatientDetailsRecord | undefined>;
  isForwardButtonEnabled: boolean;
  isBackwardButtonEnabled: boolean;
  /**
   * Opens the patient of the next or previous item of the route's `inboxListItems`, on request past patients whom the
   * user may not see. Answers the position of the item whose patient is open now, if any.
   */
  validatePatient: (direction: StepDirection) => Promise<number | undefined>;
}

interface Dialog {
  title: string;
  message: string;
  isAlertIconVisible?: boolean;
  submitButtonText?: string;
  /** Offers "Cancel" beside the other button. */
  isQuestion?: boolean;
  /** Whether the user pressed the button that is not "Cancel". */
  close: (isAccepted: boolean) => void;
}

const { BLOCKED_ITEM, OK } = LabelConstants;
const YES = 'Yes';

export const patientOfInboxItem = (item: InboxBucketItem): PatientOfList => ({
  patientId: item.personId,
  patientAge: item.age,
  patientGender: item.gender,
  patientName: item.personName,
  locationId: item.locationId,
  eventClass: item.eventClass,
  documentStatus: item.status?.value,
});

const blockedItem = (key: string) => ({
  title: BLOCKED_ITEM,
  message: getMessageFromLD(key),
  submitButtonText: OK,
});

/** The search knows the parts of a name, all other lists the whole. */
const nameOf = (patient: PatientOfList) => patient.patientName || changeNameCase(getPatientName(patient));

function usePatientAccess(): { props: UserPermissionProps; dialog?: Dialog } {
  const { name: route, params } = useRoute();
  const { itemIndex = 0, inboxListItems: items = [] } = (params ?? {}) as InboxDetailsRouteParams;
  const isConnected = useNetworkStatus();
  const [isLoading, setLoading] = useState(false);
  const newest = useRef(0);
  const [dialog, setDialog] = useState<Dialog>();

  // Whoever leaves the screen no longer wants the patient.
  useFocusEffect(
    useCallback(
      () => () => {
        stopOpening();
        setLoading(false);
      },
      [],
    ),
  );

  const tell = (content: Omit<Dialog, 'close'>) =>
    new Promise<boolean>((resolve) =>
      setDialog({
        ...content,
        close: (isAccepted) => {
          setDialog(undefined);
          resolve(isAccepted);
        },
      }),
    );

  const isDocumentOpen = ({ documentStatus, eventClass }: PatientOfList) =>
    !INBOX_LIST_SCREEN_ROUTES.includes(route) || ifDocumentStatusIsSupported(documentStatus, eventClass);

  const open = async (patient: PatientOfList, needsLocation: boolean) => {
    const { patientId, locationId } = patient;
    if (!patientId || (needsLocation && !locationId)) {
      await tell(blockedItem(MESSAGE_CONSTANTS_KEYS.INVALID_PATIENT));
      return undefined;
    }
    setLoading(true);
    const turn = ++newest.current;
    const opening = await openPatient({ ...patient, patientId }, route, () => isDocumentOpen(patient));
    // The loader stays until the next screen takes over, and on a second tap until that one has its answer.
    if (opening.kind !== 'opened' && turn === newest.current) setLoading(false);
    if (opening.kind === 'unwanted')
      await tell(blockedItem(MESSAGE_CONSTANTS_KEYS.DOCUMENT_STATUS_UNSUPPORTED_MESSAGE));
    return opening;
  };

  const tellBlocked = (patient: PatientOfList, reason?: PermissionReason, way?: StepDirection) =>
    tell({
      ...getBlockedPatientAlertMessage(nameOf(patient), reason, way),
      isAlertIconVisible: true,
      ...(way ? { isQuestion: true, submitButtonText: YES } : { submitButtonText: OK }),
    });

  const openFromList = async (patient: PatientOfList, needsLocation = false) => {
    if (!isConnected) return void triggerOfflineAlert();
    const opening = await open(patient, needsLocation);
    if (opening?.kind === 'blocked') await tellBlocked(patient, opening.reason);
    return opening?.kind === 'opened' ? opening.details : undefined;
  };

  const step = async (direction: StepDirection) => {
    const by = direction === 'forward' ? 1 : -1;
    for (let at = itemIndex + by; items[at]; at += by) {
      if (!isConnected) return void triggerOfflineAlert();
      const patient = patientOfInboxItem(items[at]!);
      const opening = await open(patient, true);
      if (opening?.kind === 'opened') return at;
      if (opening?.kind !== 'blocked') return undefined;
      const hasFurther = Boolean(items[at + by]);
      const goesOn = await tellBlocked(patient, opening.reason, hasFurther ? direction : undefined);
      if (!hasFurther || !goesOn) return undefined;
    }
    return undefined;
  };

  return {
    dialog,
    props: {
      isLoadingUserPerm: isLoading,
      checkUserPermissionsForListItem: (item) => openFromList(item, true),
      checkUserPermissionsForCurrentPatient: (patient) => openFromList(patient),
      isForwardButtonEnabled: !isLoading && itemIndex < items.length - 1,
      isBackwardButtonEnabled: !isLoading && itemIndex > 0,
      validatePatient: step,
    },
  };
}

/** Guards a screen that leads to patients: it may lead on only to one whom the user may see. */
export const withUserPermissions = <Props extends object>(
  Screen: ComponentType<Props & UserPermissionProps>,
) => {
  const Guarded = (own: Props) => {
    const { props, dialog } = usePatientAccess();
    return (
      <>
        <Screen {...own} {...props} />
        {dialog && (
          <CustomModal
            modalVisible
            variant={dialog.isQuestion ? CustomModalVariants.ACCEPT_REJECT : CustomModalVariants.ACCEPT}
            contentDetails={dialog}
            isAlertIconVisible={dialog.isAlertIconVisible}
            submitButtonText={dialog.submitButtonText}
            onSubmit={() => dialog.close(true)}
            onCancel={() => dialog.close(false)}
            onRequestClose={() => dialog.close(false)}
          />
        )}
      </>
    );
  };
  return Guarded;
};
