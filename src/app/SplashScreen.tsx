import { useEffect } from 'react';

import { open, startWith, targets } from '@/navigation';
import { handleNavigationForNotification, listenForPresses, takeLaunchPush } from '@/push';
import { getData } from '@/utils/storage';
import { preload } from './navigators/preload';
import { SplashPage, takeTimeShown } from './SplashPage';
import { startRoute } from './startRoute';

const pause = 1000;

const readFlags = async () => ({
  hasSeenGetStarted: await getData('@hasSeenGetStarted'),
  isLogin: await getData('@isLogin'),
  isRegis: await getData('@isRegis'),
});

async function leave(isUnmounted: () => boolean) {
  const flags = await readFlags();
  const pressed = await takeLaunchPush();
  if (isUnmounted()) return;

  const route = startRoute(flags, Boolean(pressed));
  if (route === 'SegregationWelcomeScreen')
    open(targets.welcome); // pushed on top of the splash
  else if (route === 'HomeNavigation' && pressed) handleNavigationForNotification(pressed);
  else startWith(route);
}

export function SplashScreen() {
  useEffect(() => {
    listenForPresses();
    void readFlags().then(flags => preload(startRoute(flags, false)));

    let isUnmounted = false;
    const timer = setTimeout(() => leave(() => isUnmounted), pause - takeTimeShown());
    return () => {
      isUnmounted = true;
      clearTimeout(timer);
    };
  }, []);

  return <SplashPage />;
}
