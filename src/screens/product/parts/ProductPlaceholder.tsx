import { StyleSheet, View } from 'react-native';

import { Shimmer } from '@/components/placeholders/Shimmer';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { productDetailsStaticNumber as numbers, ProductDetailstyles as page } from '../styles';

/** Loading skeleton with the page's layout. */
export const ProductPlaceholder = () => (
  <View aria-label="Loading" style={[page.content, styles.page]}>
    <Shimmer style={[page.picture, styles.picture]} />
    <View style={page.section}>
      <View style={page.nameRow}>
        <Shimmer style={styles.name} />
        <Shimmer style={styles.square} />
        <Shimmer style={styles.square} />
      </View>
      <Shimmer style={styles.company} />
      <Shimmer style={styles.city} />
      <View style={styles.badges}>
        {[1, 2, 3].map(badge => (
          <Shimmer key={badge} style={styles.badge} />
        ))}
      </View>
      <Shimmer style={styles.price} />
      <Shimmer style={styles.moq} />
      {[1, 2].map(block => (
        <View key={block} style={styles.block}>
          <Shimmer style={styles.heading} />
          {[1, 2, 3, 4].map(bar => (
            <Shimmer key={bar} style={styles.bar} />
          ))}
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  picture: { width: 'auto' },
  name: { flex: 1, height: heightPixels(20), marginVertical: heightPixels(8) },
  square: { width: numbers.roundButton, height: numbers.roundButton, borderRadius: 8 },
  company: { width: widthPixels(190), height: heightPixels(16) },
  city: { width: widthPixels(70), height: heightPixels(15) },
  badges: { flexDirection: 'row', gap: widthPixels(24), marginVertical: heightPixels(16) },
  badge: { width: widthPixels(74), height: heightPixels(24) },
  price: { width: widthPixels(140), height: heightPixels(24) },
  moq: { width: widthPixels(220), height: heightPixels(14) },
  block: { gap: heightPixels(10), marginTop: heightPixels(16) },
  heading: { width: widthPixels(160), height: heightPixels(18) },
  bar: { width: '100%', height: heightPixels(12) },
});
