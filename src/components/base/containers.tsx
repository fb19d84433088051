import type { ReactNode } from 'react';
import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { screenWidth } from '@/theme/scaling';

/** Always fills its parent. */
export const CustomScrollView = (props: ScrollViewProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} style={styles.fill} />
);

export const CustomFlatList = <Item,>(props: FlatListProps<Item>) => (
  <FlatList keyboardShouldPersistTaps="handled" {...props} />
);

export const GradientScreenView = ({ children }: { children?: ReactNode }) => (
  <LinearGradient
    colors={[colors.white, colors.backgraundColorGrey]}
    start={{ x: 0.5, y: 0 }}
    end={{ x: 0.5, y: 1 }}
    style={styles.screen}
  >
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  screen: { flex: 1, width: screenWidth, zIndex: 0, alignItems: 'center' },
});
