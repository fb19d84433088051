import { useState } from 'react';
import type { Action } from 'redux';

import { useAppDispatch } from '@/state';
import type { RequestStatus } from '@/state/requests';
import { useFocusLoad } from './useFocusLoad';
import { useRead } from './useRead';

export type LoadStatus = 'loading' | 'loaded' | 'empty' | 'failed';

interface LoadOptions {
  request: () => Action;
  /** Dispatched before each load and on blur. Without it, loaded content stays visible while it is refreshed. */
  clear?: () => Action;
  /** Loads again when it changes. */
  key?: string | number;
  /** Turns `loaded` into `empty`, for a success that brought nothing to show. */
  isEmpty?: boolean;
}

export interface Load {
  status: LoadStatus;
  /** Requests again without clearing. Loaded content stays visible, also if the request fails. */
  reload: () => void;
}

const statusAfter: Partial<Record<RequestStatus, LoadStatus>> = { success: 'loaded', noData: 'empty' };

/** One unpaged read, sent on focus and after a token refresh. `LoadView` renders its status. */
export function useLoad({ request, clear, key = '', isEmpty }: LoadOptions): Load {
  const dispatch = useAppDispatch();
  const read = useRead();
  const [last, setLast] = useState<{ key: typeof key; status: LoadStatus }>();

  const unlessLoaded = (status: LoadStatus) =>
    setLast(held => (held?.key === key && held.status === 'loaded' ? held : { key, status }));

  const reload = () => {
    unlessLoaded('loading');
    read.start(request(), result => {
      const status = statusAfter[result.status];
      if (status) setLast({ key, status });
      else unlessLoaded('failed');
    });
  };

  const leave = () => {
    read.cancel();
    if (!clear) return;
    setLast(undefined);
    dispatch(clear());
  };

  const enter = () => {
    if (clear) dispatch(clear());
    reload();
  };

  useFocusLoad(enter, leave, key);

  const status = last?.key === key ? last.status : 'loading';
  return { status: status === 'loaded' && isEmpty ? 'empty' : status, reload };
}
