import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

/** @public */
export const HomeBuyerAddProductstaticNumbers = { numberLine: 3 } as const;

export const HomeBuyerAddProductstyles = StyleSheet.create({
  profile: {
    height: heightPixels(70),
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors.backgraundColorGrey,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 12 },
  counters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    width: (102 + 2 * 5.5) * HomeBuyerAddProductstaticNumbers.numberLine,
  },
  counter: {
    width: 102,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 5.5,
    marginVertical: 6,
    borderRadius: 5,
    backgroundColor: colors.white,
    boxShadow: `0 1px 5px ${colors.black}33`,
  },
  count: { fontSize: 22 },
  panel: {
    alignSelf: 'center',
    width: 328,
    height: 136,
    marginVertical: 34,
    borderRadius: 8,
    backgroundColor: tones.addProductPanel,
  },
  heading: { position: 'absolute', top: 20, left: 80, fontSize: 14, letterSpacing: 0.44 },
  label: {
    width: 97,
    height: 29.63,
    margin: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  labelText: { fontSize: 8.4 },
});
