import { Platform, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';

const isBrowser = Platform.OS === 'web';

/** For what a finger pulls sideways: a browser may still scroll up and down, and no text gets selected. */
export const webSwipe = isBrowser && ({ touchAction: 'pan-y', userSelect: 'none' } as ViewStyle);

/** For what is dragged vertically: the browser neither scrolls the page nor selects text. */
export const webDrag = isBrowser && ({ touchAction: 'none', userSelect: 'none' } as ViewStyle);

/** A browser rings what the keyboard has reached, by itself in black. */
export const webFocus = isBrowser && { outlineColor: colors.containsBlue };
/** For what has no edge of its own: the ring would be too tight round it. */
export const noWebFocus = isBrowser && ({ outlineStyle: 'none' } as object);

/** A browser's text area doesn't grow with its content by itself. */
export const webGrowing = isBrowser && ({ fieldSizing: 'content' } as object);
