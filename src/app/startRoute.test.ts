import { expect, test } from '@jest/globals';

import { startRoute } from './startRoute';

const seen = { hasSeenGetStarted: true, isLogin: null, isRegis: null };

test.each([
  ['a first start', { ...seen, hasSeenGetStarted: null, isLogin: true }, false, 'OnboardingScreen'],
  ['signed in, registration flag left', { ...seen, isLogin: true, isRegis: true }, false, 'HomeNavigation'],
  ['signed out', seen, false, 'AuthNavigation'],
  ['an unreadable flag', { ...seen, isRegis: undefined }, false, 'AuthNavigation'],
  ['an unfinished registration', { ...seen, isRegis: true }, false, 'SegregationWelcomeScreen'],
  ['an unfinished registration, opened by a notification', { ...seen, isRegis: true }, true, 'AuthNavigation'],
  ['a notification before onboarding', { ...seen, hasSeenGetStarted: null }, true, 'OnboardingScreen'],
])('%s', (_, flags, isPressed, route) => {
  expect(startRoute(flags, isPressed)).toBe(route);
});
