import { useEffect, useRef, useState } from 'react';

import { ErrorCodes } from '../../foundation/labels';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { registerAlertHost, type ErrorDetails } from '../../session/alerts';
import { getEndedSessions, triggerPartialLogoutActions } from '../../session/logout';
import { CustomModal, CustomModalVariants } from '../CustomModal/CustomModal';
import { HostRegistry, useHost } from '../host_registry';

interface AlertHandle {
  show(details?: ErrorDetails): void;
  hide(): void;
}

interface OpenAlert {
  details?: ErrorDetails;
  /** The session that the alert speaks of, by the number of those that ended before it. */
  session: number;
}

const hosts = new HostRegistry<AlertHandle>();

const markVisible = (isVisible: boolean) =>
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.IS_ALERT_MODAL_VISIBLE, isVisible);

/** The app's one alert. The root mounts it; everything else reaches it through `show` and `hide`. */
export const AlertModal = () => {
  const [alert, setAlert] = useState<OpenAlert>();
  // What is up right now, also between a call and its redraw: a second press on OK finds nothing to close.
  const current = useRef<OpenAlert>(undefined);
  const change = (next: OpenAlert | undefined) => {
    current.current = next;
    markVisible(next !== undefined);
    setAlert(next);
  };

  const show = (details?: ErrorDetails) => change({ details, session: getEndedSessions() });
  const hide = () => {
    const closed = current.current;
    change(undefined);
    const isUnauthorised = Number(closed?.details?.statusCode) === ErrorCodes.UNAUTHORISED_ACCESS;
    // A session that a lock or a logout ended in the meantime must not take the next one with it.
    if (isUnauthorised && closed?.session === getEndedSessions()) void triggerPartialLogoutActions();
  };
  useHost(hosts, { show, hide });

  // A host that goes away with its alert up would leave the key set, and no later alert could show.
  useEffect(() => () => void (current.current && markVisible(false)), []);

  return (
    alert && (
      <CustomModal
        modalVisible
        contentDetails={alert.details}
        variant={CustomModalVariants.ACCEPT}
        onSubmit={hide}
      />
    )
  );
};

AlertModal.show = (details?: ErrorDetails): void => hosts.getRef()?.show(details);
AlertModal.hide = (): void => hosts.getRef()?.hide();

registerAlertHost(AlertModal);
