import { OtpForm } from '@/components/auth/OtpForm';
import { useBlur } from '@/hooks/useFocus';
import { useRequest } from '@/hooks/useRequest';
import type { ScreenProps } from '@/navigation';
import type { PasswordResetRecord } from '@/services/auth';
import { isYes } from '@/services/envelope';
import { useAppDispatch } from '@/state';
import {
  clearForgotPasswordEmailOtp,
  clearForgotPasswordVerifyOtp,
  requestForgotPasswordEmail,
  requestForgotPasswordVerifyOtp,
} from '@/state/auth/slice';

export function ForgotPasswordVerifyOtpScreen({ route, navigation }: ScreenProps<'ForgotPasswordVerifyOtpScreen'>) {
  const { email = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { send } = useRequest();
  useBlur(() => dispatch(clearForgotPasswordEmailOtp()));

  // The verification stays in the store: the next screen sends it with the new password.
  const verify = async (otp: string) => {
    const { status, response } = await send<PasswordResetRecord>(requestForgotPasswordVerifyOtp({ email, otp }));
    if (status === 'success' && isYes(response.data.otp_verified)) navigation.navigate('SetNewPasswordScreen');
  };

  return (
    <OtpForm
      target={email}
      isTargetBelow
      onVerify={otp => void verify(otp)}
      onResend={() => {
        dispatch(clearForgotPasswordVerifyOtp());
        dispatch(requestForgotPasswordEmail({ email }));
      }}
    />
  );
}
