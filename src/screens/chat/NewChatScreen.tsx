import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import type { CatalogUrlRecord, Id } from '@/services/inquiry';
import { useAppDispatch } from '@/state';
import { addCallLogsRequest } from '@/state/product/slice';
import { dial } from './calls';
import { inquiryCard } from './conversation/cardContent';
import { MarkIrrelevantButton } from './irrelevant/MarkIrrelevantButton';
import { MarkIrrelevantFlow } from './irrelevant/MarkIrrelevantFlow';
import { useMarkIrrelevant } from './irrelevant/useMarkIrrelevant';
import { inquiryChat } from './kinds';
import { NewerChat } from './NewerChat';
import { useConversation } from './useConversation';

export const NewChatScreen = ({ route: { params } }: ScreenProps<'NewChatScreen'>) => (
  <InquiryChat key={params.rfId} rfId={params.rfId} />
);

function InquiryChat({ rfId }: { rfId: Id }) {
  const dispatch = useAppDispatch();
  const chat = useConversation(inquiryChat, { id: rfId });
  const irrelevant = useMarkIrrelevant('newer', rfId, chat);

  const onCallPress = () => {
    dispatch(addCallLogsRequest({ rfi_id: rfId, source: '', product_id: '' }));
    dial(chat.userid, chat.party?.mobile);
  };

  const onNewCatalogPress = ({ catalog_id, domain, show_domain }: CatalogUrlRecord) =>
    open({
      navigator: 'InquiryStackNavigations',
      screen: 'ChatCatalogProductListingScreen',
      params: { catalogId: catalog_id, domain, show_domain, rfID: { rfId } },
    });

  return (
    <NewerChat
      kind={inquiryChat}
      chat={chat}
      cardOf={inquiryCard}
      onCallPress={onCallPress}
      onNewCatalogPress={onNewCatalogPress}
      underCard={<MarkIrrelevantButton flow={irrelevant} />}
    >
      <MarkIrrelevantFlow flow={irrelevant} />
    </NewerChat>
  );
}
