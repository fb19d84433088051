import { Platform, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';

const isBrowser = Platform.OS === 'web';

/** For horizontal swipes: the browser still scrolls vertically, but selects no text. */
export const webSwipe = isBrowser && ({ touchAction: 'pan-y', userSelect: 'none' } as ViewStyle);

/** For vertical drags: the browser neither scrolls the page nor selects text. */
export const webDrag = isBrowser && ({ touchAction: 'none', userSelect: 'none' } as ViewStyle);

/** Colours the browser's focus ring, which is black by default. */
export const webFocus = isBrowser && { outlineColor: colors.containsBlue };
/** Hides the focus ring on borderless elements, where it would sit too tight. */
export const noWebFocus = isBrowser && ({ outlineStyle: 'none' } as object);

/** Makes a browser's textarea grow with its content. */
export const webGrowing = isBrowser && ({ fieldSizing: 'content' } as object);
