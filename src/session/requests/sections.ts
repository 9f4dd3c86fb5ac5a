import { createSelector } from '@reduxjs/toolkit';

import type { ApiObject } from '../../api/request';
import type { Id } from '../../api/types/common';
import type { RootState } from '../../store/app_store';
import type { Stored } from '../../store/core/stored';

// How some sections of the store take their requests and keep their replies.

/** What a section kept by ids holds under one that was never asked for. */
export const NOTHING: Stored<never> = {};

/** Most sections kept by ids take a request together with its id. */
export const underId = (id: Id) => (data: ApiObject) => ({ payload: { data, id } });

/** A section that keeps a replied list alone reads like any other. */
export const withoutEnvelope = <Item>(select: (state: RootState) => readonly Item[] | Stored) =>
  createSelector(select, (held) => (Array.isArray(held) ? { reply: held } : held) as Stored<Item[]>);
