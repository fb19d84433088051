import { StyleSheet } from 'react-native';

import { heightPixels, scaledFont } from '../theme/scaling';

export const CityListstyles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    width: '100%',
    paddingHorizontal: heightPixels(10),
    paddingVertical: heightPixels(7),
  },
  text: { flex: 1, fontSize: scaledFont(18) },
});
