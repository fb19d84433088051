import { authServices } from '@/services/auth';
import { only200 } from '@/services/envelope';
import { setProfileData } from './slice';

/** After a profile update: one read, no retry. The update stands even if this fails. */
export async function readProfileAgain(accept: (response: unknown) => boolean = only200) {
  const response = await authServices.getProfileData();
  return accept(response) && response?.data?.userid ? setProfileData(response.data) : undefined;
}
