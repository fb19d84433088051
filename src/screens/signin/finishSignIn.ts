import type { Action, Store } from 'redux';

import { startWith } from '@/navigation';
import type { ProfileRecord } from '@/services/auth';
import type { AppState } from '@/state';
import { clearAuthReducer, setProfileData, setUserLogin } from '@/state/auth/slice';
import { storeData } from '@/utils/storage';

function enter({ dispatch, getState }: Store<AppState>, begin: Action) {
  // A logout that was noted before would end the new session at once.
  if (getState().authReducer.isLogout) dispatch(clearAuthReducer());
  dispatch(begin);
  startWith('HomeNavigation');
}

/** Opens the home to a known user. */
export const finishSignIn = (store: Store<AppState>, profile: ProfileRecord) => enter(store, setProfileData(profile));

/** Opens the home to a new user who has told whether to buy or to sell. */
export function finishRegistration(store: Store<AppState>) {
  storeData('@isRegis', null);
  storeData('@isLogin', true);
  enter(store, setUserLogin());
}
