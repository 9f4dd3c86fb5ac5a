import { getPatientAllergiesPayload } from '../../api/builders/chart';
import type { AllergiesReply } from '../../api/types/chart';
import { GET_ALLERGIES } from '../../chart_store/action_types';
import { APIMETHODS } from '../../foundation/api_methods';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';

const TRACES = TraceNames.CHARTS_WORKFLOW;

export const allergies: RequestDefinition<AllergiesReply> = {
  build: getPatientAllergiesPayload,
  action: GET_ALLERGIES,
  select: (state) => state.allergy.allergies,
  method: APIMETHODS.ALLERGIES,
  trace: TRACES.ALLERGIES_SECTION_API_LOAD,
  ofPatient: true,
};
