import { authServices, type ProfileRecord } from '@/services/auth';
import { only200 } from '@/services/envelope';
import { changeProfileData, setProfileData } from './slice';

/** The fields that the update forms share with the profile. */
const sharedFields = [
  ...(['name', 'co_name', 'co_logo', 'user_image', 'ownership_type', 'gst_no', 'pan_no', 'cin_no'] as const),
  ...(['address', 'city', 'city_id', 'state', 'pincode'] as const),
];

/** What an accepted update has changed in the profile. */
function changesOf({ fname, lname, email, udyam_no, ...update }: Record<string, unknown>) {
  const fields = {
    ...update,
    ...(fname !== undefined && { name: [fname, lname].filter(Boolean).join(' ') }),
  } as Partial<ProfileRecord>;
  const shared = sharedFields.filter(field => fields[field] !== undefined).map(field => [field, fields[field]]);
  return {
    ...(Object.fromEntries(shared) as Partial<ProfileRecord>),
    ...(email !== undefined && { default_email: email as string }),
    ...(udyam_no !== undefined && { udhyam_adhaar: udyam_no as string }),
  };
}

/**
 * After a profile update: one read, no retry. If it fails, the accepted values go into the profile: the forms start from
 * it, and would write the old ones back.
 */
export async function readProfileAgain(update: object, accept: (response: unknown) => boolean = only200) {
  const response = await authServices.getProfileData();
  return accept(response) && response?.data?.userid
    ? setProfileData(response.data)
    : changeProfileData(changesOf({ ...update }));
}
