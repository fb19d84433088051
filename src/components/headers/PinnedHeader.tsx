import type { ReactNode } from 'react';
import { Animated, Platform, type ScrollViewProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels } from '@/theme/scaling';

export const HEADER_HEIGHT = heightPixels(112);
export const STICKY_HEIGHT = heightPixels(56);
const upperRowHeight = HEADER_HEIGHT - STICKY_HEIGHT;

/** The `onScroll` of an `AnimatedScrollView` that holds a `PinnedHeader`. */
export function trackScroll(animValue: Animated.Value): ScrollViewProps['onScroll'] {
  if (Platform.OS !== 'web') {
    return Animated.event([{ nativeEvent: { contentOffset: { y: animValue } } }], { useNativeDriver: true });
  }
  // In a browser each update re-renders the background, which no longer changes once the header is pinned.
  let previous: number | undefined;
  return ({ nativeEvent }) => {
    const offset = Math.min(nativeEvent.contentOffset.y, HEADER_HEIGHT);
    if (offset !== previous) animValue.setValue(offset);
    previous = offset;
  };
}

interface PinnedHeaderProps {
  /** The scroll offset of the content that the header is the first child of. */
  animValue: Animated.Value;
  /** How much of the header scrolls out of view before it is pinned; at most the default. */
  collapseBy?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Scrolls with the content for `collapseBy`, then stays at the top and fades to white. */
export function PinnedHeader(props: PinnedHeaderProps) {
  const { animValue, collapseBy = upperRowHeight, style, children } = props;
  const pinnedRange = [collapseBy, collapseBy + STICKY_HEIGHT];
  const translateY = animValue.interpolate({ inputRange: [0, ...pinnedRange], outputRange: [0, 0, STICKY_HEIGHT] });
  const opacity = animValue.interpolate({ inputRange: pinnedRange, outputRange: [0, 1], extrapolate: 'clamp' });

  // In a browser a scripted transform lags behind the scroll position; sticky positioning doesn't.
  const pinning =
    Platform.OS === 'web'
      ? ({ position: 'sticky', top: -collapseBy } as unknown as ViewStyle)
      : { transform: [{ translateY }] };

  return (
    <Animated.View style={[styles.header, pinning, style]}>
      <Animated.View style={[styles.background, { opacity }]} />
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 10, width: '100%' },
  background: {
    position: 'absolute',
    inset: 0,
    backgroundColor: colors.white,
    boxShadow: `0 2px 8px ${colors.black}1a`,
  },
});
