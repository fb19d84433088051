import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

/** @public */
export { EnquireListBySellerstaticNumber as BuyLeadstaticNumber } from './EnquireListBySeller';

/**
 * An older layout of the lead list.
 * @public
 */
export const BuyLeadstyles = StyleSheet.create({
  statusChip: { borderWidth: 1, borderColor: colors.OvGrey, backgroundColor: colors.searchBackGround },
  selectedStatusChip: { borderColor: colors.tagOrange, backgroundColor: colors.lightPink },
  card: { width: widthPixels(328), minHeight: heightPixels(172), borderRadius: 18 },
});
