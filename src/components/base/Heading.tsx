import { colors } from '@/theme/colors';
import { CustomText, type CustomTextProps } from './CustomText';

/** The title of a section, sheet or popup. */
export const Heading = (props: CustomTextProps) => (
  <CustomText role="heading" size={16} weight="SemiBold" color={colors.darkBlue} {...props} />
);
