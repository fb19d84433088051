import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

interface PermissionModalPopupProps {
  title: string;
  desc: string;
  onDonePress: () => void;
}

export const PermissionModalPopup = ({ title, desc, onDonePress }: PermissionModalPopupProps) => (
  <View role="alertdialog" aria-label={title} style={styles.card}>
    <CustomText role="heading" style={styles.title}>
      {title}
    </CustomText>
    <CustomText style={styles.desc}>{desc}</CustomText>
    <Touch style={styles.button} onPress={onDonePress}>
      <CustomText style={styles.buttonText}>OK</CustomText>
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    width: widthPixels(328),
    paddingTop: heightPixels(24),
    paddingBottom: heightPixels(8),
    paddingHorizontal: widthPixels(20),
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  title: { fontFamily: fonts.SemiBold, fontSize: scaledFont(18), textAlign: 'center', color: colors.darkBlue },
  desc: {
    marginTop: heightPixels(12),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(14),
    lineHeight: scaledFont(21),
    textAlign: 'center',
    color: colors.cyanBlue,
  },
  button: { alignItems: 'center', justifyContent: 'center', minWidth: 88, minHeight: 44, marginTop: heightPixels(12) },
  buttonText: { fontFamily: fonts.SemiBold, fontSize: scaledFont(16), color: colors.tagHexGreen },
});
