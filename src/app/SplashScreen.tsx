import { useFocusEffect } from '@react-navigation/native';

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

async function leave(isCancelled: () => boolean) {
  const flags = await readFlags();
  const pressed = await takeLaunchPush();
  if (isCancelled()) return;

  const route = startRoute(flags, Boolean(pressed));
  if (route === 'SegregationWelcomeScreen') open(targets.welcome);
  else if (route === 'HomeNavigation' && pressed) handleNavigationForNotification(pressed);
  else startWith(route);
}

function leaveAfterPause() {
  listenForPresses();
  void readFlags().then(flags => preload(startRoute(flags, false)));

  let isCancelled = false;
  const timer = setTimeout(() => leave(() => isCancelled), pause - takeTimeShown());
  return () => {
    isCancelled = true;
    clearTimeout(timer);
  };
}

export function SplashScreen() {
  // On every focus: the welcome screen is pushed on top of the splash, and going back must not strand the user here.
  useFocusEffect(leaveAfterPause);
  return <SplashPage />;
}
