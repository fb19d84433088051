import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { scaledFont } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';

/** Section heading in a filter sheet. */
export const SectionTitle = ({ children }: { children: string }) => (
  <CustomText role="heading" style={styles.title}>
    {children}
  </CustomText>
);

const styles = StyleSheet.create({
  title: { flexShrink: 1, fontFamily: fonts.SemiBold, fontSize: scaledFont(14), color: colors.darkBlue },
});
