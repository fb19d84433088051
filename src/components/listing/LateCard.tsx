import { type ReactNode, useDeferredValue, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { heightPixels, widthPixels } from '../../theme/scaling';
import { cardShape } from './cardShapes';

/** Rows whose cards have been drawn: on the way back they need their full height at once, or the list would jump. */
const drawn = new WeakSet<object>();

interface LateCardProps {
  row: object;
  /** The first page comes at once. */
  isFirst: boolean;
  children: ReactNode;
}

/** A wide card in a long list, drawn bit by bit behind an empty frame, so that the list keeps up with the finger. */
export function LateCard({ row, isFirst, children }: LateCardProps) {
  const isDue = useDeferredValue(true, isFirst || drawn.has(row));
  useEffect(() => {
    if (isDue) drawn.add(row);
  }, [isDue, row]);
  return isDue ? children : <View style={styles.frame} />;
}

const styles = StyleSheet.create({
  frame: {
    ...cardShape,
    alignSelf: 'center',
    width: widthPixels(328),
    height: heightPixels(420),
    marginVertical: heightPixels(8),
  },
});
