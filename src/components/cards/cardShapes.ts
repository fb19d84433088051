import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

/** The frame of the cards. */
export const cardShape = {
  borderWidth: 1,
  borderRadius: 8,
  borderColor: colors.borderGrey,
  backgroundColor: colors.white,
  boxShadow: `0 2px 8px ${colors.darkBlue}14`,
  overflow: 'hidden',
} as const;

/** The older wide card, in whose place all wide cards load. */
export const olderCardShape = {
  alignSelf: 'center',
  width: widthPixels(326),
  height: heightPixels(285),
  marginBottom: commonLayouts.sideMargin,
  borderRadius: 5,
  backgroundColor: colors.white,
  boxShadow: `0 2px 8px ${colors.darkBlue}1f`,
  overflow: 'hidden',
} as const;

/** A button over a picture. */
export const discShape = {
  width: widthPixels(20),
  height: widthPixels(20),
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: widthPixels(10),
  backgroundColor: colors.white,
} as const;

/** For lists of wide cards: one card at a time, two screens ahead, so that they keep up with the finger. */
export const wideCardList = { maxToRenderPerBatch: 1, windowSize: 5 };
