import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { toggleValue } from '@/utils/records';
import { CustomText } from '../base/CustomText';
import { CustomSwitch } from './CustomSwitch';

interface ToggleProps {
  title: string;
  subTitle?: string;
  isEnabled: boolean;
  /** A state setter; it is called with an updater function. */
  setIsEnabled: (update: (value: boolean) => boolean) => void;
}

export const Toggle = ({ title, subTitle, isEnabled, setIsEnabled }: ToggleProps) => (
  <View style={styles.toggleMainContainer}>
    <View style={styles.toggleContainer}>
      <CustomText style={styles.toggleItemText}>{title}</CustomText>
      <CustomSwitch label={title} value={isEnabled} onValueChange={() => setIsEnabled(toggleValue)} />
    </View>
    {!!subTitle && <CustomText style={styles.toggleTitleFirstText}>{subTitle}</CustomText>}
  </View>
);

const styles = StyleSheet.create({
  toggleMainContainer: {
    width: widthPixels(328),
    alignSelf: 'center',
    marginTop: heightPixels(7),
    paddingVertical: heightPixels(13),
    borderWidth: 1,
    borderColor: colors.borderGrey,
    borderRadius: widthPixels(8),
    backgroundColor: colors.white,
  },
  toggleContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: widthPixels(12),
  },
  toggleItemText: {
    width: widthPixels(250),
    fontFamily: fonts.SemiBold,
    fontSize: scaledFont(12),
    color: colors.darkBlue,
  },
  toggleTitleFirstText: {
    paddingHorizontal: widthPixels(12),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(12),
    color: colors.textBlackLight,
  },
});

export { styles as Togglestyles };
