import type { ScreenProps } from '@/navigation/routes';
import type { Id } from '@/services/inquiry';
import { sameId } from '@/utils/records';
import { MarkIrrelevantButton } from './irrelevant/MarkIrrelevantButton';
import { MarkIrrelevantFlow } from './irrelevant/MarkIrrelevantFlow';
import { useMarkIrrelevant } from './irrelevant/useMarkIrrelevant';
import { olderInquiryChat } from './kinds';
import { OlderChat } from './OlderChat';
import { useConversation } from './useConversation';

export function ChatInquiryScreen({ route }: ScreenProps<'ChatInquiryScreen'>) {
  const rfId = route.params?.rfId ?? '';
  return <InquiryChat key={rfId} rfId={rfId} />;
}

function InquiryChat({ rfId }: { rfId: Id }) {
  const chat = useConversation(olderInquiryChat, { id: rfId });
  const irrelevant = useMarkIrrelevant('older', rfId, chat);
  const canMarkIrrelevant = sameId(chat.header?.seller_data?.user_id, chat.userid);

  return (
    <OlderChat
      kind={olderInquiryChat}
      chat={chat}
      underHeader={canMarkIrrelevant && <MarkIrrelevantButton flow={irrelevant} isBar />}
    >
      <MarkIrrelevantFlow flow={irrelevant} />
    </OlderChat>
  );
}
