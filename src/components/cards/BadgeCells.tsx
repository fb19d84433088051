import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { heightPixels, widthPixels } from '@/theme/scaling';
import { Picture, type PictureSource } from '../base/Picture';

interface BadgeCellsProps {
  /** Each badge is rendered if its flag is truthy. */
  badges: [flag: unknown, picture: PictureSource][];
  style?: StyleProp<ViewStyle>;
}

/** Seller badges in rows of three. */
export const BadgeCells = ({ badges, style }: BadgeCellsProps) => (
  <View style={[styles.row, style]}>
    {badges.map(([flag, picture], index) =>
      flag ? (
        <View key={index} style={styles.cell}>
          <Picture source={picture} contentPosition="left" style={styles.picture} />
        </View>
      ) : null,
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: heightPixels(8) },
  cell: { width: '30%' },
  picture: { width: widthPixels(74), height: heightPixels(24) },
});
