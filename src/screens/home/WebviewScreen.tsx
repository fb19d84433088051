import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Header } from '@/components/headers/Header';
import type { ScreenProps } from '@/navigation';
import { WebPage } from '@/platform/WebPage';
import { colors } from '@/theme/colors';
import { tones } from '@/theme/tones';
import { webAddress } from '@/utils/webAddress';

/** A web page under the app's own header. */
export function WebviewScreen({ route, navigation }: ScreenProps<'WebviewScreen'>) {
  const { url, headerName } = route.params ?? {};
  const [isLoading, setIsLoading] = useState(true);

  return (
    <View style={styles.page}>
      <Header title={headerName} onBackPress={() => navigation.goBack()} />
      <View style={styles.page}>
        <WebPage url={webAddress(url)} onLoad={() => setIsLoading(false)} />
        {isLoading && (
          <View role="progressbar" aria-label="Loading" style={styles.loading}>
            <ActivityIndicator size="large" color={tones.pageSpinner} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  loading: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
