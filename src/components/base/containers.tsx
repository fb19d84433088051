import type { ComponentProps, ReactNode, Ref } from 'react';
import { Animated, FlatList, type FlatListProps, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { screenWidth } from '@/theme/scaling';

const scrollDefaults = {
  // Otherwise the first tap only closes the keyboard, also in a modal that is declared inside the scroll view.
  keyboardShouldPersistTaps: 'handled',
  showsHorizontalScrollIndicator: false,
} as const;

/** Fills the free space of its parent, and is as high as its content in a parent without a height. */
export const CustomScrollView = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView {...scrollDefaults} {...props} />
);

/** For an `onScroll` that is an `Animated.event`. */
export const AnimatedScrollView = (props: ComponentProps<typeof Animated.ScrollView>) => (
  // eslint-disable-next-line no-restricted-syntax -- this is the wrapper
  <Animated.ScrollView {...scrollDefaults} scrollEventThrottle={16} {...props} />
);

export const CustomFlatList = <Item,>(props: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }) => (
  <FlatList {...scrollDefaults} {...props} />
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
  screen: { flex: 1, width: screenWidth, zIndex: 0, alignItems: 'center' },
});
