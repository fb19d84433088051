import { useEffect, useState } from 'react';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { HeaderWithSearchandFilter } from '@/components/inbox/HeaderWithSearchandFilter';
import { isMissedCall, MaskingInquiries } from '@/components/inbox/MaskingInquiries';
import { PagedList } from '@/components/lists/PagedList';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { RowPlaceholders } from '@/components/placeholders/RowPlaceholders';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import type { ScreenProps } from '@/navigation';
import type { MissedCallRecord } from '@/services/home';
import { useAppSelector, useAppStore } from '@/state';
import { clearMisscall, requestMisscall, requestMisscallLoadMore, setMisscall } from '@/state/home/slice';
import { matchingRows } from '@/utils/records';
import { CallAlertTab } from './parts/CallAlertTab';
import { maskingInquiriesStaticNumber as numbers, maskingInquiriesStyles as styles } from './styles';

const tabs = ['All', 'Missed', 'Received'];
const searchedFields = (row: MissedCallRecord) => [row.sender_name, row.sender_co_name, row.sender_city];
const limit = 10;

/** The calls that reached the seller through the marketplace. */
export function MaskingInquiriesScreen({ route, navigation }: ScreenProps<'MaskingInquiriesScreen'>) {
  const { from, searchContactbook = '' } = route.params ?? {};
  const { dispatch, getState } = useAppStore();
  const [search, setSearch] = useState('');
  const [tab, setTab] = useState(tabs[0]);
  const [tabPresses, setTabPresses] = useState(0);

  const rows = useAppSelector(state => state.homeReducer.misscall);
  const matching = matchingRows(rows, searchedFields, search || searchContactbook);
  const list = usePagedList({
    rows,
    request: page_no => (page_no === 1 ? requestMisscall : requestMisscallLoadMore)({ limit, page_no, filter: tab }),
    clear: clearMisscall,
    hasMore: matching.length < rows.length ? false : undefined,
  });
  // No clearing on focus: the rows that the home loaded stay until the first page arrives.
  useFocusLoad(list.reload, undefined, tabPresses);
  // The paid home shows the same store field as "Missed Calls", so no received call may stay behind.
  useEffect(
    () => () => void dispatch(setMisscall(getState().homeReducer.misscall.filter(isMissedCall))),
    [dispatch, getState],
  );

  const getCallList = (pressed: string) => {
    list.clear();
    setTab(pressed);
    setTabPresses(tabPresses + 1);
  };

  return (
    <ScreenFrame>
      {from !== 'MessageScreen' && (
        <HeaderWithSearchandFilter
          headerName="Call Alerts"
          searchMethod={search}
          setSearchValue={setSearch}
          onHeaderPress={() => navigation.goBack()}
        />
      )}
      <CallAlertTab data={tabs} selectedCallTab={tab} onPressCallTab={getCallList} />
      <PagedList
        list={list}
        data={list.status === 'rows' ? matching : list.rows}
        renderItem={({ item }) => <MaskingInquiries item={item} />}
        keyExtractor={item => String(rows.indexOf(item))}
        onEndReachedThreshold={numbers.reachedThresold}
        contentContainerStyle={[styles.list, matching.length > 0 && styles.sideMargins]}
        placeholder={<RowPlaceholders />}
        empty={<NoDataFoundComponent screenName="MaskingInquiriesScreen" />}
      />
    </ScreenFrame>
  );
}
