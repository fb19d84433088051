import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const sellerDetailStaticNumber = {
  /** Half the logo, which sits on the lower edge of the artwork. */
  negativeWidth: widthPixels(63.5),
  iconSize: widthPixels(16),
  arrowSize: widthPixels(16),
  callSize: widthPixels(20),
};

const { sideMargin } = commonLayouts;

export const Sellerdtailstyles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: heightPixels(16) },
  section: { gap: heightPixels(14), marginTop: heightPixels(20), paddingHorizontal: sideMargin },
  columns: { flexDirection: 'row', gap: widthPixels(12) },
  column: { flex: 1, gap: heightPixels(4) },
  inline: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(6) },
  value: { flexShrink: 1 },

  artwork: { alignItems: 'center', overflow: 'hidden' },
  company: { alignSelf: 'center', width: widthPixels(252), textAlign: 'center' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: heightPixels(8) },
  badgeSlot: { width: '33.33%', alignItems: 'center' },
  badge: { width: widthPixels(74), height: heightPixels(24) },

  tabs: { height: 'auto', gap: widthPixels(20), marginTop: heightPixels(20), marginHorizontal: sideMargin },
  tab: { height: heightPixels(37), marginVertical: 0, borderWidth: 1, borderColor: colors.borderGrey },
  productsHeading: { marginTop: heightPixels(34), marginBottom: heightPixels(4), marginHorizontal: sideMargin },
  productPlaceholders: { marginTop: heightPixels(34) },

  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: widthPixels(6) },
  pill: { fontSize: scaledFont(12), lineHeight: scaledFont(24), backgroundColor: colors.searchBackGround },
  paragraph: { lineHeight: scaledFont(18) },

  actionBar: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: widthPixels(10),
    paddingTop: heightPixels(15),
    paddingBottom: heightPixels(5),
    borderTopWidth: 1,
    borderColor: colors.borderGrey,
    backgroundColor: colors.white,
  },
  action: { width: widthPixels(156), height: heightPixels(50) },
  actionText: { letterSpacing: 0 },
});
