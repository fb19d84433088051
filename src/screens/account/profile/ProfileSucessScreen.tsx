import { WellDonePage } from '@/components/placeholders/SuccessPage';
import { returnToTabs } from '@/navigation';
import { useAppDispatch } from '@/state';
import { contactChanges } from './contactChanges';

export function ProfileSucessScreen() {
  const dispatch = useAppDispatch();
  const leave = () => {
    for (const { clearVerification } of Object.values(contactChanges)) dispatch(clearVerification());
    returnToTabs();
  };
  return (
    <WellDonePage message="Your profile has been updated successfully." action="Back to Profile" onAction={leave} />
  );
}
