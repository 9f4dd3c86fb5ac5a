import type { ApiObject } from '../api/request';
import { APIManager, apiManager as send, getDownloadError } from '../api/transport';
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

/** Fetches an image and gives it as a data URI, as the pictures of the screens take it. */
export async function readableStreamManager(request: ApiObject): Promise<string> {
  try {
    return (await APIManager.getBase64String(request, undefined)).image;
  } catch (failure) {
    throw getDownloadError(failure);
  }
}
