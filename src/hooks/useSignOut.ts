import { useEffect, useEffectEvent } from 'react';
import type { Dispatch } from 'redux';

import { navigatorNames } from '@/constants/routes';
import { alert } from '@/platform/dialogs';
import { type AppState, useAppStore } from '@/state';
import { resetAccountReducer } from '@/state/account/slice';
import { resetOtherReducer } from '@/state/appointment/slice';
import { clearAuthReducer, requestUserLogout } from '@/state/auth/slice';
import { resetHomeReducer } from '@/state/home/slice';
import { resetInquiryReducer } from '@/state/inquiry/slice';
import { clearOrderHistory } from '@/state/orderHistory/slice';
import { resetProductReducer } from '@/state/product/slice';
import { resetPostBuyReducer } from '@/state/requirement/slice';
import { resetSearchReducer } from '@/state/search/slice';
import { resetSellerReducer } from '@/state/seller/slice';
import { resetStack } from '@/utils/navigation';
import { clearAll } from '@/utils/storage';

export type Resettable = Parameters<typeof resetStack>[0]['navigation'];

const resets = [
  resetAccountReducer,
  resetInquiryReducer,
  resetPostBuyReducer,
  resetProductReducer,
  resetSearchReducer, // also resets the category slice
  resetSellerReducer,
  resetOtherReducer,
  clearOrderHistory,
  resetHomeReducer,
  clearAuthReducer, // cancels running workers
];

/** Loaded when used, so that start-up doesn't need the file system. */
const deleteDownloads = async () => (await import('@/platform/files')).deleteDownloads();

/** Re-entry guard: the resets notify every subscribed screen. */
let isEnding = false;

/** When `isOver` turns true, clears the store, the device storage and downloads, and resets to the sign-in. */
export function useSessionEnd(navigation: Resettable, isOver: (state: AppState) => boolean) {
  const { dispatch, getState, subscribe } = useAppStore();

  const end = useEffectEvent(() => {
    if (isEnding || !isOver(getState())) return;
    isEnding = true;
    for (const reset of resets) dispatch(reset());
    isEnding = false;
    void clearAll();
    deleteDownloads().catch(console.log);
    resetStack({ navigation, index: 0, screen: navigatorNames.authNavigation });
  });

  // Subscribes directly: a frozen screen doesn't re-render on store changes.
  useEffect(() => {
    end();
    return subscribe(() => end());
  }, [subscribe]);
}

/** Signs out after a logout or a rejected token refresh. */
export const useSignOut = (navigation: Resettable) =>
  useSessionEnd(navigation, ({ authReducer }) => authReducer.isLogout);

export const onLogoutPress = (dispatch: Dispatch) =>
  alert('Logout', 'Do you want to logout?', [
    { text: 'Yes', onPress: () => dispatch(requestUserLogout()) },
    { text: 'No', cancel: true },
  ]);
