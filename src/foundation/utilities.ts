/*
 * Small helpers that keep no state: checks and conversions of text, a random identifier, the app's
 * version taken from the device info, and a delayed end to loading flags. The numeric version is
 * built from the textual one.
 */
import { randomUUID } from '../platform/hashes';
import { fetchDeviceInfo } from './device';

export const isValueDefined = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;

/** Whether a reply holds anything. */
export const checkIsValidJSONResponse = (reply: unknown): boolean =>
  isValueDefined(reply) && Object.keys(reply as object).length > 0;

export const stringToBoolean = (text: string | null | undefined): boolean => text?.toLowerCase() === 'true';

export const isValidUsername = (name: string): boolean => /^[A-Za-z0-9_:-]+$/.test(name);

export const generateUUIDV4 = (): string => randomUUID();

/** The readable version without its build number. */
export const getMajorVersionOfApp = (): string =>
  fetchDeviceInfo().readableVersion.split('.').slice(0, -1).join('.');

/**
 * With a readable version of 4.12.3 the text is 4.12 and the number 412.
 */
export const getNumericMajorVersionOfApp = (): number => Number(getMajorVersionOfApp().replaceAll('.', ''));

interface LoadingSetters {
  setLoading?: (isLoading: boolean) => void;
  setIsLoadingPatientDetails?: (isLoading: boolean) => void;
}

/** Keeps loaders up while the next screen opens. */
export const stopLoadingAsynchronously = (
  { setLoading, setIsLoadingPatientDetails }: LoadingSetters,
  delay: number,
): void => {
  // The timer's handle isn't returned, so a caller can't call it off.
  setTimeout(() => {
    setLoading?.(false);
    setIsLoadingPatientDetails?.(false);
  }, delay);
};
