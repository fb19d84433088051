import { useEffect, useRef, useState } from 'react';
import type { Action } from 'redux';

import { useAppDispatch } from '@/state';
import { cancelled, cancelRead, type RequestResult, type RequestStatus, whenSettled } from '@/state/requests';

interface RequestOptions {
  /** For reads whose argument changes: a new request replaces the pending one instead of waiting for it. */
  latestWins?: boolean;
}

interface Flight {
  /** Tells a repeat from a different request; its parts are compared by identity. */
  key: unknown[];
  start: () => Promise<{ status: RequestStatus }>;
  cancel?: () => void;
  end: (result: { status: RequestStatus }) => void;
}

/**
 * One request at a time, in the order of the calls. A repeat of the newest one is ignored, as after a double press. Once
 * one fails, those that wait behind it aren't sent, unless the component has unmounted. All of these, and what outlives
 * the component, report `cancelled`.
 */
export function useSingleFlight({ latestWins }: RequestOptions = {}) {
  const [isPending, setIsPending] = useState(false);
  /** The first one is pending, the others wait. */
  const line = useRef<Flight[]>([]);
  const isUnmounted = useRef(false);

  useEffect(() => {
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
      line.current[0]?.cancel?.();
    };
  }, []);

  const startFirst = async () => {
    const [flight] = line.current;
    const ending = flight.start();
    // A post that waited is still sent; a read is of no use any more.
    if (isUnmounted.current) flight.cancel?.();
    const result = await ending;
    if (line.current[0] !== flight) return flight.end(cancelled);

    line.current.shift();
    // Once unmounted, nothing can give an unsent text back to the user, so only a cancellation, as by signing out, counts.
    const isStopped = isUnmounted.current ? result.status === 'cancelled' : result.status !== 'success';
    // Last first: callers put an unsent text back in front of what was typed since.
    if (isStopped) for (const { end } of line.current.splice(0).reverse()) end(cancelled);
    if (line.current.length) void startFirst();
    else setIsPending(false);
    flight.end(isUnmounted.current ? cancelled : result);
  };

  const run = <Result extends { status: RequestStatus }>(
    key: unknown[],
    start: () => Promise<Result>,
    cancel?: () => void,
  ) =>
    new Promise<Result | typeof cancelled>(resolve => {
      const newest = line.current.at(-1);
      const isRepeat = newest?.key.every((part, index) => part === key[index]);
      if (isUnmounted.current || isRepeat) return resolve(cancelled);
      if (latestWins) {
        newest?.cancel?.();
        line.current = [];
      }

      line.current.push({ key, start, cancel, end: resolve as Flight['end'] });
      setIsPending(true);
      if (line.current.length === 1) void startFirst();
    });

  return { run, isPending };
}

/**
 * Dispatches a request and resolves with how it ended: `const { status } = await send(action)`. Unmounting cancels a
 * read; a post (a `submit` worker) runs to its end and still shows its failure. Pass a function if the action depends on
 * the responses to those before it.
 */
export function useRequest(options?: RequestOptions) {
  const dispatch = useAppDispatch();
  const { run, isPending } = useSingleFlight(options);

  const send = <Data = unknown, Extras = unknown>(
    action: Action | (() => Action),
  ): Promise<RequestResult<Data, Extras>> => {
    const create = typeof action === 'function' ? action : () => action;
    let request: Action | undefined;
    const start = () => {
      request = { ...create() }; // requests are tracked by identity
      const settled = whenSettled<Data, Extras>(request);
      dispatch(request);
      return settled;
    };
    return run([JSON.stringify(create())], start, () => request && cancelRead(request));
  };

  return { send, isPending };
}
