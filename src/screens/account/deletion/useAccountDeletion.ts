import { useState } from 'react';

import type { MessageCardProps } from '@/components/overlays/MessageCard';
import { useBlur } from '@/hooks/useFocus';
import { type Form, useForm, useFormValue } from '@/hooks/useForm';
import { useRequest } from '@/hooks/useRequest';
import { openHome } from '@/navigation';
import { appVersion, osType } from '@/platform/device';
import { useAppDispatch } from '@/state';
import * as account from '@/state/account/slice';
import { validateOtp } from '@/utils/validation';
import { DeleteAccountstaticNumbers as numbers } from '../styles/DeleteAccount';
import { otherReason, type Reason } from './reasons';

export const CONFIRMATION_STEP = 0;
const DELETE_STEP = 1;

export const codeTitle = 'Enter Otp';

const emptyForm = { ticked: [] as Reason[], extra_details: '', otp: '' };

export type DeletionForm = Form<typeof emptyForm>;

const notice = {
  title:
    'Your account deactivation request has been sent successfully to your account manager. You will be contacted soon',
  desc: 'Otp Matched Successfully and email send successfully',
};

/** Reasons first, then the code. The user stays signed in: the request only goes to the account manager. */
export function useAccountDeletion() {
  const dispatch = useAppDispatch();
  const form = useForm(emptyForm);
  const ticked = useFormValue(form, 'ticked');
  const otp = useFormValue(form, 'otp');
  const [step, setStep] = useState(CONFIRMATION_STEP);
  const [popup, setPopup] = useState<MessageCardProps>();
  const { send, isPending } = useRequest();

  useBlur(() => {
    setStep(CONFIRMATION_STEP);
    setPopup(undefined);
    form.set(emptyForm);
    form.clearError();
    dispatch(account.clearDeleteConfirmationResponse());
    dispatch(account.clearDeleteAccount());
  });

  const hideScreenAlert = () => setPopup(undefined);

  const requestCode = () => send(account.requestDeleteConfirmation());

  const submitReasons = async () => {
    if (ticked.includes(otherReason) && !form.getValues().extra_details) {
      return setPopup({ desc: 'Specify other reason to deactivate account', onOkPress: hideScreenAlert });
    }
    const { status } = await requestCode();
    if (status === 'success') setStep(DELETE_STEP);
  };

  const finish = () => {
    dispatch(account.clearDeleteAccount());
    hideScreenAlert();
    openHome();
  };
  const hideDeletedAccountModal = () => setPopup({ ...notice, onOkPress: finish });

  const submitCode = async () => {
    if (form.check([codeTitle, validateOtp(otp)])) return;
    const { status, response } = await send(
      account.requestDeleteAccount({
        verify_otp: true,
        otp,
        reason: ticked.map(({ value }) => value),
        extra_details: form.getValues().extra_details,
        device_type: osType.toLowerCase(),
        device_version: appVersion,
      }),
    );
    if (status === 'success')
      setPopup({ title: 'OTP Verified', desc: response.msg, onOkPress: hideDeletedAccountModal });
  };

  const isFirstStep = step === CONFIRMATION_STEP;
  return {
    form,
    step,
    popup,
    isPending,
    canSubmit: isFirstStep ? ticked.length > 0 : otp.length >= numbers.maxLenghtTextInput,
    increaseStep: () => void (isFirstStep ? submitReasons() : submitCode()),
    resendCode: () => void requestCode(),
  };
}
