import { open, targets } from '@/navigation';
import { accountServices } from '@/services/account';
import { hasFailed } from '@/services/envelope';
import { useAppDispatch } from '@/state';
import { requestGetProfileData } from '@/state/auth/slice';
import { useDirectCall } from './useDirectCall';

/** Makes the user a seller, who goes on with the first products and the business's numbers. */
export function useStartSelling() {
  const dispatch = useAppDispatch();
  const { call, isPending } = useDirectCall();

  const startSelling = async () => {
    const { status } = await call(async () => {
      const given = await accountServices.newUpdateProfile({ is_seller: true });
      // Even a refusal may come from a service that knows the user as a seller already.
      if (given && !hasFailed(given)) dispatch(requestGetProfileData());
      return given;
    });
    if (status === 'success') open(targets.businessIdentity);
  };

  return { startSelling, isPending };
}
