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

  // A reload during the check waits for it, since a second check would be ignored.
  const check = async () => {
    pending.current ??= checkBuylead(leadId);
    const verdict = await pending.current;
    pending.current = null;
    return verdict;
  };

  return async () => {
    const isJoined = pending.current !== null;
    let verdict = await check();
    // The reload may be due to new tokens, which the joined check didn't have.
    if (isJoined && verdict === 'unauthorized') verdict = await check();
    if (verdict === 'notPurchased') return 'blocked';
    if (verdict === 'unauthorized') return verdict;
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
