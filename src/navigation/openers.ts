import { CommonActions } from '@react-navigation/native';

import { selectRole } from '@/state/role';
import { appStore } from '@/state/store';
import { navigationRef, open } from './open';
import type { ScreenParams } from './routes';
import { productList, targets } from './targets';

type Id = string | number;

export const openProduct = (productId: Id, source = '') =>
  open({ navigator: 'ProductStackNavigations', screen: 'ProductDetailsScreen', params: { productId, source } });

export const openSeller = (profileId: Id, params?: Omit<ScreenParams['SellerDetailScreen'], 'profileId'>) =>
  open({
    navigator: 'SellerStackNavigations',
    screen: 'SellerDetailScreen',
    params: { profileId, productId: '', source: '', ...params },
  });

/** `from` is passed on to the results screen. */
export const openSearch = (from?: string) => open({ ...targets.search, params: { from } });

export const openListing = (title: string, from?: string) => open(productList(title, from));

export const openProductEditor = (params: Omit<NonNullable<ScreenParams['AddNewProductScreen']>, 'from'>) =>
  open({ ...targets.addProduct, params: { from: 'list', ...params } });

export const openRequirement = () => open(targets.postRequirement);

/** Closes everything above the home tabs and leaves the selected tab as it is. */
export function returnToTabs() {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate('HomeNavigation', {}, { pop: true }));
}

/** Opens the buyer's home tab, or returns a seller to the tabs. */
export function openHome() {
  if (selectRole(appStore.getState()) === 'buyer') open({ navigator: 'HomeNavigation', screen: 'HomeScreen' });
  else returnToTabs();
}

interface Leaving {
  /** A screen to close first, so that going back skips it. */
  leaveFirst?: { goBack(): void };
}

/** Opens the profile editor on its first incomplete section. */
export function openProfileCompletion({ leaveFirst }: Leaving = {}) {
  const { default_email, co_name } = appStore.getState().authReducer.profileData ?? {};
  const categoryName = !default_email ? 'Personal Details' : !co_name ? 'Business Details' : '';
  leaveFirst?.goBack();
  open({ ...targets.profile, params: { categoryName } });
}
