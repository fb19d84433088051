import { useEffect } from 'react';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import type { ListHeaderFilter } from '@/components/inbox/HeaderFilterSheets';
import { HeaderWithSearchandFilter } from '@/components/inbox/HeaderWithSearchandFilter';
import { ShowDataItem } from '@/components/inbox/ShowDataItem';
import { useLeadActions } from '@/components/leads/useLeadActions';
import { useScreenEvents } from '@/hooks/useScreenEvents';
import type { ScreenProps } from '@/navigation';
import type { BuyLeadListItem } from '@/services/buyLead';
import { useAppDispatch } from '@/state';
import { clearChatUpdated } from '@/state/inquiry/slice';
import { LeadList } from './LeadList';
import { useLeadInbox } from './useLeadInbox';

const screenTag = 'BuyLeadScreen';

/** The older lead inbox: compact rows, no tabs, and a filter for dates and location only. */
export function BuyLeadScreen({ navigation }: ScreenProps<'BuyLeadScreen'>) {
  const dispatch = useAppDispatch();
  const track = useScreenEvents(screenTag);
  const { list, search, setSearch, sheet, filter, applyFilter } = useLeadInbox();

  const { onLeadPress } = useLeadActions({ screenTag, onChatCheck: () => track('buyleads_chatwindowopen_Account') });
  const onMsgItemPress = (lead: BuyLeadListItem) => {
    dispatch(clearChatUpdated());
    onLeadPress(lead);
  };

  const setFilterJson = ({ date_from, date_to, location }: ListHeaderFilter) => {
    track('buyleads_filter_account', { location: '', keyword_name: search });
    applyFilter({ date_from, date_to, location });
  };

  const onPressHeader = () => navigation.goBack();
  useEffect(() => () => void dispatch(clearChatUpdated()), [dispatch]);

  return (
    <ScreenFrame>
      <HeaderWithSearchandFilter
        headerName="Buy Trade Leads"
        onHeaderPress={onPressHeader}
        searchMethod={search}
        setSearchValue={setSearch}
        newShowBuyLeadFilter
        onNewBuyLeadFilterPress={() => sheet.current?.open()}
        refRBSheet={sheet}
        filterJson={{ ...filter }}
        setFilterJson={setFilterJson}
      />
      <LeadList
        list={list}
        renderItem={({ item }) => (
          <ShowDataItem
            item={item}
            isRead={item.type === 'LEAD' && item.view_status === 'READ'}
            onPress={onMsgItemPress}
          />
        )}
      />
    </ScreenFrame>
  );
}
