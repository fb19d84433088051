import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Action } from 'redux';

import { apiTimeOut } from '@/constants/responses';
import { useAppDispatch } from '@/state';
import { whenSettled } from '@/state/worker';

interface PagedListOptions<Row> {
  /** What the store holds of the list. */
  rows: Row[];
  /** The request for a page: the first one replaces the rows, further ones add to them. */
  ask: (page: number) => Action;
  clear: () => Action;
  /** Rows a page. */
  size?: number;
  /** Where the service tells it; otherwise a full last page promises another one. */
  hasMore?: boolean;
}

export interface Pages<Row> {
  rows: Row[];
  /** The first page is under way, or about to be asked for. */
  isLoading: boolean;
  isLoadingMore: boolean;
  /** Starts anew with the first page. */
  load: () => void;
  /** For the end of the list. Does nothing while a page is under way; asks again for one that has failed. */
  loadMore: () => void;
  clear: () => void;
}

/** A list that comes in pages. `useFocusLoad(list.load, list.clear, filter)` keeps it fresh, `PagedList` draws it. */
export function usePagedList<Row>(options: PagedListOptions<Row>): Pages<Row> {
  const { rows, ask, clear, size = 10 } = options;
  const hasMore = options.hasMore ?? (rows.length > 0 && rows.length % size === 0);
  const dispatch = useAppDispatch();
  // A screen may go on from rows that are there when it opens.
  const [underWay, setUnderWay] = useState<'first' | 'more' | null>(rows.length ? null : 'first');
  const current = useRef<Action>(null);
  const patience = useRef<ReturnType<typeof setTimeout>>(undefined);
  const heldBefore = useRef(0);
  const isEndSeen = useRef(false);

  const turnTo = (request: Action | null, next: typeof underWay) => {
    clearTimeout(patience.current);
    current.current = request;
    setUnderWay(next);
  };

  const request = async (page: number) => {
    const action = ask(page);
    turnTo(action, page === 1 ? 'first' : 'more');
    heldBefore.current = page === 1 ? 0 : rows.length;
    const ended = whenSettled(action);
    dispatch(action);
    const isRefused = await ended;
    if (current.current !== action) return;
    const rest = () => turnTo(null, null);
    // New tokens start the list anew. Until they come, an empty list has nothing to say.
    if (isRefused && page === 1) patience.current = setTimeout(rest, apiTimeOut);
    else rest();
  };

  const empty = () => {
    turnTo(null, 'first');
    dispatch(clear());
  };

  const loadMore = () => {
    if (!hasMore) return;
    if (!current.current && !underWay) request(Math.ceil(rows.length / size) + 1);
    // A list tells its end once. It may do so when the page has arrived, but its request isn't through yet.
    else if (rows.length > heldBefore.current) isEndSeen.current = true;
  };
  const goOn = useEffectEvent(() => {
    if (isEndSeen.current) loadMore();
    isEndSeen.current = false;
  });
  useEffect(() => {
    if (!underWay) goOn();
  }, [underWay]);

  return {
    rows,
    isLoading: underWay === 'first',
    isLoadingMore: underWay === 'more',
    load: () => {
      empty();
      request(1);
    },
    loadMore,
    clear: empty,
  };
}
