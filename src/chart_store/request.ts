import type { ApiObject } from '../api/request';
import { apiManager as send } from '../api/transport';
import { asStoredFailure } from '../store/core/stored';

/**
 * The request function of the chart's records. Every failure it rejects with has a numeric status, also a time-out:
 * a warnings request that failed must never read as "no warnings".
 */
export async function apiManager(request: ApiObject): Promise<{ data: unknown }> {
  try {
    return await send(request);
  } catch (failure) {
    throw asStoredFailure(failure);
  }
}
