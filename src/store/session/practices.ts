/*
 * Fetches the practices a user can sign in to and the record of the practitioner. The nested reply
 * of enterprises and tenants is flattened into one ordered list before it is stored with the back
 * end's message and keys. Both kinds of outcome land in the same data member, so readers must tell
 * a list from a failure.
 */
import type { ApiErrorObject } from '../../api/types/envelope';
import type { PracticesReply, TenantEntry } from '../../api/types/practices';
import type { PractitionerRecord } from '../../api/types/session';
import { buildSetting } from '../../platform/build_config';
import {
  GET_PRACTICES,
  GET_PRACTITIONERS,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_PRACTITIONERS,
} from '../core/action_types';
import { record } from '../core/record';
import { onRequest } from '../core/request';
import { section } from '../core/section';
import { onReset, workflow } from '../core/workflow';

interface EnterpriseState {
  isLoading: boolean;
  /**
   * Holds the error object after a failure; check isError or Array.isArray before treating it as a
   * list.
   */
  data: readonly TenantEntry[] | ApiErrorObject;
  /** A text of the back end for the practice list. */
  userMessage?: string;
  ldApiKeys?: PracticesReply['ldApiKeys'] | null;
  isError: boolean;
}

/**
 * The payload says userMsg where the state says userMessage; the handler translates.
 */
interface PracticeList {
  data: readonly TenantEntry[];
  userMsg?: string;
  ldApiKeys?: PracticesReply['ldApiKeys'];
}

/**
 * Each handler starts from this rather than from the previous state, so whatever it does not set
 * is cleared: showLoading, for instance, also drops an earlier error and message.
 */
const noPractices: EnterpriseState = {
  isLoading: false,
  data: [],
  userMessage: '',
  ldApiKeys: null,
  isError: false,
};

export const enterpriseSlice = section(
  'enterprise',
  { ...noPractices, isLoading: true },
  {
    setEnterpriseList: (_, { data, userMsg, ldApiKeys }: PracticeList) => ({
      ...noPractices,
      data,
      userMessage: userMsg,
      ldApiKeys,
    }),
    resetEnterpriseList: () => ({ ...noPractices, data: [] }),
    showLoading: (_, data: readonly TenantEntry[]) => ({ ...noPractices, data, isLoading: true }),
    hideLoading: (_, data: readonly TenantEntry[]) => ({ ...noPractices, data }),
    setError: (_, data: ApiErrorObject) => ({ ...noPractices, data, isError: true }),
  },
);

const { setEnterpriseList, resetEnterpriseList, showLoading, setError } = enterpriseSlice.actions;

/** The demo practice first, the others by name, as the user's language sorts them. */
function listPractices({ enterpriseList }: PracticesReply): TenantEntry[] {
  // Gives one row per tenant, each carrying the code of its enterprise; an enterprise without
  // tenants adds none. A missing name becomes an empty text, which the sorting below can compare.
  const practices = enterpriseList.flatMap(({ enterpriseCode, tenantDetails = [] }) =>
    tenantDetails.map((practice) => ({
      tenantId: practice.tenantId,
      tenantName: practice.tenantName ?? '',
      tenantCode: practice.tenantCode,
      organizationCode: enterpriseCode,
      practiceId: practice.practiceId ?? '',
      configProvider: practice.configProvider,
      newTenantCode: practice.newTenantCode,
    })),
  );
  const demoName = buildSetting('DEMO_PRACTICE_NAME');
  // The name must match exactly, and the first match is taken.
  const demo = demoName ? practices.find(({ tenantName }) => tenantName === demoName) : undefined;
  // Compares by identity, so a second practice of the same name stays among the others. Without a
  // demo practice nothing is removed.
  const others = practices.filter((practice) => practice !== demo);
  // Sorts across enterprises: Beta and Alpha of one and alpha2 of another become Alpha, alpha2,
  // Beta. The array is the copy made by filter.
  others.sort((a, b) => a.tenantName.localeCompare(b.tenantName));
  return demo ? [demo, ...others] : others;
}

/** The user returns to this list after a partial logout, so that one leaves it alone. */
export const practicesSaga = workflow(
  'practicesSaga',
  onRequest({
    on: GET_PRACTICES,
    worker: 'fetchPractices',
    request: 'practicesPayload',
    guard: 'body',
    first: () => showLoading([]),
    done: (body) => {
      const reply = body.reply as PracticesReply;
      return setEnterpriseList({
        data: listPractices(reply),
        userMsg: reply.userMessage,
        ldApiKeys: reply.ldApiKeys,
      });
    },
    failed: (failure) => setError(failure as ApiErrorObject),
    settles: true,
    outdatedBy: ['enterprise/resetEnterpriseList'],
  }),
  onReset('resetPractices', [LOGOUT], () => resetEnterpriseList([])),
);

export const [practitionerConfigSlice, practitionerSaga] = record<PractitionerRecord>({
  name: 'practitionerConfigurations',
  set: 'setPractitionerConfigurations',
  reset: 'resetPractitionerConfigurations',
  resetTo: {},
  saga: 'practitionerSaga',
  on: GET_PRACTITIONERS,
  worker: 'fetchPractitionersData',
  request: 'practitionerPayload',
  guard: 'none',
  resetWorker: 'resetPractitioner',
  resets: [LOGOUT, RESET_PRACTITIONERS, PARTIAL_LOGOUT],
});
