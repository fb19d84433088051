interface StartFlags {
  hasSeenGetStarted: unknown;
  isLogin: unknown;
  isRegis: unknown;
}

export type StartRoute = ReturnType<typeof startRoute>;

/** The initial route. An unfinished registration resumes, unless a notification was pressed. */
export function startRoute({ hasSeenGetStarted, isLogin, isRegis }: StartFlags, isPressed: boolean) {
  if (hasSeenGetStarted !== true) return 'OnboardingScreen';
  if (isLogin === true) return 'HomeNavigation';
  return isPressed || isRegis == null ? 'AuthNavigation' : 'SegregationWelcomeScreen';
}
