import { useEffect, useRef, useState } from 'react';
import type { Action } from 'redux';

import { useAppDispatch } from '@/state';
import { cancelled, cancelRead, type RequestResult, whenSettled } from '@/state/requests';

interface RequestOptions {
  /** For reads whose argument changes: a new request replaces the pending one instead of being ignored. */
  latestWins?: boolean;
}

/** One request at a time. One that is ignored, replaced or outlives the component reports `cancelled`. */
export function useSingleFlight({ latestWins }: RequestOptions = {}) {
  const [isPending, setIsPending] = useState(false);
  const current = useRef<{ cancel?: () => void }>(null);
  const isUnmounted = useRef(false);

  useEffect(() => {
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
      current.current?.cancel?.();
    };
  }, []);

  const run = async <Result>(start: () => Promise<Result>, cancel?: () => void) => {
    if (isUnmounted.current || (current.current && !latestWins)) return cancelled;
    current.current?.cancel?.();
    const flight = { cancel };
    current.current = flight;
    setIsPending(true);
    const result = await start();
    if (current.current !== flight) return cancelled;
    current.current = null;
    setIsPending(false);
    return isUnmounted.current ? cancelled : result;
  };

  return { run, isPending };
}

/**
 * Dispatches a request and resolves with how it ended: `const { status } = await send(action)`. Unmounting cancels a
 * read; a post (a `submit` worker) runs to its end and still shows its failure.
 */
export function useRequest(options?: RequestOptions) {
  const dispatch = useAppDispatch();
  const { run, isPending } = useSingleFlight(options);

  const send = <Data = unknown, Extras = unknown>(action: Action): Promise<RequestResult<Data, Extras>> => {
    const request = { ...action }; // requests are tracked by identity
    const start = () => {
      const settled = whenSettled<Data, Extras>(request);
      dispatch(request);
      return settled;
    };
    return run(start, () => cancelRead(request));
  };

  return { send, isPending };
}
