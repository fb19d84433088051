import type { Action } from 'redux';

import { genericError } from '@/constants/responses';
import type { ApiEnvelope } from '@/services/envelope';
import { rowsOf } from '@/utils/records';
import { report } from './worker';

/** Stores a list's first page, or the reason why there is none. No data empties the list; a failure keeps its rows. */
export function firstPage<Data>(
  fill: (data: Data) => Action,
  setMessage: (text: string) => Action | Action[],
  listIn: (data: Data) => unknown = data => data,
) {
  const explain = (response?: { msg?: string }) => [setMessage(response?.msg || genericError)].flat();
  const noData = (response?: { msg?: string }) => explain({ msg: response?.msg || 'No data found' });

  return {
    done: ({ data }: ApiEnvelope<Data>) => [fill(data), ...(rowsOf(data && listIn(data)).length > 0 ? [] : noData())],
    // null resets the field; undefined would be stored as it is.
    noData: (response?: { msg?: string }) => [fill(null as Data), ...noData(response)],
    other: explain,
    noResponse: () => explain(),
  };
}

/** Also shows a failed first page's message in an alert. */
export const withAlert = <End extends { other: (response?: { msg?: string }) => Action[] }>(end: End) => ({
  ...end,
  other: (response: ApiEnvelope) => [...end.other(response), report(response)],
});
