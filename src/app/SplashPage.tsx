import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';

let shownSince: number | undefined;

/** Milliseconds for which the splash has been shown while the app was loaded; counts once. */
export function takeTimeShown(): number {
  const time = shownSince === undefined ? 0 : Date.now() - shownSince;
  shownSince = undefined;
  return time;
}

/** The first thing that is drawn, so that it needs next to nothing. */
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
