import { useRef } from 'react';
import { Keyboard, TextInput, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { ErrorText } from '@/components/inputs/CustomTextInput';
import { useCountdown } from '@/hooks/useCountdown';
import { useFieldError, useFormValue } from '@/hooks/useForm';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { latinDigits } from '@/utils/text';
import { DeleteAccountstaticNumbers as numbers, DeleteAccountstyles as styles } from '../styles/DeleteAccount';
import { codeTitle, type DeletionForm } from './useAccountDeletion';

export function CodeStep({ form, onResend }: { form: DeletionForm; onResend: () => void }) {
  const message = useAppSelector(state => state.accountReducer.deleteConfirmationMessage);
  const otp = useFormValue(form, 'otp');
  const error = useFieldError(form, codeTitle);
  const input = useRef<TextInput>(null);

  const focus = () => {
    // Android's back key closes the keyboard but leaves the focus, and then focusing again does nothing.
    if (!Keyboard.isVisible()) input.current?.blur();
    input.current?.focus();
  };

  const onChangeText = (text: string) => {
    form.clearError();
    form.set({ otp: latinDigits(text) });
  };

  return (
    <View style={styles.codeStep}>
      <CustomText size={16} weight="Medium" color={colors.darkBlue} style={styles.centred}>
        {'Otp has been sent  on your contact number'}
      </CustomText>
      {!!message && <Hint text={`(${message})`} />}
      <Hint text="Enter the OTP below to Delete your account." />
      <Touch label="Type the code" activeOpacity={numbers.activeOpacity} style={styles.boxes} onPress={focus}>
        {Array.from({ length: numbers.maxLenghtTextInput }, (_, index) => (
          <View key={index} style={[styles.box, index === otp.length && styles.nextBox]}>
            <CustomText size={22} weight="SemiBold" color={colors.darkBlue}>
              {otp[index]}
            </CustomText>
          </View>
        ))}
      </Touch>
      {error && <ErrorText>{error.errorDesc}</ErrorText>}
      <Resend onPress={onResend} />
      <TextInput
        ref={input}
        aria-label={codeTitle}
        autoFocus
        secureTextEntry
        keyboardType="decimal-pad"
        maxLength={numbers.maxLenghtTextInput}
        value={otp}
        onChangeText={onChangeText}
        style={styles.hiddenInput}
      />
    </View>
  );
}

const Hint = ({ text }: { text: string }) => (
  <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={styles.centred}>
    {text}
  </CustomText>
);

function Resend({ onPress }: { onPress: () => void }) {
  const [seconds, restart] = useCountdown(60);
  if (seconds > 0) return <Hint text={`Resend Code in 0:${seconds} `} />;

  const resend = () => {
    restart(59);
    onPress();
  };
  return (
    <Touch hitSlop={12} onPress={resend}>
      <CustomText size={14} weight="Medium" color={colors.containsBlue}>
        Resend Code
      </CustomText>
    </Touch>
  );
}
