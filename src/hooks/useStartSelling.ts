import { open, targets } from '@/navigation';
import { accountServices } from '@/services/account';
import { hasFailed } from '@/services/envelope';
import { useAppDispatch } from '@/state';
import { requestGetProfileData } from '@/state/auth/slice';
import { useDirectCall } from './useDirectCall';

/** Turns the user into a seller and opens the business identity step. */
export function useStartSelling() {
  const dispatch = useAppDispatch();
  const { call, isPending } = useDirectCall();

  const startSelling = async () => {
    const { status } = await call(async () => {
      const response = await accountServices.newUpdateProfile({ is_seller: true });
      // Refetch even after a rejection: the user may already be a seller.
      if (response && !hasFailed(response)) dispatch(requestGetProfileData());
      return response;
    });
    if (status === 'success') open(targets.businessIdentity);
  };

  return { startSelling, isPending };
}
