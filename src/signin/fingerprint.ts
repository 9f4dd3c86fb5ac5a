import { LabelConstants } from '../foundation/labels';
import { Storage } from '../foundation/storage';

const { IS_FINGERPRINT_ON, IS_PRACTICE_CHANGED, IS_USERID_CHANGED } = LabelConstants;

/** Whether the finger may stand for the password: switched on earlier, by this user and for this practice. */
export const isFingerprintLoginOn = async (): Promise<boolean> => {
  const [isPracticeChanged, isUserChanged, isOn] = await Promise.all(
    [IS_PRACTICE_CHANGED, IS_USERID_CHANGED, IS_FINGERPRINT_ON].map((key) => Storage.getData(key)),
  );
  return isPracticeChanged !== 'true' && isUserChanged !== 'true' && isOn === 'true';
};
