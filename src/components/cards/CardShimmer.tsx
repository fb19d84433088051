import { StyleSheet, View } from 'react-native';

import { heightPixels, widthPixels } from '@/theme/scaling';
import { Shimmer } from '../placeholders/Shimmer';
import { olderCardShape } from './cardShapes';

/** Loading placeholder for a card. */
export const CardShimmer = () => (
  <View style={styles.card}>
    <Shimmer style={styles.picture} />
    <View style={styles.texts}>
      <Shimmer style={styles.line} />
      <Shimmer style={styles.line} />
      <Shimmer style={styles.shortLine} />
      <View style={styles.row}>
        <View style={styles.prices}>
          <Shimmer style={styles.price} />
          <Shimmer style={styles.price} />
        </View>
        <Shimmer style={styles.button} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: olderCardShape,
  picture: { width: '100%', height: heightPixels(142), borderRadius: 0 },
  texts: { height: heightPixels(134), gap: heightPixels(10), paddingTop: heightPixels(14), alignItems: 'center' },
  line: { width: widthPixels(300), height: heightPixels(12) },
  shortLine: {
    alignSelf: 'flex-start',
    marginLeft: widthPixels(13),
    width: widthPixels(100),
    height: heightPixels(12),
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    width: widthPixels(300),
    marginTop: heightPixels(6),
  },
  prices: { width: widthPixels(156), gap: heightPixels(6) },
  price: { width: widthPixels(110), height: heightPixels(11) },
  button: { width: widthPixels(100), height: heightPixels(30) },
});
