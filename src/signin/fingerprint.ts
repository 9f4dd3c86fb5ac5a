import { LabelConstants } from '../foundation/labels';
import { Storage } from '../foundation/storage';

const { IS_FINGERPRINT_ON, IS_PRACTICE_CHANGED, IS_USERID_CHANGED, USERID } = LabelConstants;

/** Whether the finger may stand for the password: switched on earlier, by this user and for this practice. */
export const isFingerprintLoginOn = async (): Promise<boolean> => {
  const [isPracticeChanged, isUserChanged, isOn] = await Promise.all(
    [IS_PRACTICE_CHANGED, IS_USERID_CHANGED, IS_FINGERPRINT_ON].map((key) => Storage.getData(key)),
  );
  return isPracticeChanged !== 'true' && isUserChanged !== 'true' && isOn === 'true';
};

export const switchFingerprintOff = (): Promise<void> => Storage.storeData(IS_FINGERPRINT_ON, 'false');

/** Whether this is the user whom the app knows on this device. */
export const isKnownUser = async (userId: string): Promise<boolean> =>
  (await Storage.getData(USERID))?.toLowerCase() === userId.toLowerCase();

/** After a sign-in by password. No finger that was accepted for another user may open this one's account. */
export async function rememberUser(userId: string): Promise<void> {
  if (!(await isKnownUser(userId))) {
    // First, for an app that is closed in between.
    await switchFingerprintOff();
    await Storage.storeData(USERID, userId.toLowerCase());
  }
  await Storage.storeData(IS_USERID_CHANGED, 'false');
}
