import type { ReactNode, Ref } from 'react';
import { Platform, StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';

import { CustomTextInputstyles } from '@/components/inputs/CustomTextInput';
import { GrowingInput } from '@/components/inputs/GrowingInput';
import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

/** The rounded message field of both composers. It grows with its text up to a few lines. */
export const InputBox = ({ icon, ...input }: TextInputProps & { ref?: Ref<TextInput>; icon?: ReactNode }) => (
  <View style={styles.box}>
    <GrowingInput
      aria-label="Message"
      {...(Platform.OS === 'web' && { rows: 1 })}
      {...input}
      style={[CustomTextInputstyles.input, styles.input]}
    />
    {icon}
  </View>
);

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(4),
    paddingHorizontal: widthPixels(12),
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colors.inputBorderGrey,
    backgroundColor: colors.white,
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 0,
    maxHeight: heightPixels(104),
    paddingHorizontal: 0,
    paddingVertical: heightPixels(10),
    borderWidth: 0,
    fontSize: scaledFont(13),
    color: colors.darkBlue,
  },
});
