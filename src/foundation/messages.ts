import { builtInMessages } from './built_in_messages';
import { MESSAGE_CONSTANTS_KEYS, LD_CONFIGS, readConfigValue } from './config_flags';
import { getDepartmentHour } from './dates';

/** One entry of a setting that maps names to texts; the empty text when either is missing. */
export const getTextFromLD = (setting: string, key: string, isGlobal = false): string => {
  const table = readConfigValue<Record<string, unknown>>(setting, isGlobal);
  const text = typeof table === 'object' ? table[key] : undefined;
  return typeof text === 'string' ? text : '';
};

const builtIn: Partial<Record<string, string>> = builtInMessages;

/** A message to the user, as the practice's flags word it; those shown before sign-in are global. */
export const getMessageFromLD = (key: string, isGlobal = false): string =>
  getTextFromLD(LD_CONFIGS.OTHERS.MESSAGE_CONSTANTS, key, isGlobal) || (builtIn[key] ?? '');

/** The home screen's greeting for the department's time of day. */
export const getGreetings = (): string => {
  const { WELCOME, GOOD_MORNING, GOOD_AFTERNOON, GOOD_EVENING } = MESSAGE_CONSTANTS_KEYS.GREETINGS;
  const hour = getDepartmentHour();
  if (hour < 5) return getMessageFromLD(WELCOME);
  if (hour < 12) return getMessageFromLD(GOOD_MORNING);
  return getMessageFromLD(hour < 17 ? GOOD_AFTERNOON : GOOD_EVENING);
};
