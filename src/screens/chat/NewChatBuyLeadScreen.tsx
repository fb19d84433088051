import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { useLeadAccess } from '@/components/leads/useLeadAccess';
import type { ScreenProps } from '@/navigation/routes';
import { alert } from '@/platform/dialogs';
import type { Id } from '@/services/inquiry';
import { useAppDispatch } from '@/state';
import { requestBuyleadCallNew } from '@/state/inquiry/slice';
import { dial } from './calls';
import { leadCard } from './conversation/cardContent';
import { type ChatIds, hasConversation, leadChat } from './kinds';
import { NewerChat } from './NewerChat';
import { type Guard, useConversation } from './useConversation';

export function NewChatBuyLeadScreen({ route }: ScreenProps<'NewChatBuyLeadScreen'>) {
  const { leadId, connectedSellerId } = route.params;
  return <LeadChat key={`${leadId} ${connectedSellerId}`} id={leadId} conversationId={connectedSellerId} />;
}

/** Closing the plan prompt closes the chat. */
function useAccessGuard(leadId: Id): Guard {
  const navigation = useNavigation();
  const { checkBuylead } = useLeadAccess({ onClose: () => navigation.goBack() });
  const pending = useRef<ReturnType<typeof checkBuylead>>(null);

  return async () => {
    // A reload during the check waits for it, since a second check would be ignored.
    const check = pending.current ?? checkBuylead(leadId);
    pending.current = check;
    const verdict = await check;
    pending.current = null;
    if (verdict === 'notPurchased') return 'blocked';
    return verdict === 'purchased' && leadId ? 'passed' : 'failed';
  };
}

function LeadChat({ id, conversationId }: ChatIds) {
  const dispatch = useAppDispatch();
  const guard = useAccessGuard(id);
  const chat = useConversation(leadChat, { id, conversationId }, guard);

  const onCallPress = () => {
    const mobile = chat.party?.mobile;
    if (!mobile) return alert('Call error', 'Buyer`s mobile number is not available');
    dispatch(
      requestBuyleadCallNew({
        lead_id: id,
        ...(hasConversation(conversationId) && { connected_seller_id: conversationId }),
      }),
    );
    dial(chat.userid, mobile);
  };

  return <NewerChat kind={leadChat} id={id} chat={chat} cardOf={leadCard} onCallPress={onCallPress} />;
}
