import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';

export const ViewAllstaticNumber = { numColumns: 2 } as const;

export const ViewAllstyles = StyleSheet.create({
  mainContainerStyle: { flex: 1, backgroundColor: colors.white },
  flatListColumnWrapStyle: { justifyContent: 'space-between', paddingHorizontal: 8 },
});
