import { useEffect, useEffectEvent } from 'react';

import { useBlur } from '@/hooks/useFocus';
import type { ScreenProps } from '@/navigation';
import { isYes } from '@/services/envelope';
import { useAppDispatch, useAppSelector } from '@/state';
import {
  clearForgotPasswordEmailOtp,
  clearForgotPasswordVerifyOtp,
  requestForgotPasswordEmail,
  requestForgotPasswordVerifyOtp,
} from '@/state/auth/slice';
import { OtpForm } from '@/components/auth/OtpForm';

export function ForgotPasswordVerifyOtpScreen({ route, navigation }: ScreenProps<'ForgotPasswordVerifyOtpScreen'>) {
  const { email = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const proof = useAppSelector(state => state.authReducer.forgotVerifyOtpResponse);
  useBlur(() => dispatch(clearForgotPasswordEmailOtp()));

  // The verification stays in the store: the next screen sends it with the new password.
  const openNextStep = useEffectEvent(() => navigation.navigate('SetNewPasswordScreen'));
  useEffect(() => {
    if (isYes(proof?.otp_verified)) openNextStep();
  }, [proof]);

  return (
    <OtpForm
      target={email}
      isTargetBelow
      onVerify={otp => dispatch(requestForgotPasswordVerifyOtp({ email, otp }))}
      onResend={() => {
        dispatch(clearForgotPasswordVerifyOtp());
        dispatch(requestForgotPasswordEmail({ email }));
      }}
    />
  );
}
