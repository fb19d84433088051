import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { widthPixels } from '@/theme/scaling';

/** @public Up to four images in a two-by-two grid. No message carries images yet. */
export const PhotoFrame = ({ images = [] }: { images?: string[] }) =>
  images.length > 0 && (
    <View style={styles.grid}>
      {images.slice(0, 4).map((uri, index) => (
        <Picture key={index} source={{ uri }} size={side} contentFit="cover" />
      ))}
    </View>
  );

const side = Math.floor(widthPixels(120));
const gap = 4;

const styles = StyleSheet.create({
  grid: { width: 2 * side + gap, flexDirection: 'row', flexWrap: 'wrap', gap },
});
