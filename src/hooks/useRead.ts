import { type RefObject, useEffect, useRef } from 'react';
import type { Action } from 'redux';

import { apiTimeOut } from '@/constants/responses';
import { type AppState, useAppStore } from '@/state';
import { cancelRead, pendingRequest, type RequestResult, whenSettled } from '@/state/requests';

type OnEnd = (result: RequestResult) => void;

interface Read {
  /** The request, if this hook dispatched it. */
  own?: Action;
  timer?: ReturnType<typeof setTimeout>;
}

function drop(read: RefObject<Read | null>) {
  const { own, timer } = read.current ?? {};
  read.current = null;
  clearTimeout(timer);
  if (own) cancelRead(own);
}

/** The refresh worker drops requests for one timeout after a refresh. */
export const canRefresh = ({ authReducer }: AppState) =>
  Date.now() - Number(new Date(authReducer.refressTimeStamp ?? 0)) > apiTimeOut;

/** One pending read: the next one replaces it. `onEnd` isn't called once it is replaced or cancelled here. */
export function useRead() {
  const { dispatch, getState } = useAppStore();
  const current = useRef<Read>(null);

  const cancel = () => drop(current);
  useEffect(() => () => drop(current), []);

  const watch = async (request: Action, onEnd: OnEnd, { isOwn = false, awaitsTokens = true } = {}) => {
    cancel();
    const read: Read = { own: isOwn ? request : undefined };
    current.current = read;
    const settled = whenSettled(request);
    if (isOwn) dispatch(request);
    let result = await settled;

    // If another screen's request replaced this one, that one fills the store.
    while (result.status === 'cancelled' && current.current === read) {
      const successor = pendingRequest(request.type);
      if (!successor) break;
      result = await whenSettled(successor);
    }
    if (current.current !== read) return;

    const end = () => {
      current.current = null;
      onEnd(result);
    };
    // New tokens reload the screen, so keep the placeholders up while they may still come.
    if (result.status === 'unauthorized' && awaitsTokens && canRefresh(getState())) {
      read.timer = setTimeout(end, apiTimeOut);
    } else end();
  };

  return {
    start: (action: Action, onEnd: OnEnd, awaitsTokens = true) =>
      void watch({ ...action }, onEnd, { isOwn: true, awaitsTokens }),
    /** Waits for a request that something else dispatched. */
    join: (request: Action, onEnd: OnEnd) => void watch(request, onEnd),
    cancel,
    isPending: () => current.current !== null,
  };
}
