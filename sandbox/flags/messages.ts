/*
 * Collects the message texts into one flat table, which the flags send as JSON. The built-in
 * messages come first, so a text written out below them replaces a built-in one of the same key.
 * The key type is derived from the app's own table of keys, so a key added there without a text
 * here fails the type check.
 */
import { builtInMessages } from '../../src/foundation/built_in_messages';
import type { MESSAGE_CONSTANTS_KEYS } from '../../src/foundation/config_flags';

type Table = typeof MESSAGE_CONSTANTS_KEYS;
/**
 * Plain strings are left out because keyof on a string would add the names of its methods, such as
 * charAt, to the keys.
 */
type KeysOf<Group> = Group extends string ? never : keyof Group;
/**
 * Flattens one level of nesting: a table { A: 'a', G: { B: 'b' } } asks for the keys A and B, but
 * not for the group name G.
 */
type MessageKey =
  | { [Key in keyof Table]: Table[Key] extends string ? Key : never }[keyof Table]
  | { [Key in keyof Table]: KeysOf<Table[Key]> }[keyof Table];

/** The texts that the flag service words for the app; the type asks for every one. */
export const messages: Record<MessageKey, string> = {
  ...builtInMessages,

  API_ERROR: 'Something went wrong on our side. Please try again.',
  ERROR_MSG: 'We could not complete your request. Please try again.',
  TRY_AGAIN: 'Try Again',
  UNAUTHORIZED_ERROR: 'You are not allowed to see this information.',
  BIOMETRIC_NOT_SET: 'No fingerprint is set up on this phone.',
  APPLY_CHANGES: 'Apply changes?',
  SHOWING_FROM_SELECTED_DEPTS: 'Showing users of the selected departments',
  SET_INBOX_FILTERS: 'Choose whose items you want to see.',
  EMPTY_APPOINTMENT_SLOT_ALERT: 'Nobody is booked for this time.',
  SEARCH_DESC: 'Enter a name to find a patient.',
  MIN_CHARACTER_TEXT: 'Enter at least 3 characters',
  BLOCKED_PATIENT_ALERT_MSG: 'You do not have access to this patient.',
  NONE_RECORDED_PROBLEM_HELP_TEXT: 'No problems have been recorded for this patient.',
  NONE_RECORDED_MEDICATION_HELP_TEXT: 'No medications have been recorded for this patient.',
  CASE_SUBJECT_MISSING_ERROR: 'Please enter a subject.',
  CASE_DESCRIPTION_MISSING_ERROR: 'Please describe the problem.',
};
