import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

export const notificationStyles = StyleSheet.create({
  container: { flex: 1 },
  tabs: { marginTop: heightPixels(12), marginBottom: heightPixels(6) },
  row: {
    flexDirection: 'row',
    gap: widthPixels(12),
    paddingHorizontal: commonLayouts.sideMargin,
    paddingVertical: heightPixels(12),
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: widthPixels(40),
    height: widthPixels(40),
    borderRadius: 8,
    backgroundColor: tones.notificationTile,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: heightPixels(2) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(4),
    marginTop: heightPixels(6),
    paddingHorizontal: widthPixels(12),
    paddingVertical: heightPixels(4),
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.blue,
  },
});
