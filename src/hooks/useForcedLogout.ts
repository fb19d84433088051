import { useEffect } from 'react';

import { useAppStore } from '@/state';
import { requestUserForceLogout } from '@/state/auth/slice';
import { type Resettable, useSessionEnd } from './useSignOut';

/** For the home screens, whose banner responses carry the forced-logout flag. */
export function useForcedLogout(navigation: Resettable) {
  const { dispatch, getState, subscribe } = useAppStore();

  // Subscribes directly: a frozen screen doesn't re-render on store changes.
  useEffect(() => {
    let mayStay = true;
    const check = () => {
      const couldStay = mayStay;
      mayStay = !!getState().homeReducer.forceLogout;
      if (couldStay && !mayStay) dispatch(requestUserForceLogout());
    };
    check();
    return subscribe(check);
  }, [dispatch, getState, subscribe]);

  useSessionEnd(navigation, ({ authReducer, homeReducer }) => authReducer.isForceLogout && !homeReducer.forceLogout);
}
