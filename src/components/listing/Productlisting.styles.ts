import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { cardShape } from '../cards/cardShapes';

export const ProductstaticNumber = {
  tabsWidth: widthPixels(142),
  tabsHeight: heightPixels(32),
  chipHeight: heightPixels(30),
  chipGap: widthPixels(10),
  crossSize: widthPixels(8),
  supplierWidth: widthPixels(328),
  supplierHeight: heightPixels(175),
  supplierPictureWidth: widthPixels(68),
  supplierPictureHeight: heightPixels(71),
  supplierButtonWidth: widthPixels(183),
  supplierButtonHeight: heightPixels(38),
};
const numbers = ProductstaticNumber;

/** Styles shared by all product listings. */
export const Productlistingstyles = StyleSheet.create({
  tabs: { width: numbers.tabsWidth, height: numbers.tabsHeight, flexDirection: 'row', justifyContent: 'space-between' },
  tab: { justifyContent: 'center', borderBottomWidth: 2, borderColor: colors.transparent },
  selectedTab: { borderColor: colors.tagOrange },

  chips: { flexGrow: 0, marginTop: heightPixels(16), marginBottom: heightPixels(8) },
  chipRow: { gap: numbers.chipGap, paddingHorizontal: commonLayouts.sideMargin },
  chip: {
    height: numbers.chipHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(8),
    paddingHorizontal: widthPixels(12),
    borderWidth: 1,
    borderRadius: numbers.chipHeight / 2,
    borderColor: colors.OvGrey,
    backgroundColor: colors.white,
  },

  supplier: {
    ...cardShape,
    alignSelf: 'center',
    width: numbers.supplierWidth,
    height: numbers.supplierHeight,
    justifyContent: 'space-between',
    marginVertical: heightPixels(8),
    padding: widthPixels(12),
  },
  supplierTop: { flexDirection: 'row', gap: widthPixels(12) },
  supplierPicture: { width: numbers.supplierPictureWidth, height: numbers.supplierPictureHeight, borderRadius: 6 },
  supplierTexts: { flex: 1, gap: heightPixels(2) },
  supplierName: { lineHeight: scaledFont(20) },
  supplierPlace: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(6) },
  supplierButton: {
    alignSelf: 'center',
    width: numbers.supplierButtonWidth,
    height: numbers.supplierButtonHeight,
  },
  supplierButtonText: { fontFamily: fonts.Medium, fontSize: scaledFont(13), letterSpacing: 0 },
});
