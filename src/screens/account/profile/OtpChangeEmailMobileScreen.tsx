import { OtpForm } from '@/components/auth/OtpForm';
import { useBlur } from '@/hooks/useFocus';
import { useRequest } from '@/hooks/useRequest';
import type { ScreenProps } from '@/navigation';
import { useAppDispatch } from '@/state';
import { clearOtpResponse } from '@/state/auth/slice';
import { changeToVerify } from './contactChanges';

/** Confirms a new email address or number with the code that was sent to it. */
export function OtpChangeEmailMobileScreen({ route, navigation }: ScreenProps<'OtpChangeEmailMobileScreen'>) {
  const dispatch = useAppDispatch();
  const { change, value } = changeToVerify(route.params);
  const { send, isPending } = useRequest();
  useBlur(() => dispatch(clearOtpResponse()));

  const verify = async (otp: string) => {
    const { status } = await send(change.verify(value, otp));
    if (status !== 'success') return;
    navigation.push('ProfileSucessScreen'); // unlike `navigate`, doesn't close what covers this stack
    dispatch(change.clearVerification());
  };

  return (
    <OtpForm
      logo="OnBordingOvLogo"
      target={value}
      loading={isPending}
      onVerify={otp => void verify(otp)}
      onBack={() => navigation.goBack()}
    />
  );
}
