import { placeCall } from '../platform/phone_call';
import { HIDE_NO_CONSTANT } from './screens';

/** Ten digits become "(555) 123-4567"; anything else stays. */
export const getFormatedContactNo = (number: string | null | undefined): string =>
  number?.length === 10 ? `(${number.slice(0, 3)}) ${number.slice(3, 6)}-${number.slice(6)}` : (number ?? '');

/** Whether a number is already formatted. */
export const validatePhoneNumber = (number: string): boolean => number.startsWith('(');

export const keepNosAndAsterisk = (number: string): string => number.replace(/[^\d*]/g, '');

/** Calls at once, without the dialler. */
export const initiatePhoneCall = async (number: string, hideCallerId: boolean): Promise<void> => {
  const dialled = keepNosAndAsterisk(number);
  // The prefix that hides the caller would be dialled by itself.
  if (!/\d/.test(dialled)) throw new Error('The number has no digits.');
  await placeCall((hideCallerId ? HIDE_NO_CONSTANT : '') + dialled);
};
