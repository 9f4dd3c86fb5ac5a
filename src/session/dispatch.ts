import type { UnknownAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

import appStore, { type RootState } from '../store/app_store';

/** There is one store, so screens and other code dispatch alike. */
export const dispatchAction = (action: UnknownAction): void => {
  appStore.dispatch(action);
};

/** Select the smallest value the screen needs: it is drawn again whenever that changes. */
export const useAppSelector = useSelector.withTypes<RootState>();
