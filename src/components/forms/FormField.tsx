import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { type Form, type TextFieldName, useFieldError, useFormValue } from '@/hooks/useForm';
import { scrollIntoView } from '@/platform/textFields';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { CustomTextInput, type CustomTextInputProps } from '../inputs/CustomTextInput';

interface FormFieldProps<Values extends object> extends Omit<CustomTextInputProps, 'ref' | 'error' | 'children'> {
  form: Form<Values>;
  name: TextFieldName<Values>;
  /** The label and the placeholder, and the key by which the form's error finds this field. */
  title: string;
  hidesLabel?: boolean;
  /** Which error typing clears. */
  clears?: 'any' | 'own' | 'none';
  /** Rendered inside the input's right edge. */
  renderAction?: (value: string) => ReactNode;
}

/** A text input bound to one value of a `useForm` form. */
export function FormField<Values extends object>(props: FormFieldProps<Values>) {
  const { form, name, title, hidesLabel, clears = 'any', renderAction, style, ...rest } = props;
  const value = useFormValue(form, name) as string;
  const error = useFieldError(form, title);
  const action = renderAction?.(value);
  const input = useRef<TextInput>(null);
  const field = useRef<View>(null);

  // The save button can be far from the field that fails.
  useEffect(() => {
    if (!error) return;
    input.current?.focus();
    scrollIntoView(field.current); // Safari's focus only scrolls to the caret, not to the message below
  }, [error]);

  const onChangeText = (text: string) => {
    if (clears === 'any' || (clears === 'own' && error)) form.clearError();
    form.set({ [name]: text } as Partial<Values>);
  };

  return (
    <View ref={field} style={styles.field}>
      {!hidesLabel && <FieldLabel title={title} />}
      <View style={styles.field}>
        <CustomTextInput
          ref={input}
          aria-label={title.trim()}
          placeholder={title}
          value={value}
          onChangeText={onChangeText}
          {...rest}
          error={error}
          style={[rest.editable === false && styles.locked, !!action && styles.besideAction, style]}
        />
        {!!action && <View style={styles.action}>{action}</View>}
      </View>
    </View>
  );
}

export const FieldLabel = ({ title }: { title: string }) => (
  <CustomText aria-hidden size={12} weight="Medium" color={colors.headingtext}>
    {title.trim()}
  </CustomText>
);

const styles = StyleSheet.create({
  field: { gap: heightPixels(4) },
  locked: { backgroundColor: colors.screenBackground },
  besideAction: { paddingRight: widthPixels(76) },
  action: { position: 'absolute', top: 0, right: widthPixels(12), height: heightPixels(56), justifyContent: 'center' },
});
