import { AnalyticsEvents } from '@/constants/events';
import { useRequest } from '@/hooks/useRequest';
import { useResponse } from '@/hooks/useResponse';
import { useAppSelector, useAppStore } from '@/state';
import { clearWhatsappReply, requestWhatsappReply } from '@/state/product/slice';
import { analyticsTracker } from '@/utils/analytics';
import { openBrowserWithLink } from '@/utils/handOff';
import type { Id } from '../cards/records';

/** Returns a handler that fetches a seller's WhatsApp link and opens it. Call it once per screen. */
export function useWhatsappReply() {
  const { getState } = useAppStore();
  const { send } = useRequest();
  const reply = useAppSelector(state => state.productReducer.whatsappReply);
  useResponse(reply, clearWhatsappReply, ({ redirectUrl }) => redirectUrl && openBrowserWithLink(redirectUrl));

  return (product_id?: Id | null, product_source = '') => {
    void send(requestWhatsappReply({ product_id: product_id ?? '', product_source }));
    const profileId = getState().authReducer.profileData?.profile_id;
    if (profileId) analyticsTracker(AnalyticsEvents.Whatsappinquiry_clicked, { profile_id: String(profileId) });
  };
}
