import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { requestUserForceLogout } from '../state/auth/slice';
import type { AppState } from '../state/store';
import { type Resettable, useSessionEnd } from './useSignOut';

/** For the homes: their banners tell when the service wants the session to end. */
export function useForcedLogout(navigation: Resettable) {
  const dispatch = useDispatch();
  const mayStay = useSelector((state: AppState) => !!state.homeReducer.forceLogout);

  useEffect(() => {
    if (!mayStay) dispatch(requestUserForceLogout());
  }, [dispatch, mayStay]);

  useSessionEnd(navigation, ({ authReducer, homeReducer }) => authReducer.isForceLogout && !homeReducer.forceLogout);
}
