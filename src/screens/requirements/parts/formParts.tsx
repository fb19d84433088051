import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { CustomTextInput, type CustomTextInputProps } from '@/components/inputs/CustomTextInput';
import { colors } from '@/theme/colors';
import { Postbyreqstyles as styles } from '../styles';

/** The title of a required field. */
export const TitleComponentPbr = ({ title }: { title: string }) => (
  <CustomText size={14} weight="Medium" color={colors.darkBlue} style={styles.title}>
    {title}
    <CustomText color={colors.starRed}> *</CustomText>
  </CustomText>
);

export const InputComponentPbr = ({ style, ...rest }: CustomTextInputProps) => (
  <CustomTextInput {...rest} style={[styles.field, style]} />
);

export const PriceTag = ({ quantity, onPress }: { quantity: string; onPress: (quantity: string) => void }) => (
  <Touch hitSlop={5} style={styles.chip} onPress={() => onPress(quantity)}>
    <CustomText size={13} weight="Regular" color={colors.darkBlue}>
      {quantity}
    </CustomText>
  </Touch>
);
