import type { AppState } from './store';

export type Role = 'buyer' | 'freeSeller' | 'paidSeller';

/** Whose side of the app is shown. A seller may look at the buyers'. */
export function selectRole({ authReducer: { profileData }, homeReducer: { currentScreen } }: AppState): Role {
  if (!profileData?.is_seller || currentScreen) return 'buyer';
  return profileData.ifpaid ? 'paidSeller' : 'freeSeller';
}

export const isSellerView = (state: AppState) => selectRole(state) !== 'buyer';
