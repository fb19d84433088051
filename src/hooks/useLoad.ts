import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Action } from 'redux';

import { useAppDispatch } from '@/state';
import { hasErrorCode, type RequestStatus } from '@/state/requests';
import { useFocusLoad } from './useFocusLoad';
import { useRead } from './useRead';

export type LoadStatus = 'loading' | 'loaded' | 'empty' | 'failed';

interface LoadOptions {
  /** Returns nothing while there is nothing to load. */
  request: () => Action | false | undefined;
  /** Dispatched before each load and on blur. Without it, loaded content stays visible while it is refreshed. */
  clear?: () => Action;
  /** Loads again when it changes. */
  key?: string | number;
  /** Turns `loaded` into `empty`, for a success that brought nothing to show. */
  isEmpty?: boolean;
  /** An error code in the response ends in `empty`, after the worker's alert, instead of `failed`. */
  emptyOnErrorCode?: boolean;
  /** Once loaded, regaining focus and new tokens don't request it again. For loads without `clear`. */
  once?: boolean;
}

export interface Load {
  status: LoadStatus;
  /** Requests again without clearing. Loaded content stays visible, also if the request fails. */
  reload: () => void;
}

const statusAfter: Partial<Record<RequestStatus, LoadStatus>> = { success: 'loaded', noData: 'empty' };

const retries = new Set<() => void>();

/** Called by every "Retry", so that it also repeats what the screen reads beside the part that shows the button. */
export const repeatFailedLoads = () => retries.forEach(retry => retry());

/**
 * One unpaged read, sent on focus and after a token refresh. `LoadView` renders its status; a read beside the screen's
 * main one may ignore it.
 */
export function useLoad({ request, clear, key = '', isEmpty, emptyOnErrorCode, once }: LoadOptions): Load {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const read = useRead();
  const [last, setLast] = useState<{ key: typeof key; status: LoadStatus }>();

  const status = last?.key === key ? last.status : 'loading';

  const unlessLoaded = (next: LoadStatus) =>
    setLast(current => {
      const shown = current?.key === key ? current.status : 'loading';
      return shown === 'loaded' || shown === next ? current : { key, status: next };
    });

  const reload = () => {
    const action = request();
    // Otherwise the status of an earlier key would return with that key.
    if (!action) return setLast(current => (current?.key === key ? current : undefined));
    unlessLoaded('loading');
    read.start(action, result => {
      const next = statusAfter[result.status];
      if (next) setLast({ key, status: next });
      else unlessLoaded(emptyOnErrorCode && hasErrorCode(result) ? 'empty' : 'failed');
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
    if (!once || status !== 'loaded') reload();
  };

  useFocusLoad(enter, leave, key);

  const retry = useEffectEvent(() => {
    if (status === 'failed' && !read.isPending() && navigation.isFocused()) reload();
  });
  useEffect(() => {
    const listener = () => retry();
    retries.add(listener);
    return () => void retries.delete(listener);
  }, []);

  return { status: status === 'loaded' && isEmpty ? 'empty' : status, reload };
}
