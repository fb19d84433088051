import { View } from 'react-native';

import { CustomTextInput, type CustomTextInputProps } from '@/components/inputs/CustomTextInput';
import { NewLoginstyles as styles } from '../styles';

interface AuthFieldProps extends Omit<CustomTextInputProps, 'error'> {
  /** Stands under the field. */
  fault?: string | false;
}

export const AuthField = ({ fault, style, ...rest }: AuthFieldProps) => (
  <View style={styles.fieldBox}>
    <CustomTextInput
      autoCapitalize="none"
      autoCorrect={false}
      aria-label={rest.placeholder}
      {...rest}
      error={fault ? { errorOnTitle: '', errorDesc: fault } : null}
      style={[styles.field, style]}
    />
  </View>
);
