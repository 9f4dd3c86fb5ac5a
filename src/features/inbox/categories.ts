import type { InboxCategoryCount, InboxCategoryKey, InboxCountReply } from '../../api/types/inbox';
import { featureTogglesInUse, isSubFeatureEnabled } from '../../foundation/feature_toggles';
import { LabelConstants } from '../../foundation/labels';

const LABELS = LabelConstants.INBOX_COUNT;
const TOGGLES = featureTogglesInUse;

export interface InboxCategoryMapping {
  key: InboxCategoryKey;
  label: string;
  /** Follows the practice's flags, so it must not be kept. */
  readonly isEnabled: boolean;
}

/** Without a switch the category is never offered. */
const category = (key: InboxCategoryKey, label: string, toggle?: string): InboxCategoryMapping => ({
  key,
  label,
  get isEnabled() {
    return toggle !== undefined && Boolean(isSubFeatureEnabled(TOGGLES.INBOX, toggle));
  },
});

/** In the order in which the user sees them. */
export const categoryMappings: readonly InboxCategoryMapping[] = [
  category('encounter', LABELS.ENCOUNTERS, TOGGLES.INBOX_SHOW_ENCOUNTER_SUMMARY),
  category('patientCase', LABELS.PATIENT_CASES, TOGGLES.INBOX_SHOW_PATIENT_CASE),
  category('result', LABELS.LABS_IMAGING, TOGGLES.INBOX_SHOW_LABS_IMAGING),
  category('urgent', LABELS.URGENT),
  category('order', LABELS.ORDERS_RXS_AUTHS, TOGGLES.INBOX_SHOW_ORDERS),
  category('document', LABELS.CLINICAL_DOCUMENTS),
  category('general', LABELS.ADMIN_PHONE_MESSAGES, TOGGLES.INBOX_SHOW_ADMIN_MESSAGES),
  category('unknownDocument', LABELS.UNKNOWN_DOCUMENTS),
  category('followUp', LABELS.NEED_FOLLOWUP),
];

export interface CountedCategory extends InboxCategoryCount {
  key: InboxCategoryKey;
  label: string;
}

/** The categories offered now of which the service reports a count. */
export const getCountedCategories = (counts: InboxCountReply): CountedCategory[] =>
  categoryMappings.flatMap(({ key, label, isEnabled }) => {
    const count = counts[key];
    return isEnabled && count ? [{ ...count, key, label }] : [];
  });
