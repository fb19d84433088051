import { useAppSelector } from '@/state';
import { analyticsTracker } from '@/utils/analytics';

/** Logs an analytics event with the seller's profile id. */
export function useProfileTracker() {
  const profileId = useAppSelector(state => state.authReducer.profileData?.profile_id);
  return (event: string) => void analyticsTracker(event, { profile_id: String(profileId ?? '') });
}
