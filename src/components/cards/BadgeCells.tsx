import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { heightPixels, widthPixels } from '@/theme/scaling';
import { Picture, type PictureSource } from '../base/Picture';

interface BadgeCellsProps {
  /** A badge is drawn where its flag is set. */
  badges: [flag: unknown, picture: PictureSource][];
  style?: StyleProp<ViewStyle>;
}

/** What the marketplace vouches for, three in a row, as the pages of a product and its seller show it. */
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
