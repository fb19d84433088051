import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { Picture, type PictureSource } from '../base/Picture';
import type { BadgeFlag, ProductCardRecord } from './records';

const badges: [flag: BadgeFlag, picture: PictureSource, width: number][] = [
  ['isTrustedSeller', images.SellerTusted, 50],
  ['isPremiumSeller', images.PremiumSellerImage, 52],
  ['isSuperSeller', images.superSellerImage, 58],
  ['isSuperPremiumSeller', images.superPremiumImage, 64],
  ['isSuperPravellaSeller', images.SuperPravellaImage, 73],
];

interface SellerBadgesProps {
  seller: Pick<ProductCardRecord, BadgeFlag>;
  style?: StyleProp<ViewStyle>;
}

export function SellerBadges({ seller, style }: SellerBadgesProps) {
  const earned = badges.filter(([flag]) => seller[flag]);
  return (
    earned.length > 0 && (
      <View style={[styles.row, styles.badges, style]}>
        {earned.map(([flag, picture, width], index) => (
          <View key={flag} style={styles.row}>
            <Picture source={picture} style={{ width: widthPixels(width), height: heightPixels(18) }} />
            {index < earned.length - 1 && <View style={styles.divider} />}
          </View>
        ))}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  badges: { flexShrink: 1, flexWrap: 'wrap', rowGap: heightPixels(4) },
  divider: {
    width: 1,
    height: heightPixels(18),
    marginHorizontal: widthPixels(4),
    backgroundColor: colors.borderGrey,
  },
});
