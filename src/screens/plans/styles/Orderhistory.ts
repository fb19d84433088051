import { StyleSheet } from 'react-native';

import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const Orderhistorystyles = StyleSheet.create({
  order: { gap: heightPixels(6), padding: commonLayouts.sideMargin },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  ids: { flexDirection: 'row', alignItems: 'flex-end', gap: widthPixels(14) },
  end: { marginLeft: 'auto' },
  date: { flex: 1, textAlign: 'right' },
  invoiceLink: { alignSelf: 'flex-start', marginTop: heightPixels(4) },
  placeholder: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    paddingVertical: commonLayouts.sideMargin,
  },
  placeholderSquare: { width: widthPixels(60), height: widthPixels(60) },
  placeholderBars: { gap: heightPixels(12) },
});

export const Invoicescreenstyles = StyleSheet.create({
  invoice: { flex: 1, paddingHorizontal: widthPixels(4) },
});
