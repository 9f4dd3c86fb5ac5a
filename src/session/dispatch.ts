import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import appStore, { type RootState } from '../store/app_store';

/** For code outside screens. */
export const dispatchAction = (action: UnknownAction): void => {
  appStore.dispatch(action);
};

export const useAppDispatch = useDispatch.withTypes<typeof appStore.dispatch>();

/** Select the smallest value the screen needs: it is drawn again whenever that changes. */
export const useAppSelector = useSelector.withTypes<RootState>();
