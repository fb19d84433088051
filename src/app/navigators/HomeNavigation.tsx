import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useBlur } from '@/hooks/useFocus';
import { open } from '@/navigation';
import { linkPlan } from '@/navigation/deepLinks';
import { launchLink } from '@/platform/links';
import { useAppSelector, useAppStore } from '@/state';
import { setAppliedFilters } from '@/state/product/slice';
import { type Role, selectRole } from '@/state/role';
import { SideDrawer } from '../drawer/SideDrawer';
import { HomeTab } from '../tabBar/HomeTab';
import { type ScreenComponent, screenFrame } from './lazyScreen';
import { screens } from './screens';
import { clearPendingError } from './stacks';

type Tab = [route: string, label: string, screen: ScreenComponent];

const sellerTabs = (home: 'SellFreeSellerHomeScreen' | 'SellPaidSellerHomeScreen'): Tab[] => [
  [home, 'Home', screens[home]],
  ['InquiryScreen', 'Inquiry', screens.MessageScreen],
  ['AddScreen', '', screens[home]],
  ['NewBuyLeadListingScreen', 'Buy Trade Leads', screens[home]],
  ['AddNewProductScreen', 'Add Product', screens.AddNewProductScreen],
];

/** Only the home, `InquiryScreen` and `AccountScreen` are ever selected: the tab bar opens something else for the rest. */
const tabs: Record<Role, Tab[]> = {
  buyer: [
    ['HomeScreen', 'Home', screens.HomeScreen],
    ['MyRequirementScreen', 'Message', screens.MyRequirementScreen],
    ['AddScreen', '', screens.HomeScreen],
    ['CommunityScreen', 'Category', screens.HomeScreen],
    ['AccountScreen', 'Account', screens.AccountSettingScreen],
  ],
  freeSeller: sellerTabs('SellFreeSellerHomeScreen'),
  paidSeller: sellerTabs('SellPaidSellerHomeScreen'),
};

const Tabs = createBottomTabNavigator();

export const HomeNavigation: ScreenComponent = ({ route }) => {
  const role = useAppSelector(selectRole);
  const store = useAppStore();
  const { fromNotification } = (route as RouteProp<{ Home?: { fromNotification?: boolean } }>).params ?? {};

  /** Opens the launch link's target. */
  const getURL = useEffectEvent(async () => {
    // A pressed notification takes precedence.
    const plan = !fromNotification && linkPlan(await launchLink());
    if (!plan) return;
    if (plan.city) store.dispatch(setAppliedFilters({ city: plan.city }));
    open(plan.target);
  });
  useEffect(() => void getURL(), []);

  useBlur(() => {
    const clear = clearPendingError(store.getState());
    if (clear) store.dispatch(clear);
  });

  return (
    <>
      <Tabs.Navigator
        backBehavior="history"
        screenOptions={{ headerShown: false }}
        screenLayout={screenFrame}
        tabBar={props => <HomeTab {...props} />}
      >
        {tabs[role].map(([name, tabBarLabel, component]) => (
          <Tabs.Screen key={name} name={name} component={component} options={{ tabBarLabel }} />
        ))}
      </Tabs.Navigator>
      <SideDrawer />
    </>
  );
};
