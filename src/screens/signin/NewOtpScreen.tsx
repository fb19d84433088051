import { useState } from 'react';

import { OtpForm, otpPage } from '@/components/auth/OtpForm';
import { useBlur } from '@/hooks/useFocus';
import type { ScreenProps } from '@/navigation';
import { authServices } from '@/services/auth';
import { signInWith } from '@/services/signIn';
import { useAppStore } from '@/state';
import { setError } from '@/state/api/slice';
import {
  clearOtpAndSessionData,
  clearOtpResponse,
  requestRefreshToken,
  requestResendEmail,
  requestResendOtp,
} from '@/state/auth/slice';
import { analyticsTracker } from '@/utils/analytics';
import { finishSignIn } from './finishSignIn';

export function NewOtpScreen({ route, navigation }: ScreenProps<'OtpScreen'>) {
  const { mobile = '', email = '' } = route.params ?? {};
  const store = useAppStore();
  const { dispatch } = store;
  const [loading, setLoading] = useState(false);
  useBlur(() => dispatch(clearOtpResponse()));

  const verify = async (otp: string) => {
    setLoading(true);
    const hideLoader = () => setLoading(false);
    const check = authServices.verifyOtp({ mobile, email, otp });
    const { isNew, profile, isRefused, error } = await signInWith(check, hideLoader);
    hideLoader();
    if (isNew) navigation.navigate('SegregationWelcomeScreen');
    if (isRefused) dispatch(requestRefreshToken());
    if (error) dispatch(setError(error));
    if (!profile) return;
    analyticsTracker('verify_otp', otpPage);
    finishSignIn(store, { profile });
  };

  return (
    <OtpForm
      target={email || mobile}
      loading={loading}
      onVerify={verify}
      onResend={() => {
        dispatch(clearOtpResponse());
        dispatch(email ? requestResendEmail(email, mobile) : requestResendOtp({ mobile }));
      }}
      onBack={() => {
        dispatch(clearOtpResponse());
        dispatch(clearOtpAndSessionData());
        navigation.goBack();
      }}
    />
  );
}
