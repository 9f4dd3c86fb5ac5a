import { getMonthIndex } from '../../../foundation/dates';
import { featureTogglesInUse, isSubFeatureEnabled } from '../../../foundation/feature_toggles';
import { LabelConstants } from '../../../foundation/labels';
import { Storage } from '../../../foundation/storage';
import type { RatingCardConfig } from '../../support/UserSentimentRating/UserSentimentRating';

const { HOME_SCREEN, HOME_SCREEN_USER_SENTIMENT_RATING } = featureTogglesInUse;
const { RATING_SUBMITTED_TIMESTAMP } = LabelConstants;

const DAY = 24 * 60 * 60 * 1000;

/** Midnight of a day written as "2024, March, 1"; nothing for an incomplete one. */
const midnightOf = (text: string): number | undefined => {
  const [year, month, day] = text.split(',').map((part) => part.trim());
  return year !== undefined && month !== undefined && day !== undefined
    ? Date.UTC(Number(year), getMonthIndex(month), Number(day))
    : undefined;
};

/**
 * Whether to ask now how the user likes the app: once in each period that the practice sets. Outside of them the mark
 * of an earlier rating goes, so that the next period asks again.
 */
export async function isRatingDue(config: RatingCardConfig | ''): Promise<boolean> {
  const forget = async () => {
    await Storage.deleteData(RATING_SUBMITTED_TIMESTAMP);
    return false;
  };
  if (!config || !isSubFeatureEnabled(HOME_SCREEN, HOME_SCREEN_USER_SENTIMENT_RATING)) return forget();
  const start = midnightOf(config.startDate ?? '');
  const end = midnightOf(config.endDate ?? '');
  if (start === undefined || end === undefined) return false;

  const today = Math.floor(Date.now() / DAY) * DAY;
  if (!(start <= today && today <= end)) return forget();
  return !(await Storage.getData(RATING_SUBMITTED_TIMESTAMP));
}
