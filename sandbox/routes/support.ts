import type { SupportAccountReply } from '../../src/api/types/support';
import { practices } from '../data/practices';
import type { Routes } from '../service/router';

/** The gateway to the support desk. */
export const support: Routes = {
  'GET support/v1/Account': ({ query }) => {
    const practice = practices.find(({ practiceId }) => practiceId === query.get('contextId'));
    return (practice ? [{ parentId: `account-${practice.practiceId}` }] : []) satisfies SupportAccountReply;
  },
};
