import type { Action } from 'redux';

import { internalServerResponseCodes, noDataResponseCodes } from '@/constants/responses';
import { type ApiEnvelope, hasCode, isRefused, isSuccess } from '@/services/envelope';

export type RequestStatus = 'success' | 'noData' | 'unauthorized' | 'failure' | 'noResponse' | 'cancelled';

/** How a request ended. Checking `status` narrows `response`. */
export type RequestResult<Data = unknown, Extras = unknown> =
  | { status: 'success'; response: ApiEnvelope<Data> & Extras }
  | { status: Exclude<RequestStatus, 'success'>; response?: Partial<ApiEnvelope<Data> & Extras> };

export const cancelled = { status: 'cancelled' } as const;

export function statusOf<Response>(
  response: Response | undefined,
  accept: (response: Response) => boolean = isSuccess,
): Exclude<RequestStatus, 'cancelled'> {
  if (!response) return 'noResponse';
  if (accept(response)) return 'success';
  if (isRefused(response)) return 'unauthorized';
  return hasCode(response, noDataResponseCodes) ? 'noData' : 'failure';
}

/** No response, an HTTP error or a server error: whether there is any data is unknown. */
export function isOutage({ status, response }: RequestResult) {
  if (status !== 'failure') return status === 'noResponse';
  // Some services replace an HTTP error's code by 0.
  const isCoded = typeof response?.status_code === 'number' && response.status_code !== 0;
  return !isCoded || hasCode(response, internalServerResponseCodes);
}

/** The service refused the request, which some use for "none". */
export const hasErrorCode = (result: RequestResult) => result.status === 'failure' && !isOutage(result);

interface Pending {
  listeners: ((result: RequestResult) => void)[];
  /** One for each worker that may be stopped early. */
  cancels: (() => void)[];
  hasWorker: boolean;
}

const pending = new Map<Action, Pending>();

function track(request: Action) {
  const entry = pending.get(request) ?? { listeners: [], cancels: [], hasWorker: false };
  pending.set(request, entry);
  return entry;
}

function settle(request: Action, result: RequestResult) {
  const entry = pending.get(request);
  pending.delete(request);
  entry?.listeners.forEach(listener => listener(result));
}

/** Registers a worker for a request. When several handle one action, the first one's result counts. */
export function startWork(request: Action) {
  const entry = track(request);
  const isFirst = !entry.hasWorker;
  entry.hasWorker = true;
  return {
    onCancel: (cancel: () => void) => void entry.cancels.push(cancel),
    end: (result: RequestResult) => isFirst && settle(request, result),
  };
}

/** Resolves once the store holds the result. Call it right before dispatching the request, or while it is pending. */
export function whenSettled<Data = unknown, Extras = unknown>(request: Action) {
  const entry = track(request);
  // A `leading` worker that is busy never picks the request up.
  void Promise.resolve().then(() => entry.hasWorker || settle(request, cancelled));
  return new Promise<RequestResult>(resolve => entry.listeners.push(resolve)) as Promise<RequestResult<Data, Extras>>;
}

/** Keeps a pending read's response out of the store. Has no effect on a post. */
export const cancelRead = (request: Action) => pending.get(request)?.cancels.forEach(cancel => cancel());

/** The newest pending request of an action type, whoever dispatched it. */
export const pendingRequest = (type: string) => [...pending.keys()].reverse().find(request => request.type === type);
