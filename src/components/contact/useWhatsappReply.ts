import { useNavigation } from '@react-navigation/native';

import { AnalyticsEvents } from '@/constants/events';
import { useRequest } from '@/hooks/useRequest';
import { useAppStore } from '@/state';
import { clearWhatsappReply, requestWhatsappReply } from '@/state/product/slice';
import { analyticsTracker } from '@/utils/analytics';
import { openBrowserWithLink } from '@/utils/handOff';
import type { Id } from '../cards/records';

/**
 * Returns a handler that fetches a seller's WhatsApp link and opens it, unless the user has pressed another one or left
 * the screen by then. Call it once per screen.
 */
export function useWhatsappReply() {
  const navigation = useNavigation();
  const { dispatch, getState } = useAppStore();
  const { send } = useRequest({ latestWins: true });

  const openChat = async (product_id: Id, product_source: string) => {
    const { status, response } = await send<{ redirectUrl?: string }>(
      requestWhatsappReply({ product_id, product_source }),
    );
    if (status !== 'success') return;
    dispatch(clearWhatsappReply());
    const { redirectUrl } = response.data;
    if (redirectUrl && navigation.isFocused()) void openBrowserWithLink(redirectUrl);
  };

  return (product_id?: Id | null, product_source = '') => {
    void openChat(product_id ?? '', product_source);
    const profileId = getState().authReducer.profileData?.profile_id;
    if (profileId) analyticsTracker(AnalyticsEvents.Whatsappinquiry_clicked, { profile_id: String(profileId) });
  };
}
