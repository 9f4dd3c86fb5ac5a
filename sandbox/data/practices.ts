import type { PracticeRecord } from '../../src/api/types/practices';

const practice = (practiceId: string, tenantName: string) => {
  const code = tenantName.toLowerCase().replace(/[^a-z]+/g, '_');
  return {
    tenantId: `t-${practiceId}`,
    tenantName,
    tenantCode: code,
    newTenantCode: `${code}_${practiceId}`,
    practiceId,
    configProvider: 'LaunchDarkly',
  } satisfies PracticeRecord;
};

/** What each practice is there to show. */
export const practiceIds = {
  /** Every feature on. */
  main: '19501',
  /** Signs its staff in through an identity provider of its own, and forbids screenshots. */
  singleSignOn: '19502',
  /** A small practice with few features. */
  plain: '19503',
  /** Not enabled for the app yet. */
  notEnabled: '19504',
} as const;

export const enterprises = [
  {
    enterpriseCode: 'riverbend',
    tenantDetails: [
      practice(practiceIds.main, 'Riverbend Family Medicine'),
      practice(practiceIds.plain, 'Riverbend Pediatrics'),
    ],
  },
  {
    enterpriseCode: 'lakeshore',
    tenantDetails: [
      practice(practiceIds.singleSignOn, 'Lakeshore Internal Medicine'),
      practice(practiceIds.notEnabled, 'Lakeshore Urgent Care'),
    ],
  },
];

export const practices = enterprises.flatMap((enterprise) => enterprise.tenantDetails);

/** The practices' own identity providers, by the id that the sign-in request names. */
export const identityProviders: Record<string, string | undefined> = {
  '0oalakeshore': 'Lakeshore Health ID',
};
