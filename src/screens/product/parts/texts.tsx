import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CustomText, type CustomTextProps } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { colors } from '@/theme/colors';
import { scaledFont } from '@/theme/scaling';
import { productDetailsStaticNumber as numbers } from '../styles';

export const SectionHeading = ({ style, ...rest }: CustomTextProps) => (
  <Heading size={15} {...rest} style={[styles.heading, style]} />
);

export const BodyText = ({ style, ...rest }: CustomTextProps) => (
  <CustomText size={13} weight="Regular" color={colors.textColor} {...rest} style={[styles.body, style]} />
);

export const ValueText = (props: CustomTextProps) => <BodyText weight="Medium" color={colors.darkBlue} {...props} />;

interface LabelledValueProps {
  label: string;
  value?: string;
  style: StyleProp<ViewStyle>;
}

export const LabelledValue = ({ label, value, style }: LabelledValueProps) => (
  <View style={style}>
    <CustomText size={11} weight="Regular" color={colors.headingtext} style={styles.label}>
      {label}
    </CustomText>
    <ValueText>{value}</ValueText>
  </View>
);

const styles = StyleSheet.create({
  heading: { lineHeight: scaledFont(22) },
  body: { lineHeight: numbers.lineHeight },
  label: { lineHeight: scaledFont(16) },
});
