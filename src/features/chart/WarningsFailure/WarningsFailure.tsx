/*
 * Shows a section-sized error whose message is looked up by key at each render, and passes the
 * user's retry to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { ErrorComponent } from '../../../components/ErrorComponent/ErrorComponent';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { getMessageFromLD } from '../../../foundation/messages';

interface WarningsFailureProps {
  /**
   * Has to start the reload itself; this component keeps no state and requests nothing.
   */
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Medications are shown without drug warnings, or with some of them only. */
export const WarningsFailure = ({ onRetry, style }: WarningsFailureProps) => (
  <ErrorComponent
    variant="section"
    errorDetails={{ message: getMessageFromLD(MESSAGE_CONSTANTS_KEYS.WARNINGS_ALERT_MESSAGE) }}
    onSubmit={onRetry}
    style={style}
  />
);
