import { useNavigation } from '@react-navigation/native';

import { open, targets } from '@/navigation';
import { accountServices } from '@/services/account';
import { hasFailed } from '@/services/envelope';
import { useAppDispatch } from '@/state';
import { requestGetProfileData } from '@/state/auth/slice';
import { useDirectCall } from './useDirectCall';

/** Turns the user into a seller and opens the business identity step, unless the user has left the screen by then. */
export function useStartSelling() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { call, isPending } = useDirectCall();

  const becomeSeller = async () => {
    const response = await accountServices.newUpdateProfile({ is_seller: true });
    // Refetch even after a rejection: the user may already be a seller.
    if (response && !hasFailed(response)) dispatch(requestGetProfileData());
    return response;
  };

  const startSelling = async () => {
    const { status } = await call(becomeSeller);
    if (status === 'success' && navigation.isFocused()) open(targets.businessIdentity);
  };

  return { startSelling, isPending };
}
