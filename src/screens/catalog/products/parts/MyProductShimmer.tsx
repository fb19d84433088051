import { StyleSheet, View } from 'react-native';

import { Shimmer } from '@/components/placeholders/Shimmer';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const MyProductShimmer = () => (
  <View role="progressbar" aria-label="Loading">
    {Array.from({ length: 10 }, (_, index) => (
      <View key={index} style={styles.row}>
        <Shimmer style={styles.picture} />
        <View style={styles.bars}>
          <Shimmer style={styles.long} />
          <Shimmer style={styles.short} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    height: heightPixels(70),
    paddingHorizontal: commonLayouts.sideMargin,
  },
  picture: { width: heightPixels(50), height: heightPixels(50) },
  bars: { flex: 1, gap: heightPixels(10) },
  long: { width: '100%' },
  short: { width: '60%' },
});
