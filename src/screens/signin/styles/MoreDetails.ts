import { StyleSheet } from 'react-native';

import { heightPixels } from '@/theme/scaling';

export const MoreDetailsstaticNumbers = { longestName: 50 };

export const MoreDetailsstyles = StyleSheet.create({
  fields: { gap: heightPixels(12) },
  button: { borderRadius: 8 },
});
