import { selectRole } from '@/state/role';
import { appStore } from '@/state/store';
import type { StartRoute } from '../startRoute';
import type { ScreenComponent } from './lazyScreen';
import { screens } from './screens';

const homes = {
  buyer: screens.HomeScreen,
  freeSeller: screens.SellFreeSellerHomeScreen,
  paidSeller: screens.SellPaidSellerHomeScreen,
};

/** Loads the first screen while the splash is still shown. */
export function preload(route: StartRoute) {
  const first: Record<StartRoute, ScreenComponent> = {
    OnboardingScreen: screens.OnboardingScreen,
    AuthNavigation: screens.LoginScreen,
    SegregationWelcomeScreen: screens.SegregationWelcomeScreen,
    HomeNavigation: homes[selectRole(appStore.getState())],
  };
  first[route].preload?.().catch(() => {}); // the screen tries again when it mounts
}
