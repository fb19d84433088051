import { expect } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';
import type { Action } from 'redux';

import { appStore } from '../src/state/store';
import { holdReply, ok, received, replies } from './server';

/** A paged list: the actions for its first and next page, its endpoint, a response builder and a row getter. */
export type PagedCase = [
  name: string,
  first: Action,
  more: Action,
  path: string,
  data: (rows: object[]) => unknown,
  rows: () => unknown,
];

/** A row that fits the shape of any list. */
const rowOf = (mark: number) => ({ mark, product_data: {}, requirement_decoded: {} });

/** Checks that the next page is appended, and ignored if it arrives after the list has been reloaded. */
export async function checkPaging(...[, first, more, path, data, rows]: PagedCase) {
  const loadPage = async (request: Action, row: number, expected: number[]) => {
    replies[path] = ok(data([rowOf(row)]));
    appStore.dispatch(request);
    await waitFor(() => expect(rows()).toMatchObject(expected.map(rowOf)));
  };
  await loadPage(first, 1, [1]);
  await loadPage(more, 2, [1, 2]);

  const requestCount = received.length;
  const release = holdReply(path, ok(data([rowOf(3)])));
  appStore.dispatch(more);
  await waitFor(() => expect(received).toHaveLength(requestCount + 1));
  await loadPage(first, 4, [4]);
  await release();
  expect(rows()).toMatchObject([rowOf(4)]);
}
