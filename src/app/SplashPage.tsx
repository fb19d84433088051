import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';

let shownSince: number | undefined;

/** How long the splash was already visible while the app loaded, in milliseconds. Returns 0 after the first call. */
export function takeTimeShown(): number {
  const time = shownSince === undefined ? 0 : Date.now() - shownSince;
  shownSince = undefined;
  return time;
}

/** The first thing rendered, so keep its imports minimal. */
export function SplashPage({ isFirst }: { isFirst?: boolean }) {
  useEffect(() => {
    if (isFirst) shownSince = Date.now();
  }, [isFirst]);

  return (
    <View style={styles.page}>
      <Picture source={images.OvLogoNewUpdated} size={widthPixels(180)} aria-label="Orvanta" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
