import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Action } from 'redux';

import { useAppDispatch } from '@/state';
import { hasErrorCode, pendingRequest, type RequestResult } from '@/state/requests';
import { useRead } from './useRead';

export type ListStatus = 'loading' | 'rows' | 'empty' | 'failed';

interface PagedListOptions<Row> {
  /** The rows in the store. */
  rows: Row[];
  /** Page 1 replaces the rows, later pages append. */
  request: (page: number) => Action;
  clear: () => Action | Action[];
  pageSize?: number;
  /** Pass it if the service reports a total; otherwise a full last page implies another one. */
  hasMore?: boolean;
  /**
   * An error code in the response ends in `failed` too. By default it ends in `empty`, after the worker's alert. No
   * response, an HTTP error or a server error always ends in `failed`.
   */
  failsOnErrorCode?: boolean;
  /** A first page that fails is requested once more before the list ends in `failed`. */
  retriesOnce?: boolean;
}

export interface PagedRows<Row> {
  /** Empty until `load`, `reload` or `resume` is called, so that another screen's rows never flash up. */
  rows: Row[];
  status: ListStatus;
  isLoadingMore: boolean;
  /** Clears the list and requests page 1. */
  load: () => void;
  /** Requests page 1; the rows stay visible until it arrives. */
  reload: () => void;
  /** Continues from a first page requested elsewhere, stored or still pending. Requests it only if there is none. */
  resume: () => void;
  /** Requests the next page again if it failed. For a list that keeps its rows when new tokens arrive. */
  retryPage: () => void;
  /** Ignored while a page is pending and after an empty page; a failed page is requested again. */
  loadMore: () => void;
  clear: () => void;
}

type Phase = 'idle' | 'firstPage' | 'nextPage' | 'done' | 'failed';

const noRows: never[] = [];
const statusWithoutRows = {
  idle: 'loading',
  firstPage: 'loading',
  nextPage: 'loading',
  done: 'empty',
  failed: 'failed',
} as const;

const wasServed = ({ status }: RequestResult) => status === 'success' || status === 'noData';

/** Keep it fresh with `useFocusLoad(list.load, list.clear, filter)` and render it with `PagedList`. */
export function usePagedList<Row>(options: PagedListOptions<Row>): PagedRows<Row> {
  const { rows, request, pageSize = 10, failsOnErrorCode, retriesOnce } = options;
  const hasMore = options.hasMore ?? (rows.length > 0 && rows.length % pageSize === 0);
  const dispatch = useAppDispatch();
  const read = useRead();
  const [phase, setPhase] = useState<Phase>('idle');
  /** False while the rows are what another screen left in the store: a failed first page replaces those by "Retry". */
  const [hasLoaded, setHasLoaded] = useState(false);
  /** How many pages make up the rows; an estimate for those of another screen. A page may hold any number of them. */
  const pageCount = useRef(Math.ceil(rows.length / pageSize));
  /** The row count when the latest page was requested. If serving it added nothing, the list has ended. */
  const lastRequest = useRef({ rowCount: 0, wasServed: false });
  const isEndQueued = useRef(false);
  /** After `clear`, `rows` is stale until the next render. */
  const clearedRows = useRef<Row[]>(null);

  /** True if the user has reached the end, but the next page failed or is still pending. */
  const isWaitingAtEnd = () => {
    const { rowCount, wasServed } = lastRequest.current;
    return rowCount > 0 && rowCount === rows.length && !wasServed;
  };

  const restart = (next: Phase) => {
    lastRequest.current = { rowCount: 0, wasServed: false };
    isEndQueued.current = false;
    setPhase(next);
  };

  const settle = (result: RequestResult) => {
    const isDone = wasServed(result) || (hasErrorCode(result) && !failsOnErrorCode);
    if (isDone) setHasLoaded(true);
    // Nothing else replaces the pages that are there.
    if (result.status === 'success') pageCount.current = 1;
    setPhase(isDone ? 'done' : 'failed');
  };

  const onFirstPage = (result: RequestResult) => {
    const hasFailed = result.status === 'failure' || result.status === 'noResponse';
    if (hasFailed && retriesOnce) read.start(request(1), settle);
    else settle(result);
  };

  const reload = () => {
    const isAtEnd = isWaitingAtEnd();
    restart('firstPage');
    // FlatList won't report the end of equally long content again.
    isEndQueued.current = isAtEnd;
    read.start(request(1), onFirstPage);
  };

  const clear = () => {
    read.cancel();
    restart('idle');
    setHasLoaded(false);
    clearedRows.current = rows;
    for (const action of [options.clear()].flat()) dispatch(action);
  };

  const resume = () => {
    const pending = pendingRequest(request(1).type);
    const hasRows = rows.length > 0 && rows !== clearedRows.current;
    if (!pending && !hasRows) return reload();
    if (!pending && isWaitingAtEnd()) return loadMore();
    pageCount.current = Math.ceil(rows.length / pageSize);
    restart(pending ? 'firstPage' : 'done');
    setHasLoaded(hasRows);
    if (pending) read.join(pending, onFirstPage);
    else read.cancel();
  };

  const shown = phase === 'idle' || (phase === 'failed' && !hasLoaded) ? noRows : rows;

  const loadMore = () => {
    // FlatList also reports the end of its placeholders and empty states.
    if (!hasMore || shown.length === 0) return;
    const hasGrown = rows.length !== lastRequest.current.rowCount;
    if (read.isPending()) {
      // FlatList fires onEndReached only once per content length, possibly before the new page's request has settled.
      if (hasGrown) isEndQueued.current = true;
      return;
    }
    if (lastRequest.current.wasServed && !hasGrown) return;

    const rowCount = rows.length;
    lastRequest.current = { rowCount, wasServed: false };
    setPhase('nextPage');
    const onPage = (result: RequestResult) => {
      lastRequest.current = { rowCount, wasServed: wasServed(result) };
      if (wasServed(result)) pageCount.current++;
      setPhase('done');
    };
    read.start(request(pageCount.current + 1), onPage, false);
  };

  const loadQueuedPage = useEffectEvent(() => {
    if (!isEndQueued.current) return;
    isEndQueued.current = false;
    loadMore();
  });
  useEffect(() => {
    if (phase === 'done') loadQueuedPage();
  }, [phase]);

  return {
    rows: shown,
    status: shown.length > 0 ? 'rows' : statusWithoutRows[phase],
    isLoadingMore: phase === 'nextPage',
    load: () => {
      clear();
      reload();
    },
    reload,
    resume,
    retryPage: () => isWaitingAtEnd() && loadMore(),
    loadMore,
    clear,
  };
}
