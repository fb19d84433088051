import { View } from 'react-native';

import { CustomTextInput, type CustomTextInputProps, ErrorText } from '@/components/inputs/CustomTextInput';
import { NewLoginstyles as styles } from '../styles';

interface AuthFieldProps extends Omit<CustomTextInputProps, 'error'> {
  /** Shown under the field. The field itself isn't marked: its text may have been corrected since. */
  errorMessage?: string | false;
}

export const AuthField = ({ errorMessage, style, ...rest }: AuthFieldProps) => (
  <View style={styles.fieldBox}>
    <CustomTextInput
      autoCapitalize="none"
      autoCorrect={false}
      aria-label={rest.placeholder}
      {...rest}
      style={[styles.field, style]}
    />
    <ErrorText>{errorMessage || ''}</ErrorText>
  </View>
);
