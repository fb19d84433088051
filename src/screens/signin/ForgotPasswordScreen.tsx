import { useState } from 'react';

import { useResponse } from '@/hooks/useResponse';
import type { ScreenProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state';
import { clearForgotPasswordEmailOtp, requestForgotPasswordEmail } from '@/state/auth/slice';
import { validateEmail } from '@/utils/validation';
import { AuthButton } from '@/components/auth/AuthButton';
import { AuthField } from './parts/AuthField';
import { AuthFrame, AuthTitle } from '@/components/auth/AuthFrame';

export function ForgotPasswordScreen({ navigation }: ScreenProps<'ForgotPasswordScreen'>) {
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState('');
  const [fault, setFault] = useState('');

  useResponse(
    useAppSelector(state => state.authReducer.forgotEmailOtpResponse),
    clearForgotPasswordEmailOtp,
    () => navigation.navigate('ForgotPasswordVerifyOtpScreen', { email }),
  );

  const submit = () => {
    const { status, message } = validateEmail(email);
    setFault(status ? '' : message.replace('STRING', ''));
    if (status) dispatch(requestForgotPasswordEmail({ email: email.toLowerCase(), for_otp: 1 }));
  };

  return (
    <AuthFrame heading={<AuthTitle title="Forgot password?" text="Please Enter your Email Id" />} version="idle">
      <AuthField
        placeholder="Enter Email"
        keyboardType="email-address"
        value={email}
        onChangeText={text => {
          setFault('');
          setEmail(text.trim());
        }}
        fault={fault}
      />
      <AuthButton title="CONTINUE" hasArrow onPress={submit} />
    </AuthFrame>
  );
}
