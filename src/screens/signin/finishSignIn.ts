import type { Store } from 'redux';

import { startWith } from '@/navigation';
import type { AppState } from '@/state';
import { clearAuthReducer, setProfileData, setUserLogin } from '@/state/auth/slice';
import { storeData } from '@/utils/storage';

interface SignInEnd {
  /** Defaults to the stored profile. */
  profile?: AppState['authReducer']['profileData'];
  /** Runs instead of opening the home. */
  next?: () => void;
}

const goHome = () => startWith('HomeNavigation');

/** Every way of signing in ends here. */
export function finishSignIn({ dispatch, getState }: Store<AppState>, end: SignInEnd = {}) {
  const { isLogout, profileData } = getState().authReducer;
  const { profile = profileData, next = goHome } = end;
  // A logout flag left by a lost session would end the new one at once.
  if (isLogout) dispatch(clearAuthReducer());
  dispatch(setProfileData(profile));
  dispatch(setUserLogin());
  next();
}

/** For a new user who has chosen to buy or to sell. */
export function finishRegistration(store: Store<AppState>) {
  storeData('@isRegis', null);
  storeData('@isLogin', true);
  finishSignIn(store);
}
