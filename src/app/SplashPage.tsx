import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';

// Not from the first render: phones load the whole app before it, while the native splash is up.
let shownSince: number | undefined = Date.now();

/** How long the splash was already visible while the app loaded, in milliseconds. Returns 0 after the first call. */
export function takeTimeShown(): number {
  const time = shownSince === undefined ? 0 : Date.now() - shownSince;
  shownSince = undefined;
  return time;
}

/** The first thing rendered, so keep its imports minimal. */
export const SplashPage = () => (
  <View style={styles.page}>
    <Picture source={images.OvLogoNewUpdated} size={widthPixels(180)} aria-label="Orvanta" />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
