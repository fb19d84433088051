import { useRef, useState } from 'react';

import { notificationTitleConstants as titles } from '@/constants/options';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import { useAppSelector } from '@/state';
import { clearNotification, moreNotificationRequest, notificationRequest } from '@/state/product/slice';

export const NotificationTabs = [
  { _id: '1', tabName: titles.all },
  { _id: '2', tabName: titles.inquiries },
  { _id: '3', tabName: titles.buyLeads },
  { _id: '4', tabName: titles.products },
  { _id: '5', tabName: titles.profiles },
  { _id: '6', tabName: titles.others },
];

export type NotificationTab = (typeof NotificationTabs)[number];

/** Continues from the first page that the home requested. Only a tab press or new tokens request another. */
export function useNotificationList() {
  const [tab, setTab] = useState(NotificationTabs[0]);
  const [tabPresses, setTabPresses] = useState(0);
  const rows = useAppSelector(state => state.productReducer.notificationData);
  const total = useAppSelector(state => state.productReducer.notificationCount);
  const tokenTime = useAppSelector(state => state.authReducer.refressTimeStamp);

  const list = usePagedList({
    rows,
    request: page_no =>
      (page_no === 1 ? notificationRequest : moreNotificationRequest)({ limit: 10, page_no, selectedTab: tab.tabName }),
    clear: clearNotification,
    hasMore: Number(total) > rows.length,
    failsOnErrorCode: true,
    retriesOnce: true,
  });

  const loadedFor = useRef<{ tabPresses: number; tokenTime: typeof tokenTime }>(null);
  const load = () => {
    const previous = loadedFor.current;
    loadedFor.current = { tabPresses, tokenTime };
    if (!previous) list.resume();
    else if (previous.tabPresses !== tabPresses) list.load();
    else if (previous.tokenTime !== tokenTime) list.reload();
  };
  useFocusLoad(load, undefined, tabPresses);

  const pressTab = (pressed: NotificationTab) => {
    setTab(pressed);
    setTabPresses(tabPresses + 1);
  };

  return { list, tab, pressTab };
}
