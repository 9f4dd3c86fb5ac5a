import type { Id } from './common';

export interface PracticeRecord {
  tenantId?: Id;
  tenantName: string;
  tenantCode?: string;
  practiceId: Id;
  configProvider?: string;
  newTenantCode?: string;
}

export interface PracticesReply {
  enterpriseList: { enterpriseCode?: string; tenantDetails?: Partial<PracticeRecord>[] }[];
  userMessage?: string;
  ldApiKeys?: Record<string, string>;
}

/** One practice of the practice list, with the code of the enterprise that it belongs to. */
export interface TenantEntry extends PracticeRecord {
  organizationCode?: string;
}
