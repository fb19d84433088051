import { CustomScrollView } from '@/components/base/containers';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { Header } from '@/components/headers/Header';
import { MessageCard as ModalPopupDeleteItem } from '@/components/overlays/MessageCard';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { Loader } from '@/components/placeholders/Loader';
import type { ScreenProps } from '@/navigation';
import { DeleteAccountstyles as styles } from '../styles/DeleteAccount';
import { CodeStep } from './CodeStep';
import { ReasonStep } from './ReasonStep';
import { CONFIRMATION_STEP, useAccountDeletion } from './useAccountDeletion';

export function DeleteAccountScreen({ navigation }: ScreenProps<'DeleteAccountScreen'>) {
  const { form, step, popup, isPending, canSubmit, increaseStep, resendCode } = useAccountDeletion();

  return (
    <ScreenFrame header={<Header title="Delete Your Account" onBackPress={() => navigation.goBack()} />}>
      <CustomScrollView contentContainerStyle={styles.content}>
        {step === CONFIRMATION_STEP ? <ReasonStep form={form} /> : <CodeStep form={form} onResend={resendCode} />}
      </CustomScrollView>
      {canSubmit && <SubmitButton title="Submit" onPress={increaseStep} />}
      <Loader loading={isPending} />
      <ModalPopup visible={!!popup}>{popup && <ModalPopupDeleteItem {...popup} />}</ModalPopup>
    </ScreenFrame>
  );
}
