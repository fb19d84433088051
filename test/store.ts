import { act } from '@testing-library/react-native';

import { clearAuthReducer, refreshTokenTimeStam } from '../src/state/auth/slice';
import { resetLogin } from '../src/state/defineSlice';
import { appStore } from '../src/state/store';

/** Cancels running workers and resets the store. */
export function resetStore() {
  appStore.dispatch(clearAuthReducer());
  appStore.dispatch({ type: resetLogin });
}

export const renewTokens = () => act(() => void appStore.dispatch(refreshTokenTimeStam()));

/** The message of the app's error alert. */
export const shownError = () => appStore.getState().apiReducer.error;
