import type { AppState } from './store';

export type Role = 'buyer' | 'freeSeller' | 'paidSeller';

/** The active view. A seller can switch to the buyer view. */
export function selectRole({ authReducer: { profileData }, homeReducer: { currentScreen } }: AppState): Role {
  if (!profileData?.is_seller || currentScreen) return 'buyer';
  return profileData.ifpaid ? 'paidSeller' : 'freeSeller';
}

export const isSellerView = (state: AppState) => selectRole(state) !== 'buyer';
