import { Platform, type ViewStyle } from 'react-native';

/** For what a finger pulls: `touchAction` names the ways that a browser may still scroll, and no text gets selected. */
export const browserTouch = (touchAction: 'pan-x' | 'pan-y' | 'none') =>
  Platform.OS === 'web' && ({ touchAction, userSelect: 'none' } as ViewStyle);
