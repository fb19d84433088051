import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { CustomText } from '../base/CustomText';
import { Touch, type TouchProps } from '../base/Touch';

interface CustomButtonProps extends TouchProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
}

export const CustomButton = ({ title, titleStyle, style, children: _children, ...rest }: CustomButtonProps) => (
  <Touch {...rest} style={[styles.defaultContainerStyle, style]}>
    <CustomText style={[styles.defaultTitleStyle, titleStyle]}>{title}</CustomText>
  </Touch>
);

const styles = StyleSheet.create({
  defaultContainerStyle: {
    height: 50,
    minWidth: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.buttonGrey,
  },
  defaultTitleStyle: { color: colors.textWhite },
});

/** @public */
export { styles as CustomButtonstyles };
