/*
 * Reports taps on the patient banner and its sections to analytics, first putting the detail of
 * the tap into the common data store and then triggering the event.
 */
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { EventService } from '../../../telemetry/event_service';

const { EXPAND, COLLAPSE } = LabelConstants.PATIENT_BANNER_TAP_ACTIONS;
const { PATIENT_BANNER } = SECTIONS;

/**
 * Takes the state after the tap: true is stored as EXPAND, false as COLLAPSE.
 */
export const triggerPatientBannerTapEvent = (isOpen: boolean): void => {
  setValuesInCommonDataStore(KEYS.PATIENT_BANNER_TAP_ACTION, isOpen ? EXPAND : COLLAPSE);
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.PATIENT_BANNER_TAP_EVENT,
    PATIENT_BANNER,
    PATIENT_BANNER,
  );
};

/**
 * The section's name goes both into the store and into the event's last argument.
 */
export const triggerIndividualSectionTapEvent = (section: string): void => {
  setValuesInCommonDataStore(KEYS.PATIENT_BANNER_SELECTED_SUBSECTION, section);
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.PATIENT_BANNER_SECTION_LVL_EVENT,
    PATIENT_BANNER,
    section,
  );
};
