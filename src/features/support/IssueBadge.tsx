/*
 * Turns the status text of a case into a badge whose variant comes from a fixed table of labels.
 */
import { StyleSheet } from 'react-native';

import {
  StatusBadge,
  StatusBadgeSizes,
  StatusBadgeVariants,
  type StatusBadgeVariant,
} from '../../components/StatusBadge/StatusBadge';
import { LabelConstants } from '../../foundation/labels';

const { IN_PROGRESS, SUBMITTED, RESOLVED, NEED_CLIENT_INPUT, KNOWN_ISSUE, CLOSED } =
  LabelConstants.SUPPORT_CENTER;

/**
 * Keys are the label texts themselves, so a status has to match one exactly, letter case included.
 * The key type admits undefined so that a case without a status can be looked up too.
 */
const variants = new Map<string | undefined, StatusBadgeVariant>([
  [IN_PROGRESS, StatusBadgeVariants.ACTIVE],
  [SUBMITTED, StatusBadgeVariants.COVID],
  [RESOLVED, StatusBadgeVariants.READY],
  [NEED_CLIENT_INPUT, StatusBadgeVariants.NULL],
  [KNOWN_ISSUE, StatusBadgeVariants.NULL],
  [CLOSED, StatusBadgeVariants.NULL],
]);

/** The state of a case; none for one that the app doesn't know. */
export const IssueBadge = ({ status }: { status?: string }) => {
  // A miss gives undefined, which makes the component draw nothing.
  const variant = variants.get(status);
  return (
    variant && (
      <StatusBadge size={StatusBadgeSizes.LARGE} text={status} variant={variant} style={styles.badge} />
    )
  );
};

const styles = StyleSheet.create({ badge: { alignSelf: 'flex-start' } });
