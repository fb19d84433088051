import { AnalyticsEvents } from '@/constants/events';
import { useResponse } from '@/hooks/useResponse';
import { useAppSelector, useAppStore } from '@/state';
import { clearWhatsappReply, requestWhatsappReply } from '@/state/product/slice';
import { analyticsTracker } from '@/utils/analytics';
import { openBrowserWithLink } from '@/utils/handOff';
import type { Id } from '../cards/records';

/** Once a screen: gives the handler that asks for a seller's WhatsApp link, and opens the link when it comes. */
export function useWhatsappReply() {
  const { dispatch, getState } = useAppStore();
  const reply = useAppSelector(state => state.productReducer.whatsappReply);
  useResponse(reply, clearWhatsappReply, ({ redirectUrl }) => redirectUrl && openBrowserWithLink(redirectUrl));

  return (product_id?: Id | null, product_source = '') => {
    dispatch(requestWhatsappReply({ product_id: product_id ?? '', product_source }));
    const profileId = getState().authReducer.profileData?.profile_id;
    if (profileId) analyticsTracker(AnalyticsEvents.Whatsappinquiry_clicked, { profile_id: String(profileId) });
  };
}
