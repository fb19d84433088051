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

async function leave(isGone: () => boolean) {
  const flags = await readFlags();
  const pressed = await takeLaunchPush();
  if (isGone()) return;

  const route = startRoute(flags, Boolean(pressed));
  if (route === 'SegregationWelcomeScreen')
    open(targets.welcome); // above the splash
  else if (route === 'HomeNavigation' && pressed) handleNavigationForNotification(pressed);
  else startWith(route);
}

export function SplashScreen() {
  useEffect(() => {
    listenForPresses();
    readFlags().then(flags => preload(startRoute(flags, false)));

    let isGone = false;
    const timer = setTimeout(() => leave(() => isGone), pause - takeTimeShown());
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, []);

  return <SplashPage />;
}
