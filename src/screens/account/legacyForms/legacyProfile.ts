import type { ProfileRecord } from '@/services/auth';
import type { CityRecord } from '@/services/product';

/** The stored profile in the format that the legacy forms post. `city` and `state` aren't sent. */
export const legacyProfile = (profile: ProfileRecord | null) => ({
  mobile: profile?.default_mobile ?? '',
  name: profile?.name ?? '',
  co_logo: profile?.co_logo ?? '',
  co_name: profile?.co_name ?? '',
  address: profile?.address ?? '',
  pincode: profile?.pincode ?? '',
  gst_no: profile?.gst_no ?? '',
  cin_no: profile?.cin_no ?? '',
  email: profile?.default_email ?? '',
  udyam_no: profile?.udhyam_adhaar ?? '',
  city_id: (profile?.city_id ?? 0) as CityRecord['city_id'],
  pan_no: profile?.pan_no ?? '',
  user_image: profile?.user_image ?? '',
  city: profile?.city ?? '',
  state: profile?.state ?? '',
});

export type LegacyValues = ReturnType<typeof legacyProfile>;
