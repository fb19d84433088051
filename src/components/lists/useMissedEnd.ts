import { useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';

/** Roughly the footer's height: within it, the list looks ended. */
const endZone = 60;

/**
 * FlatList fires onEndReached only if its render window already includes the last row when the scroll event arrives.
 * After one jump to the end it doesn't yet, and no further event follows. This covers that case: it calls `onEnd` once
 * the list is scrolled to its end and the last row is mounted, in either order.
 */
export function useMissedEnd(rowCount: number, onEnd: () => void) {
  const isAtEnd = useRef(false);
  const hasLastRow = useRef(false);

  useEffect(
    () => () => {
      isAtEnd.current = false;
    },
    [rowCount],
  );

  const onScroll = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    const wasAtEnd = isAtEnd.current;
    isAtEnd.current = contentOffset.y + layoutMeasurement.height >= contentSize.height - endZone;
    if (isAtEnd.current && !wasAtEnd && hasLastRow.current) onEnd();
  };

  const onLastRow = (isMounted: boolean) => {
    hasLastRow.current = isMounted;
    if (isMounted && isAtEnd.current) onEnd();
  };

  return { onScroll, onLastRow };
}

/** Rendered beside the last row. */
export function MountProbe({ onChange }: { onChange: (isMounted: boolean) => void }) {
  const report = useEffectEvent(onChange);
  useEffect(() => {
    report(true);
    return () => report(false);
  }, []);
  return null;
}
