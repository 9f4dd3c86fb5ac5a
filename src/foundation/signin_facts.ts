/*
 * Notes the signed-in user and the refresh token in the session store, adding a digest for the
 * user and an encrypted copy for the token.
 */
import { sha1 } from '../platform/hashes';
import { LabelConstants } from './labels';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore, type Scalar } from './session_store';
import { EncryptedStorage } from './storage';

/** Who is signed in; crash reports and breadcrumbs get to see only the digest. */
export const setCommonUserData = async (userId: Scalar | null | undefined): Promise<void> => {
  // The number 0 becomes '0', which is truthy and so gets a digest too.
  const user = userId === null || userId === undefined ? userId : String(userId);
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.USERID, user);
  // An absent id leaves the former digest standing.
  if (user) setValuesInCommonDataStore(AllowedCommonDataStoreKeys.HASHED_USERID, await sha1(user));
};

/**
 * Without a new token the stored one stays.
 */
export const storeOktaCredentials = async (refreshToken: string | null | undefined): Promise<void> => {
  if (!refreshToken) return;
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.REFRESH_TOKEN, refreshToken);
  await EncryptedStorage.storeData(LabelConstants.REFRESH_TOKEN, refreshToken);
};
