import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Action } from 'redux';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { HeaderWithSearchandFilter } from '@/components/inbox/HeaderWithSearchandFilter';
import { PagedList } from '@/components/lists/PagedList';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { RowPlaceholders } from '@/components/placeholders/RowPlaceholders';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import type { CallLogRecord, PageQuery } from '@/services/product';
import { useAppSelector } from '@/state';
import * as product from '@/state/product/slice';
import { matchingRows } from '@/utils/records';
import { CallLogs, CallLogsShimmer } from './parts/CallLogs';
import { Contactbooktyles as styles } from './styles';

interface CallListKind {
  title: string;
  emptyState: 'CallLogsScreen' | 'ContactBookScreen';
  storeField: 'calllogData' | 'userInquiryContacts';
  firstPage: () => Action;
  nextPage: (query: PageQuery) => Action;
  clear: () => Action;
  searchedFields: (row: CallLogRecord) => (string | undefined)[];
  showsCity?: boolean;
}

const callLog: CallListKind = {
  title: 'Call Log',
  emptyState: 'CallLogsScreen',
  storeField: 'calllogData',
  firstPage: product.requestCalllog,
  nextPage: product.requestMoreCalllog,
  clear: product.clearCalllogResponse,
  searchedFields: row => [row.username],
};

const contactBook: CallListKind = {
  title: 'Contact Book',
  emptyState: 'ContactBookScreen',
  storeField: 'userInquiryContacts',
  firstPage: product.requestContactbook,
  nextPage: product.requestMoreContactbook,
  clear: product.clearContactbookResponse,
  searchedFields: row => [row.co_name, row.username, row.city],
  showsCity: true,
};

const pageSize = 10;
const noRows: CallLogRecord[] = [];

function CallList({ kind }: { kind: CallListKind }) {
  const navigation = useNavigation();
  const [search, setSearch] = useState('');
  const rows = useAppSelector(state => state.productReducer[kind.storeField].user_inquiry_call_logs ?? noRows);
  const total = useAppSelector(state => state.productReducer[kind.storeField].pagination?.total_count ?? 0);
  const list = usePagedList({
    rows,
    request: page => (page === 1 ? kind.firstPage() : kind.nextPage({ page, per_page: pageSize })),
    clear: kind.clear,
    hasMore: !search && rows.length < total && rows.length % pageSize === 0,
  });
  useFocusLoad(list.resume);

  return (
    <ScreenFrame>
      <HeaderWithSearchandFilter
        headerName={kind.title}
        searchMethod={search}
        setSearchValue={setSearch}
        onHeaderPress={() => navigation.goBack()}
      />
      <PagedList
        list={list}
        data={matchingRows(list.rows, kind.searchedFields, search)}
        renderItem={({ item }) => <CallLogs item={item} showsCity={kind.showsCity} />}
        // By the position among all rows, so that a search doesn't remount the rows that stay.
        keyExtractor={item => `${item.co_name} ${rows.indexOf(item)}`}
        onEndReachedThreshold={0.1}
        contentContainerStyle={styles.list}
        placeholder={<RowPlaceholders count={10} Row={CallLogsShimmer} />}
        empty={<NoDataFoundComponent screenName={kind.emptyState} />}
      />
    </ScreenFrame>
  );
}

export const CallLogsScreen = () => <CallList kind={callLog} />;
export const ContactBookScreen = () => <CallList kind={contactBook} />;
