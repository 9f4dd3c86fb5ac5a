import type { InterfaceTokenReply } from '../../api/types/session';
import {
  FETCH_INTERFACE_TOKEN,
  LOGIN,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_INTERFACE_TOKEN,
} from '../core/action_types';
import { record } from '../core/record';
import { section, type AppAction } from '../core/section';
import { onAction, workflow } from '../core/workflow';

interface LoginState {
  /** The action that signed the user in. */
  tokenDetails: AppAction | readonly [];
  isLoggedIn: boolean;
  /** Signed out of the practice, but still known by user id. */
  isPartialLoggedOut: boolean;
  isLoading: boolean;
}

const signedOut: LoginState = {
  tokenDetails: [],
  isLoggedIn: false,
  isPartialLoggedOut: false,
  isLoading: false,
};

export const loginSlice = section(
  'login',
  { ...signedOut, isLoading: true },
  {
    isLoggedIn: (_, tokenDetails: AppAction) => ({ ...signedOut, tokenDetails, isLoggedIn: true }),
    isLoggedOut: () => signedOut,
    isPartialLoggedOut: () => ({ ...signedOut, isPartialLoggedOut: true }),
  },
);

const { isLoggedIn, isLoggedOut, isPartialLoggedOut } = loginSlice.actions;

export const loginLogoutSaga = workflow(
  'loginLogoutSaga',
  onAction('loginUser', LOGIN, (login) => [isLoggedIn(login)]),
  onAction('logoutUser', LOGOUT, () => [isLoggedOut([])]),
  onAction('partialLogoutUser', PARTIAL_LOGOUT, () => [isPartialLoggedOut([])]),
);

/** Each renewal of the token also puts its reply here. */
const [interfaceToken, interfaceSaga] = record<InterfaceTokenReply, 'mwTokenDetails'>({
  name: 'interfacetoken',
  field: 'mwTokenDetails',
  set: 'setInterfaceTokenDetails',
  reset: 'resetInterfaceTokenDetails',
  resetTo: [],
  saga: 'interfaceSaga',
  on: FETCH_INTERFACE_TOKEN,
  worker: 'fetchtokenDtails',
  request: 'tokenPayload',
  guard: 'none',
  resetWorker: 'resetInterface',
  resets: [LOGOUT, RESET_INTERFACE_TOKEN, PARTIAL_LOGOUT],
});

/** Starts without a loading mark. */
export const tokenSlice = {
  ...interfaceToken,
  initialState: { mwTokenDetails: [], isError: true } as Partial<typeof interfaceToken.initialState>,
};
export { interfaceSaga };
