import { useAppStore } from '@/state';
import { uxCamAnalyticsTracker } from '@/utils/analytics';

/** Logs session recording events for the signed-in user under a screen's tag. Without a tag it logs nothing. */
export function useScreenEvents(screenTag?: string) {
  const { getState } = useAppStore();
  return (event: string, params?: Record<string, string>) => {
    if (!screenTag) return;
    const { userid, ifpaid } = getState().authReducer.profileData ?? {};
    uxCamAnalyticsTracker(event, { user_id: String(userid ?? ''), ...params }, ifpaid, screenTag);
  };
}
