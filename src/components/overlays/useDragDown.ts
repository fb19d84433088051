import { PanResponder } from 'react-native';

interface DragListeners {
  onMove: (distance: number) => void;
  /** The speed is in points per millisecond. An interrupted drag ends with distance 0. */
  onEnd: (distance: number, speed: number) => void;
}

/** Props for a view in a modal that follows a finger downwards. */
export function useDragDown({ onMove, onEnd }: DragListeners) {
  return PanResponder.create({
    // Modal claims every touch that nothing else wants, and the views inside it are then never asked again.
    onStartShouldSetPanResponder: () => true,
    // Takes over a drag that began on a button.
    onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 10 && dy > 2 * Math.abs(dx),
    onShouldBlockNativeResponder: () => false,
    onPanResponderMove: (_, { dy }) => onMove(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => onEnd(Math.max(0, dy), vy),
    onPanResponderTerminate: () => onEnd(0, 0),
  }).panHandlers;
}
