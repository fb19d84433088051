import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/state';
import { uxCamAnalyticsTracker } from '@/utils/analytics';
import { type ChatIds, olderLeadChat } from './kinds';
import { type HeaderAction, OlderChat } from './OlderChat';
import { useConversation } from './useConversation';

const events: Record<HeaderAction, string> = {
  back: 'buyleads_chatwindowclose_Account',
  call: 'buyleads_view_contact_account',
  whatsapp: 'buyleads_whatsapp_account',
};

export function ChatLeadScreen({ route }: ScreenProps<'ChatLeadScreen'>) {
  const id = route.params?.leadId ?? '';
  const conversationId = route.params?.connectedSellerId;
  return <LeadChat key={`${id} ${conversationId}`} id={id} conversationId={conversationId} />;
}

function LeadChat(ids: ChatIds) {
  const chat = useConversation(olderLeadChat, ids);
  const isPaid = useAppSelector(state => state.authReducer.profileData?.ifpaid);

  const log = (action: HeaderAction, number?: string) => {
    const params = { user_id: chat.userid, ...(number !== undefined && { number }) };
    uxCamAnalyticsTracker(events[action], params, isPaid, 'ChatLeadScreen');
  };

  return <OlderChat kind={olderLeadChat} chat={chat} onHeaderAction={log} />;
}
