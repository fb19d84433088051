import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { useLeadAccess } from '@/components/leads/useLeadAccess';
import type { ScreenProps } from '@/navigation/routes';
import { alert } from '@/platform/dialogs';
import type { Id } from '@/services/inquiry';
import { useAppDispatch } from '@/state';
import { requestBuyleadCallNew } from '@/state/inquiry/slice';
import { sameId } from '@/utils/records';
import { dial } from './calls';
import { leadCard } from './conversation/cardContent';
import { type ChatIds, hasConversation, leadChat, ownLeadChat } from './kinds';
import { NewerChat } from './NewerChat';
import { type Guard, useConversation } from './useConversation';

export function NewChatBuyLeadScreen({ route }: ScreenProps<'NewChatBuyLeadScreen'>) {
  const { leadId, connectedSellerId, title } = route.params;
  return (
    <LeadChat key={`${leadId} ${connectedSellerId}`} id={leadId} conversationId={connectedSellerId} title={title} />
  );
}

/** Closing the plan prompt closes the chat. */
function useAccessGuard(leadId: Id): Guard {
  const navigation = useNavigation();
  const { checkBuylead } = useLeadAccess({ onClose: () => navigation.goBack() });
  const pending = useRef<ReturnType<typeof checkBuylead>>(null);

  // A reload during the check waits for it, since a second check would be ignored.
  const check = async () => {
    const current = pending.current ?? checkBuylead(leadId);
    pending.current = current;
    const verdict = await current;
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

function LeadChat({ id, conversationId, title }: ChatIds & { title?: string }) {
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

  // A seller's quote on the user's own requirement: the header doesn't name the seller.
  if (sameId(chat.lastParty?.user_id, chat.userid)) {
    const seller = chat.header && { username: title || chat.header.product_data?.product_name };
    return <NewerChat kind={ownLeadChat} chat={chat} party={seller} cardOf={leadCard} />;
  }
  return <NewerChat kind={leadChat} chat={chat} cardOf={leadCard} onCallPress={onCallPress} />;
}
