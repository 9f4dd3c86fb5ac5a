/*
 * Shows a result's category as a coloured badge, matching the service's code against a small table
 * and falling back to a neutral wording and look.
 */
import {
  StatusBadge,
  StatusBadgeVariants,
  type StatusBadgeVariant,
} from '../../../components/StatusBadge/StatusBadge';
import { capitalize } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import { byCode } from '../../../foundation/service_codes';

const { RESULT_CATEGORY } = LabelConstants;

/**
 * A category outside this table keeps its own text but gets the NULL variant; a missing or empty
 * one reads as UNKNOWN, with the same variant.
 */
const variants: Partial<Record<string, StatusBadgeVariant>> = {
  [RESULT_CATEGORY.NORMAL]: StatusBadgeVariants.NEUTRAL,
  [RESULT_CATEGORY.ABNORMAL]: StatusBadgeVariants.ALERT,
  [RESULT_CATEGORY.CRITICAL]: StatusBadgeVariants.CRITICAL,
};

/** How alarming a result is, as far as the service has told. */
export const ResultCategoryBadge = ({ category }: { category?: string | null }) => (
  <StatusBadge
    text={capitalize(category || RESULT_CATEGORY.UNKNOWN)}
    variant={byCode(variants, category) ?? StatusBadgeVariants.NULL}
  />
);
