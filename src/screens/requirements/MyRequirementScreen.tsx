import { ScreenFrame } from '@/components/base/ScreenFrame';
import { MessagestaticNumber } from '@/components/inbox/Message.styles';
import { PagedList } from '@/components/lists/PagedList';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { RowPlaceholders } from '@/components/placeholders/RowPlaceholders';
import type { ScreenProps } from '@/navigation';
import type { MessageListItem } from '@/services/inquiry';
import { ReciveInquiryChat } from './parts/ReciveInquiryChat';
import { useRequirementSearch } from './useRequirementSearch';
import { useMyRequirements } from './useMyRequirements';

const searchedFields = ({ message, name, co_name }: MessageListItem) => (message == null ? [co_name] : [name, co_name]);

const renderItem = ({ item }: { item: MessageListItem }) => <ReciveInquiryChat item={item} />;

/** The conversations that sellers have opened on the user's buy requirements. */
export function MyRequirementScreen({ navigation }: ScreenProps<'MyRequirementScreen'>) {
  const list = useMyRequirements();
  const { header, matching, keyOf } = useRequirementSearch(list.rows, searchedFields, () => navigation.goBack());
  const isNarrowed = matching.length !== list.rows.length;

  return (
    <ScreenFrame header={header}>
      <PagedList
        list={isNarrowed ? { ...list, loadMore: () => {} } : list}
        data={matching}
        keyExtractor={keyOf}
        renderItem={renderItem}
        onEndReachedThreshold={MessagestaticNumber.thresold}
        placeholder={<RowPlaceholders />}
        empty={<NoDataFoundComponent screenName="AccountEnquireScreen" />}
      />
    </ScreenFrame>
  );
}
