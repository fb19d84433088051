import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { fitHeight } from '@/platform/textFields';
import { colors } from '@/theme/colors';
import { noWebFocus, webGrowing } from '../base/browserStyles';

/** A text input without a border of its own. If it is multiline, it grows with its text. */
export function GrowingInput({ ref, style, ...rest }: TextInputProps & { ref?: Ref<TextInput> }) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current!, []);

  useLayoutEffect(() => {
    if (rest.multiline) fitHeight(input.current);
  }, [rest.multiline, rest.value]);

  return (
    <TextInput
      ref={input}
      allowFontScaling={false}
      placeholderTextColor={colors.placeholder}
      {...rest}
      style={[noWebFocus, webGrowing, style]}
    />
  );
}
