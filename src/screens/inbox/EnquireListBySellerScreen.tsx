import { InboxFrame } from '@/components/inbox/InboxFrame';
import { ShowDataItem } from '@/components/inbox/ShowDataItem';
import { useInbox } from '@/components/inbox/useInbox';
import { PagedList } from '@/components/lists/PagedList';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { RowPlaceholders } from '@/components/placeholders/RowPlaceholders';
import { open, type ScreenProps } from '@/navigation';
import { sellerChat } from '@/navigation/targets';
import type { MessageListItem } from '@/services/inquiry';
import { useAppDispatch, useAppSelector } from '@/state';
import { clearChatUpdated, clearMessageList, requestMessage, requestMessageMore } from '@/state/inquiry/slice';
import { callNumber, openWhatsapp } from '@/utils/handOff';
import { MessagestaticNumber, Messagestyles } from './styles';

const title = 'Received Inquiries';

const callBuyer = (item: MessageListItem) => callNumber(item.mobile_number);
const replyOnWhatsapp = (item: MessageListItem) => openWhatsapp(item.whatsapp_number, item.whatsapp_message);

interface InboxScreenProps extends Pick<ScreenProps<'EnquireListBySellerScreen'>, 'navigation'> {
  hideBackArrow?: boolean;
}

export function EnquireListBySellerScreen({ navigation, hideBackArrow }: InboxScreenProps) {
  const dispatch = useAppDispatch();
  const inbox = useInbox({
    rows: useAppSelector(state => state.inquiryReducer.messgaeData),
    firstPage: requestMessage,
    nextPage: requestMessageMore,
    clear: clearMessageList,
    keys: (search, { source }) => ({
      type: title,
      search_term: search.trim() ? search : undefined,
      source: source || undefined,
    }),
  });

  const openChat = ({ rfi_id, subject }: MessageListItem) => {
    if (!rfi_id) return;
    dispatch(clearChatUpdated());
    open(sellerChat(rfi_id, subject ?? ''));
  };

  return (
    <InboxFrame inbox={inbox} title={title} from="r" onBack={hideBackArrow ? undefined : () => navigation.goBack()}>
      <PagedList
        list={inbox.list}
        pullToRefresh={inbox.list.status === 'rows'}
        renderItem={({ item }) => (
          <ShowDataItem item={item} onPress={openChat} onCall={callBuyer} onWhatsapp={replyOnWhatsapp} />
        )}
        onEndReachedThreshold={MessagestaticNumber.thresold}
        windowSize={5}
        contentContainerStyle={Messagestyles.scrollContentContainer}
        placeholder={<RowPlaceholders />}
        empty={<NoDataFoundComponent screenName="ReciveEnquieryScreen" />}
      />
    </InboxFrame>
  );
}

/** The seller's "Inquiry" tab. */
export const MessageScreen = ({ navigation }: InboxScreenProps) => (
  <EnquireListBySellerScreen navigation={navigation} hideBackArrow />
);
