import { act } from '@testing-library/react-native';
import type { Action } from 'redux';

import { clearAuthReducer, refreshTokenTimeStam } from '../src/state/auth/slice';
import { resetLogin } from '../src/state/defineSlice';
import { whenSettled } from '../src/state/requests';
import { appStore } from '../src/state/store';

/** Cancels running workers and resets the store. */
export function resetStore() {
  appStore.dispatch(clearAuthReducer());
  appStore.dispatch({ type: resetLogin });
}

/** Dispatches a request and waits for its worker, so that a test can also assert what has stayed the same. */
export function runRequest(request: Action) {
  const settled = whenSettled(request);
  appStore.dispatch(request);
  return settled;
}

export const renewTokens = () => act(() => void appStore.dispatch(refreshTokenTimeStam()));

/** The message of the app's error alert. */
export const shownError = () => appStore.getState().apiReducer.error;
