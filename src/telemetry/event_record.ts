import { getUTCDate } from '../foundation/dates';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as stored,
} from '../foundation/session_store';
import { getResolution } from '../foundation/device';
import { getPropertiesOfType, type EventCall, type EventProperties } from './event_properties';

const userName = () => stored(KEYS.USERID) || '0';

const getUserProps = () => ({
  Username: userName(),
  Physicianname: 'NA',
  Speciality: stored(KEYS.SPECIALITY) || '',
  Resolution: getResolution(),
  Otrappversion: stored(KEYS.APP_VERSION),
  AppVersion: stored(KEYS.APP_VERSION),
  Device: stored(KEYS.DEVICE_NAME),
  DeviceOS: stored(KEYS.DEVICE_OS),
  IsClinicalStaff: stored(KEYS.IS_PHYSICIAN),
});

/** Each fact of the open patient that is known. */
const getPatientContextProperties = (): EventProperties =>
  Object.fromEntries(
    Object.entries({
      PatientID: stored(KEYS.PATIENT_ID_KEY),
      PatientAge: stored(KEYS.PATIENT_AGE),
      PatientGender: stored(KEYS.PATIENT_GENDER),
    }).filter(([, value]) => value),
  );

/** To ask the device takes longer than all the rest of an event, so it is asked again only on another clock. */
const deviceZones = new Map<number, string>();
const getDeviceTimeZone = (): string => {
  const offset = new Date().getTimezoneOffset();
  const zone = deviceZones.get(offset) ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
  deviceZones.set(offset, zone);
  return zone;
};

const getEventProps = ({ parentSection, section }: EventCall): EventProperties => ({
  Source: 'manual',
  Device: stored(KEYS.DEVICE_NAME),
  DeviceOS: stored(KEYS.DEVICE_OS),
  Platform: stored(KEYS.PLATFORM),
  Contextid: stored(KEYS.PRACTICE_ID),
  Custom_event_time_utc: getUTCDate(),
  DeviceTimeZone: getDeviceTimeZone(),
  Sessionid: stored(KEYS.SESSION_ID),
  Plancode: 'BASIC',
  Planname: 'Standard',
  AppVersion: stored(KEYS.APP_VERSION),
  Application: stored(KEYS.APP_NAME),
  Parentsectionname: parentSection,
  Sectionname: section,
  Resolution: getResolution(),
  Username: userName(),
  IsTablet: stored(KEYS.IS_TABLET),
  IsClinicalStaff: stored(KEYS.IS_PHYSICIAN),
  ConfigSource: stored(KEYS.PRACTICE_CONFIG_PROVIDER),
  TenantCode: stored(KEYS.NEW_TENANT_CODE),
  ...getPatientContextProperties(),
});

/**
 * One analytics event as the event service takes it, made of what the session store holds at this moment. Facts that
 * were never stored drop out of its JSON text; facts that a logout cleared are written as null.
 */
export const getEventRequestObjTemplate = (call: EventCall) => ({
  device_id: stored(KEYS.DEVICE_ID),
  timestamp: Date.now(),
  session_id: stored(KEYS.SESSION_ID),
  event_type: call.eventType,
  platform: stored(KEYS.PLATFORM),
  os_name: stored(KEYS.PLATFORM),
  os_version: stored(KEYS.OS_VERSION),
  device_model: stored(KEYS.DEVICE_NAME),
  // A type's own value takes the place of the shared one, in the shared order.
  event_properties: { ...getEventProps(call), ...getPropertiesOfType(call) },
  user_properties: getUserProps(),
  user_id: userName(),
});

export type EventRequestObject = ReturnType<typeof getEventRequestObjTemplate>;
