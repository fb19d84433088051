import type { Action } from 'redux';

import type { ApiEnvelope } from '../services/answers';

/**
 * What a list's first page leaves in the store: its rows, or a text for the empty state. Without either, the screen would
 * show placeholders for ever.
 */
export function firstPage<Data>(
  fill: (data: Data) => Action,
  tell: (text: string) => Action,
  rowsOf: (data: Data) => unknown = data => data,
) {
  const explain = (answer?: { msg?: string }) => tell(answer?.msg || 'Something went wrong!');
  const hasRows = (rows: unknown) => Array.isArray(rows) && rows.length > 0;

  return {
    done: ({ data }: ApiEnvelope<Data>) => [fill(data), !hasRows(data && rowsOf(data)) && tell('No data found')],
    noData: explain,
    other: explain,
    noAnswer: () => explain(),
  };
}
