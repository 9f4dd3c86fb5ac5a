import type { ProblemsReply } from '../../api/types/chart';
import { workflow } from '../../store/core/workflow';
import { GET_PREGNANCY_PROBLEMS, GET_PROBLEMS } from '../action_types';
import { onChartRequest, onChartReset } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';

export const problemsSlice = chartSection(
  'problems',
  {
    problems: nothing<ProblemsReply>(),
    pregnancyProblems: nothing<ProblemsReply>(),
    loading: false,
    pregnancyloading: false,
  },
  {
    problems: {
      request: 'getProblemsList',
      failure: 'getProblemsFailure',
      reset: 'resetProblems',
      complete: [false, false, false],
      startsWithData: true,
    },
    pregnancyProblems: {
      request: 'getPregnancyProblemsList',
      failure: 'getPregnancyProblemsFailure',
      reset: 'resetPregnancyProblems',
      flag: 'pregnancyloading',
      complete: [false, false, false],
    },
  },
);

export const problemsSaga = workflow(
  'problemsSaga',
  onChartRequest(problemsSlice, 'problems', { on: GET_PROBLEMS, worker: 'fetchProblemsList' }),
  onChartRequest(problemsSlice, 'pregnancyProblems', {
    on: GET_PREGNANCY_PROBLEMS,
    worker: 'fetchPregnancyProblemsList',
  }),
  onChartReset('resetProblemsData', [[problemsSlice, 'resetProblems']]),
  onChartReset('resetPregnancyProblemsData', [[problemsSlice, 'resetPregnancyProblems']]),
);
