import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useSignOut } from '@/hooks/useSignOut';
import { navigationRef, open } from '@/navigation';
import type { RootParams } from '@/navigation/routes';
import { onBackKey } from '@/platform/backKey';
import { exposeToTests } from '@/platform/testHooks';
import { SplashScreen } from '../SplashScreen';
import { HomeNavigation } from './HomeNavigation';
import { type ScreenComponent, screenFrame } from './lazyScreen';
import { screens } from './screens';
import * as stacks from './stacks';

const Stack = createNativeStackNavigator();

const routes: Record<keyof RootParams, ScreenComponent> = {
  SplashScreen,
  OnboardingScreen: screens.OnboardingScreen,
  AuthNavigation: stacks.AuthNavigation,
  HomeNavigation,
  HomeStackNavigations: stacks.HomeStackNavigations,
  SearchStackNavigations: stacks.SearchStackNavigations,
  SellerStackNavigations: stacks.SellerStackNavigations,
  InquiryStackNavigations: stacks.InquiryStackNavigations,
  PostbyreqStackNavigations: stacks.PostbyreqStackNavigations,
  AccountStackNavigations: stacks.AccountStackNavigations,
  ProductStackNavigations: stacks.ProductStackNavigations,
  PaymentStackNavigator: stacks.PaymentStackNavigations,
  CategoryStackNavigations: stacks.CategoryStackNavigations,
  MicrocategoryListingStackNavigations: stacks.MicrocategoryStackNavigations,
  OtherStackNavigations: stacks.OtherStackNavigations,
};

function goBack() {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

// Lets browser tests open the routes that no screen leads to.
exposeToTests('navigation', { open, current: () => navigationRef.getCurrentRoute() });

export function RootNavigation() {
  useEffect(() => onBackKey(goBack), []);
  useSignOut({ reset: state => navigationRef.resetRoot(state) });
  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={screenFrame}>
        {Object.entries(routes).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
