/** The failures that a sign-in tells apart from all others, by their message. */
export const USER_CANCELLED = 'User cancelled flow';
export const REFRESH_TOKEN_REFUSED = 'The refresh token is invalid or expired.';

/** A failure worded for the user. The messages of all others are for programmers. */
export class ReadableFailure extends Error {}
