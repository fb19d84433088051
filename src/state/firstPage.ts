import type { Action } from 'redux';

import type { ApiEnvelope } from '@/services/envelope';
import { rowsOf } from '@/utils/records';
import { report } from './worker';

/** Stands in the store when a first page was never answered. */
export const unanswered = 'Something went wrong!';

/**
 * What a list's first page leaves in the store: its rows, or a text for the empty state. Without either, the screen would
 * show placeholders for ever.
 */
export function firstPage<Data>(
  fill: (data: Data) => Action,
  tell: (text: string) => Action | Action[],
  listIn: (data: Data) => unknown = data => data,
) {
  const explain = (answer?: { msg?: string }) => [tell(answer?.msg || unanswered)].flat();

  return {
    done: ({ data }: ApiEnvelope<Data>) => [
      fill(data),
      ...(rowsOf(data && listIn(data)).length > 0 ? [] : explain({ msg: 'No data found' })),
    ],
    noData: explain,
    other: explain,
    noResponse: () => explain(),
  };
}

/** For a first page whose failure the user is told of at once, too. */
export const withAlert = <End extends { other: (answer?: { msg?: string }) => Action[] }>(end: End) => ({
  ...end,
  other: (answer: ApiEnvelope) => [...end.other(answer), report(answer)],
});
