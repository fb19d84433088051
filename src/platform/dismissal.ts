import { Platform } from 'react-native';

export type Animation = 'none' | 'fade' | 'slide';

const dismissalTime = { none: 100, fade: 400, slide: 600 };

/** iOS dismisses a modal asynchronously, even without animation, and sends no event once it is unmounted. */
export function afterDismissal(animationType: Animation, callback: () => void) {
  if (Platform.OS === 'ios') setTimeout(callback, dismissalTime[animationType]);
  else callback();
}

/**
 * iOS resolves a pick while the picker is still sliding out. A modal that closes in the meantime isn't dismissed and
 * blocks every touch.
 */
export const pickerDismissal = () => new Promise<void>(resolve => afterDismissal('slide', resolve));
