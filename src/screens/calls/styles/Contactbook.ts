import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const Contactbooktyles = StyleSheet.create({
  list: { paddingBottom: heightPixels(100) },
  row: {
    flexDirection: 'row',
    gap: widthPixels(12),
    paddingHorizontal: commonLayouts.sideMargin,
    paddingVertical: heightPixels(12),
  },
  texts: { flex: 1 },
  detail: { marginTop: heightPixels(3) },
  callIcon: { alignSelf: 'center' },
});

/**
 * An older layout of the call log.
 * @public
 */
export const Calllogstyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.white },
  dateText: { letterSpacing: 1, color: colors.tagOrange },
});
