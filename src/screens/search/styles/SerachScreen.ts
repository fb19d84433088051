import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

/** Right margin of the search box and its suggestions, which are equally wide. */
const boxMargin = widthPixels(12);

export const SerachScreenstyles = StyleSheet.create({
  head: {
    height: heightPixels(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(2),
    marginTop: heightPixels(10),
    paddingLeft: widthPixels(6),
    paddingRight: boxMargin,
  },
  box: {
    flex: 1,
    height: heightPixels(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(8),
    paddingHorizontal: widthPixels(10),
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.OvGrey,
  },
  field: { flex: 1 },
  input: {
    minHeight: heightPixels(46),
    paddingHorizontal: 0,
    fontFamily: fonts.Regular,
    fontSize: scaledFont(13),
    color: colors.textBlack,
  },

  suggestions: {
    alignSelf: 'flex-end',
    marginRight: boxMargin,
    flexGrow: 0,
    width: widthPixels(310),
    maxHeight: heightPixels(700),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrey,
  },
  suggestion: {
    minHeight: heightPixels(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(10),
    paddingHorizontal: widthPixels(12),
  },
  suggestionText: { flex: 1 },

  recent: { gap: heightPixels(12), padding: commonLayouts.sideMargin },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: widthPixels(10) },
  chip: {
    maxWidth: '100%',
    height: heightPixels(32),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(5),
    paddingHorizontal: widthPixels(10),
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderGrey,
    backgroundColor: colors.searchBackGround,
  },
  chipText: { flexShrink: 1 },

  voiceCard: {
    width: widthPixels(328),
    alignItems: 'center',
    padding: widthPixels(20),
    borderRadius: widthPixels(10),
    backgroundColor: colors.white,
  },
  voiceCross: { alignSelf: 'flex-end' },
  voiceTitle: { marginVertical: heightPixels(18) },
});
