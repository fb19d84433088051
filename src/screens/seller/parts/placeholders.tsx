import { StyleSheet, View } from 'react-native';

import { CardShimmer } from '@/components/cards/CardShimmer';
import { Shimmer } from '@/components/placeholders/Shimmer';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { Sellerdtailstyles as page } from '../styles';

const Bars = ({ widths }: { widths: number[] }) => (
  <View style={styles.bars}>
    {widths.map((width, index) => (
      <Shimmer key={index} style={{ width: `${width}%` }} />
    ))}
  </View>
);

const TwoFacts = () => (
  <View style={page.columns}>
    {[1, 2].map(column => (
      <View key={column} style={page.column}>
        <Bars widths={[50, 80]} />
      </View>
    ))}
  </View>
);

export const HeaderPlaceholder = () => (
  <View role="progressbar" aria-label="Loading" style={page.section}>
    <Shimmer style={[page.company, styles.heading]} />
    <View style={page.badges}>
      {[1, 2, 3].map(slot => (
        <View key={slot} style={page.badgeSlot}>
          <Shimmer style={page.badge} />
        </View>
      ))}
    </View>
    <TwoFacts />
    <Bars widths={[30, 100, 80, 25]} />
  </View>
);

export const AboutUsPlaceholder = () => (
  <View style={page.section}>
    <Shimmer style={styles.heading} />
    <View style={page.pills}>
      {[1, 2, 3, 4, 5].map(pill => (
        <Shimmer key={pill} style={styles.pill} />
      ))}
    </View>
    <Shimmer style={styles.heading} />
    <TwoFacts />
    <TwoFacts />
    <Bars widths={[45, 100, 100, 100, 100]} />
  </View>
);

export const ProductsPlaceholder = () => (
  <View role="progressbar" aria-label="Loading" style={page.productPlaceholders}>
    {[1, 2, 3].map(card => (
      <CardShimmer key={card} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bars: { gap: heightPixels(6) },
  heading: { height: heightPixels(22) },
  pill: { width: widthPixels(58), height: heightPixels(24), borderRadius: 10 },
});
