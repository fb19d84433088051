import { StyleSheet } from 'react-native';

import { heightPixels, widthPixels } from '@/theme/scaling';

export const InquiriesSettingsstaticNumbers = { activeOpacityOne: 1 };

export const InquiriesSettingsstyles = StyleSheet.create({
  banners: { alignItems: 'center', gap: heightPixels(16), paddingVertical: heightPixels(16) },
  banner: { width: widthPixels(328), height: heightPixels(124) },
});
