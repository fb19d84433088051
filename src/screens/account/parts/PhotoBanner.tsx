import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenWidth, widthPixels } from '@/theme/scaling';

/** The top of a profile form: the photo and a caption on a gradient with a curved lower edge. */
export const PhotoBanner = ({ photo, children }: { photo: ReactNode; children: ReactNode }) => (
  <View style={styles.banner}>
    <View style={styles.circle}>
      <LinearGradient
        colors={[colors.white, colors.lightgrey]}
        start={{ x: 0.5, y: 0 }}
        end={{ x: 0.5, y: 1 }}
        style={styles.gradient}
      />
    </View>
    <View>{photo}</View>
    <View style={styles.caption}>{children}</View>
  </View>
);

const height = heightPixels(160);
/** The curve is the bottom of a circle much wider than the screen. */
const diameter = 4 * screenWidth;

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(16),
    height,
    paddingHorizontal: commonLayouts.sideMargin,
    paddingBottom: heightPixels(16),
    overflow: 'hidden',
  },
  circle: {
    position: 'absolute',
    bottom: 0,
    left: (screenWidth - diameter) / 2,
    width: diameter,
    height: diameter,
    justifyContent: 'flex-end',
    borderRadius: diameter / 2,
    overflow: 'hidden',
  },
  gradient: { height },
  caption: { flex: 1 },
});
