import { open, targets } from '@/navigation';
import { accountServices } from '@/services/account';
import { hasFailed } from '@/services/envelope';
import { useAppDispatch } from '@/state';
import { requestGetProfileData } from '@/state/auth/slice';
import { useDirectCall } from './useDirectCall';

/** Makes the user a seller, who goes on with the first products and the business's numbers. */
export function useStartSelling() {
  const dispatch = useAppDispatch();
  const { call, isBusy } = useDirectCall();

  const startSelling = async () => {
    const answer = await call(async () => {
      const given = await accountServices.newUpdateProfile({ is_seller: true });
      // Even a refusal may come from a service that knows the user as a seller already.
      if (given && !hasFailed(given)) dispatch(requestGetProfileData());
      return given;
    });
    if (answer) open(targets.businessIdentity);
  };

  return { startSelling, isBusy };
}
