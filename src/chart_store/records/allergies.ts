import type { AllergiesReply } from '../../api/types/chart';
import { workflow } from '../../store/core/workflow';
import { GET_ALLERGIES } from '../action_types';
import { onChartRequest, onChartReset } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';

export const allergySlice = chartSection(
  'allergies',
  { allergies: nothing<AllergiesReply>(), loading: false },
  {
    allergies: {
      request: 'getAllergiesList',
      success: 'getAllergiesListSuccess',
      failure: 'getAllergiesFailure',
      reset: 'resetAllergies',
      complete: [false, false, true],
    },
  },
);

export const allergiesSaga = workflow(
  'allergiesSaga',
  onChartRequest(allergySlice, 'allergies', { on: GET_ALLERGIES, worker: 'fetchAllergiesList' }),
  onChartReset('resetAllergiesData', [[allergySlice, 'resetAllergies']]),
);
