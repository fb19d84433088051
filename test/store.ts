import { expect } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';
import type { Action } from 'redux';

import { clearAuthReducer } from '../src/state/auth/slice';
import { resetLogin } from '../src/state/defineSlice';
import { appStore } from '../src/state/store';
import { holdReply, ok, received, replies } from './server';

/** Ends what is under way and puts the whole store back. */
export function resetStore() {
  appStore.dispatch(clearAuthReducer());
  appStore.dispatch({ type: resetLogin });
}

/** A list of the store: its requests for the first and a further page, what answers them, and the rows it then holds. */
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

/** A further page is added to the first. One that comes after the list has started anew is dropped. */
export async function playPages(...[, first, more, path, data, rows]: PagedCase) {
  const ask = async (request: Action, row: number, held: number[]) => {
    replies[path] = ok(data([rowOf(row)]));
    appStore.dispatch(request);
    await waitFor(() => expect(rows()).toMatchObject(held.map(rowOf)));
  };
  await ask(first, 1, [1]);
  await ask(more, 2, [1, 2]);

  const asked = received.length;
  const letCome = holdReply(path, ok(data([rowOf(3)])));
  appStore.dispatch(more);
  await waitFor(() => expect(received).toHaveLength(asked + 1));
  await ask(first, 4, [4]);
  await letCome();
  expect(rows()).toMatchObject([rowOf(4)]);
}
