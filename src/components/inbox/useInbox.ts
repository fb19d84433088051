import { useRef, useState } from 'react';
import type { Action } from 'redux';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import type { InboxFilters } from '@/services/buyLead';
import { useAppSelector } from '@/state';
import type { SheetHandle } from '../overlays/Sheet';
import { type InboxTab, inboxTabs } from './BuyLeadTabComponent';
import { type InboxFilter, unfiltered } from './inboxFilter';

const pageSize = 10;

interface InboxOptions<Row, Keys> {
  rows: Row[];
  /** Pass it if the service reports a total. */
  hasMore?: boolean;
  firstPage: (query: InboxFilters & Keys) => Action;
  nextPage: (query: InboxFilters & Keys) => Action;
  clear: () => Action;
  /** The caller's own request keys. Page, tab, dates, location and label are added here. */
  keys: (search: string, filter: InboxFilter) => Keys;
}

/** A paged list that reloads on focus and whenever search text, tab or filter change. `InboxFrame` renders its controls. */
export function useInbox<Row, Keys extends object>(options: InboxOptions<Row, Keys>) {
  const { rows, hasMore, firstPage, nextPage, clear, keys } = options;
  const [search, setSearch] = useState('');
  const [tab, setTab] = useState<InboxTab>(inboxTabs[0]);
  const [filter, setFilter] = useState(() => unfiltered({}));
  const [reloads, setReloads] = useState(0);
  const sheet = useRef<SheetHandle>(null);

  // Only a rising flag reloads: a row press resets it, which must not empty the list.
  const chatUpdated = useAppSelector(state => state.inquiryReducer.chatUpdated);
  const [wasChatUpdated, setWasChatUpdated] = useState(chatUpdated);
  if (chatUpdated !== wasChatUpdated) {
    setWasChatUpdated(chatUpdated);
    if (chatUpdated) setReloads(reloads + 1);
  }

  const request = (page: number) =>
    (page === 1 ? firstPage : nextPage)({
      page_no: page,
      limit: pageSize,
      date_from: filter.date_from || undefined,
      date_to: filter.date_to || undefined,
      location: filter.location || undefined,
      label: filter.label || undefined,
      ...keys(search, filter),
      selectedTab: tab.tabName,
    });
  const list = usePagedList({ rows, request, clear, pageSize, hasMore });
  useFocusLoad(list.load, list.clear, `${reloads} ${tab._id} ${search}`);

  return {
    list,
    search,
    setSearch,
    tab,
    pressTab: (pressed: InboxTab) => (pressed.tabName === 'More' ? sheet.current?.open() : setTab(pressed)),
    sheet,
    filter,
    /** Reloads even if the filter is unchanged. */
    applyFilter: (applied: InboxFilter) => {
      setFilter(applied);
      setReloads(count => count + 1);
    },
  };
}

export type Inbox = Omit<ReturnType<typeof useInbox>, 'list'>;
