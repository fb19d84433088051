import { StyleSheet, View } from 'react-native';

import { RowPlaceholders } from '@/components/placeholders/RowPlaceholders';
import { Shimmer } from '@/components/placeholders/Shimmer';
import { heightPixels, widthPixels } from '@/theme/scaling';

export const MyProductShimmer = () => <RowPlaceholders count={10} Row={Row} />;

const Row = () => (
  <View style={styles.row}>
    <Shimmer style={styles.picture} />
    <View style={styles.bars}>
      <Shimmer style={styles.long} />
      <Shimmer style={styles.short} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    height: heightPixels(70),
  },
  picture: { width: heightPixels(50), height: heightPixels(50) },
  bars: { flex: 1, gap: heightPixels(10) },
  long: { width: '100%' },
  short: { width: '60%' },
});
