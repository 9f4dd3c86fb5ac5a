import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '../../store/app_store';
import type { Stored } from '../../store/core/stored';

/** For the sections that keep a replied list alone: it reads like any other stored reply. */
export const withoutEnvelope = <Item>(select: (state: RootState) => readonly Item[] | Stored) =>
  createSelector(select, (held) => (Array.isArray(held) ? { reply: held } : held) as Stored<Item[]>);
