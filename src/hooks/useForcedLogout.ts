import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/state';
import { requestUserForceLogout } from '@/state/auth/slice';
import { type Resettable, useSessionEnd } from './useSignOut';

/** For the home screens, whose banner responses carry the forced-logout flag. */
export function useForcedLogout(navigation: Resettable) {
  const dispatch = useAppDispatch();
  const mayStay = useAppSelector(state => !!state.homeReducer.forceLogout);

  useEffect(() => {
    if (!mayStay) dispatch(requestUserForceLogout());
  }, [dispatch, mayStay]);

  useSessionEnd(navigation, ({ authReducer, homeReducer }) => authReducer.isForceLogout && !homeReducer.forceLogout);
}
