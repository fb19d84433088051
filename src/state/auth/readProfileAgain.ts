import { authServices } from '@/services/auth';
import { only200 } from '@/services/envelope';
import { setProfileData } from './slice';

/** After a change to the profile: one read, no retry. The change counts whatever comes of it. */
export async function readProfileAgain(accept: (response: unknown) => boolean = only200) {
  const response = await authServices.getProfileData();
  return accept(response) && response?.data?.userid ? setProfileData(response.data) : undefined;
}
