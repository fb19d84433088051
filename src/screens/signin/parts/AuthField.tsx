import { View } from 'react-native';

import { CustomTextInput, type CustomTextInputProps } from '@/components/inputs/CustomTextInput';
import { NewLoginstyles as styles } from '../styles';

interface AuthFieldProps extends Omit<CustomTextInputProps, 'error'> {
  /** Shown under the field. */
  errorMessage?: string | false;
}

export const AuthField = ({ errorMessage, style, ...rest }: AuthFieldProps) => (
  <View style={styles.fieldBox}>
    <CustomTextInput
      autoCapitalize="none"
      autoCorrect={false}
      aria-label={rest.placeholder}
      {...rest}
      error={errorMessage ? { errorOnTitle: '', errorDesc: errorMessage } : null}
      style={[styles.field, style]}
    />
  </View>
);
