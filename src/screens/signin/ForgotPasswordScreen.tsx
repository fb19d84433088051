import { useState } from 'react';

import { AuthButton } from '@/components/auth/AuthButton';
import { AuthFrame, AuthTitle } from '@/components/auth/AuthFrame';
import { useRequest } from '@/hooks/useRequest';
import type { ScreenProps } from '@/navigation';
import { isYes } from '@/services/envelope';
import { requestForgotPasswordEmail } from '@/state/auth/slice';
import { validateEmail } from '@/utils/validation';
import { AuthField } from './parts/AuthField';

export function ForgotPasswordScreen({ navigation }: ScreenProps<'ForgotPasswordScreen'>) {
  const { send } = useRequest();
  const [email, setEmail] = useState('');
  const [error, setError] = useState('');

  const submit = async () => {
    const { status, message } = validateEmail(email);
    setError(status ? '' : message.replace('STRING', ''));
    if (!status) return;
    const sent = await send(requestForgotPasswordEmail({ email: email.toLowerCase(), for_otp: 1 }));
    if (sent.status === 'success' && isYes(sent.response.success))
      navigation.navigate('ForgotPasswordVerifyOtpScreen', { email });
  };

  return (
    <AuthFrame heading={<AuthTitle title="Forgot password?" text="Please Enter your Email Id" />} version="idle">
      <AuthField
        placeholder="Enter Email"
        keyboardType="email-address"
        value={email}
        onChangeText={text => {
          setError('');
          setEmail(text.trim());
        }}
        errorMessage={error}
      />
      <AuthButton title="CONTINUE" hasArrow onPress={() => void submit()} />
    </AuthFrame>
  );
}
