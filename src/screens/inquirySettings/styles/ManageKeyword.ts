import { StyleSheet } from 'react-native';

import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const ManageKeywordstyles = StyleSheet.create({
  searchArea: { gap: heightPixels(12), padding: commonLayouts.sideMargin },
  searchBox: { justifyContent: 'center' },
  searchInput: { minHeight: heightPixels(48), paddingLeft: widthPixels(42) },
  searchIcon: {
    position: 'absolute',
    left: widthPixels(12),
    width: widthPixels(20),
    height: widthPixels(20),
    pointerEvents: 'none',
  },
  heading: { marginHorizontal: commonLayouts.sideMargin, marginBottom: heightPixels(4) },
  list: { paddingBottom: heightPixels(16) },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  popupButton: { fontSize: scaledFont(14) },
});
