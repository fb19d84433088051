import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { WebPage } from '@/platform/WebPage';
import { openAppLink } from '@/utils/handOff';

interface WebPageViewProps {
  url?: string;
  spinnerColor: string;
  /** Covers the page while it loads. */
  loadingBackground?: string;
}

/** A web page with a spinner until it has loaded. */
export function WebPageView({ url, spinnerColor, loadingBackground }: WebPageViewProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <View style={styles.page}>
      <WebPage url={url} onLoad={() => setIsLoaded(true)} onAppLink={openAppLink} />
      {!!url && !isLoaded && (
        <View role="progressbar" aria-label="Loading" style={[styles.loading, { backgroundColor: loadingBackground }]}>
          <ActivityIndicator size="large" color={spinnerColor} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
