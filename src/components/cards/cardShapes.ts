import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const cardShape = {
  borderWidth: 1,
  borderRadius: 8,
  borderColor: colors.borderGrey,
  backgroundColor: colors.white,
  boxShadow: `0 2px 8px ${colors.darkBlue}14`,
  overflow: 'hidden',
} as const;

/** The older wide card's frame, also used by the loading placeholder. */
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

/** A round button on top of an image. */
export const discShape = {
  width: widthPixels(20),
  height: widthPixels(20),
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: widthPixels(10),
  backgroundColor: colors.white,
} as const;

/** For lists of cards: Android would detach a row that the keyboard pushes out of sight, and its open inquiry sheet. */
export const cardList = { removeClippedSubviews: false };

/** FlatList tuning for wide cards: two screens ahead, filled in few commits, since each one costs a layout and a paint. */
export const wideCardList = { ...cardList, windowSize: 5, maxToRenderPerBatch: 4, updateCellsBatchingPeriod: 170 };
