import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '../components/Picture';
import { images } from '../constants/images';
import { colors } from '../theme/colors';
import { widthPixels } from '../theme/scaling';
import { getData } from '../utils/storage';
import { open, startWith, targets } from './open';
import { handleNavigationForNotification, hearPresses, takeLaunchPush } from './push';
import { startRoute } from './startRoute';

const pause = 1000;

export function SplashScreen() {
  useEffect(() => {
    hearPresses();
    let isGone = false;
    const timer = setTimeout(async () => {
      const flags = {
        hasSeenGetStarted: await getData('@hasSeenGetStarted'),
        isLogin: await getData('@isLogin'),
        isRegis: await getData('@isRegis'),
      };
      const pressed = await takeLaunchPush();
      if (isGone) return;

      const route = startRoute(flags, Boolean(pressed));
      // The splash stays beneath the welcome.
      if (route === 'SegregationWelcomeScreen') open(targets.welcome);
      else if (route === 'HomeNavigation' && pressed) handleNavigationForNotification(pressed);
      else startWith(route);
    }, pause);

    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, []);

  return (
    <View style={styles.page}>
      <Picture source={images.OvLogoNewUpdated} size={widthPixels(180)} aria-label="Orvanta" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
