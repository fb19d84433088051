import type { TextProps } from 'react-native';

import { colors } from '@/theme/colors';
import { CustomText } from './CustomText';

/** The title of a section. */
export const Heading = (props: TextProps) => (
  <CustomText role="heading" size={16} weight="SemiBold" color={colors.darkBlue} {...props} />
);
