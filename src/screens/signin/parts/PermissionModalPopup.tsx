import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Touch } from '@/components/base/Touch';
import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

interface PermissionModalPopupProps {
  title: string;
  desc: string;
  onDonePress: () => void;
}

export const PermissionModalPopup = ({ title, desc, onDonePress }: PermissionModalPopupProps) => (
  <View role="alertdialog" aria-label={title} style={styles.card}>
    <Heading size={18} style={styles.title}>
      {title}
    </Heading>
    <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={styles.desc}>
      {desc}
    </CustomText>
    <Touch style={styles.button} onPress={onDonePress}>
      <CustomText size={16} weight="SemiBold" color={colors.tagHexGreen}>
        OK
      </CustomText>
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
  title: { textAlign: 'center' },
  desc: { marginTop: heightPixels(12), lineHeight: scaledFont(21), textAlign: 'center' },
  button: { alignItems: 'center', justifyContent: 'center', minWidth: 88, minHeight: 44, marginTop: heightPixels(12) },
});
