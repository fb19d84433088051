import { afterEach, describe, expect, jest, test } from '@jest/globals';
import { type Action, applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all, type ForkEffect } from 'redux-saga/effects';

import { api, clearError } from './api/slice';
import { clearAuthReducer } from './auth/slice';
import { defineSlice } from './defineSlice';
import { every, ignore, latest, leading, report, showGenericError } from './worker';

interface Page {
  status_code: number | string;
  msg: string;
  data: string[];
}

const list = defineSlice({ saved: {}, notSaved: { rows: [] as string[], noData: '' } });
const requestFirst = list.trigger('FIRST', (name: string) => ({ name }));
const requestNext = list.trigger('NEXT', (name: string) => ({ name }));
const setRows = list.set('ROWS', 'rows');
const addRows = list.append('MORE_ROWS', 'rows');
const setNoData = list.set('NO_ROWS', 'noData');
const clearRows = list.clear('CLEAR', 'rows', 'noData');

/** Resolvers of the pending calls, by name. */
const waiting: Record<string, (response?: Page) => void> = {};
const call = ({ name }: { name: string }) =>
  new Promise<Page | undefined>(resolve => {
    waiting[name] = resolve;
  });

/** Resolves a pending call with a status code (null for no response) and lets the workers run. */
async function respond(name: string, status_code: number | string | null = 200) {
  waiting[name](status_code === null ? undefined : { status_code, msg: 'text', data: [name] });
  await new Promise(resolve => setTimeout(resolve));
}

jest.spyOn(console, 'warn').mockImplementation(() => {});

let stop = () => {};
afterEach(() => stop());

function storeWith(...watchers: ForkEffect<never>[]) {
  const workers = createSagaMiddleware();
  const log: string[] = [];
  const store = createStore(
    combineReducers({ list: list.reducer, apiReducer: api.reducer }),
    applyMiddleware(workers, () => next => action => {
      log.push((action as Action).type);
      return next(action);
    }),
  );
  const task = workers.run(function* () {
    yield all(watchers);
  });
  stop = () => task.cancel();
  return { ...store, log, state: () => store.getState().list, busy: () => store.getState().apiReducer.loading };
}

const done = (r: Page) => setRows(r.data);
const noData = (r: Page) => setNoData(r.msg);
const only200 = (r: Page) => r.status_code === 200;

test.each([
  ['a success', 200, {}, ['ROWS', 'API_SUCCESS'], null],
  ['no data', 204, { noData }, ['NO_ROWS', 'API_SUCCESS'], null],
  ['no data, without a handler for it', 204, {}, ['API_ERROR'], 'text'],
  ['a refused token', 401, {}, ['REQUEST_REFRESH_TOKEN', 'API_ERROR'], ''],
  ['a refused token that a later request will renew', 403, { refused: ignore }, ['API_SUCCESS'], null],
  ['a refused password', 402, { refused: report }, ['API_ERROR'], 'text'],
  ['a failure', 500, {}, ['API_ERROR'], 'text'],
  ['a failure that leaves a section empty', 500, { other: ignore }, ['API_SUCCESS'], null],
  ['a failed request', 'ERR_BAD_RESPONSE', {}, ['API_ERROR'], 'text'],
  ['a string status code', '200', {}, ['API_ERROR'], 'text'],
  ['a narrower success', 201, { accept: only200, other: noData }, ['NO_ROWS', 'API_SUCCESS'], null],
  ['no response', null, {}, ['API_ERROR'], null],
  ['no response to what the user sent', null, { noResponse: showGenericError }, ['API_ERROR'], 'Something went wrong!'],
  ['a reaction that throws', 200, { done: () => Promise.reject(Error()) }, ['API_ERROR'], Error()],
  [
    'a malformed response',
    200,
    { done: () => Promise.reject(Error()), noResponse: () => setNoData('') },
    ['NO_ROWS', 'API_ERROR'],
    Error(),
  ],
])('%s', async (_, code, options, actions, error) => {
  const store = storeWith(latest(requestFirst, { call, done, ...options }));
  store.dispatch(requestFirst('a'));
  expect(store.busy()).toBe(true);
  await respond('a', code);
  expect(store.log).toEqual(['FIRST', 'API_FETCH', ...actions]);
  expect(store.getState().apiReducer).toMatchObject({ loading: false, error });
});

test.each([
  [200, ['ROWS']],
  [401, ['REQUEST_REFRESH_TOKEN']],
  [500, ['API_ERROR']],
  [null, []],
])('a silent worker leaves the busy flag alone: %s', async (code, actions) => {
  const store = storeWith(latest(requestFirst, { call, done, busy: false }));
  store.dispatch(requestFirst('a'));
  await respond('a', code);
  expect(store.log).toEqual(['FIRST', ...actions]);
});

test.each([
  ['latest', latest, ['b'], 1],
  ['every', every, ['a'], 2],
  ['leading', leading, ['a'], 1],
])('two requests in %s mode, with responses in reverse order', async (_, mode, rows, results) => {
  const store = storeWith(mode(requestFirst, { call, done }));
  store.dispatch(requestFirst('a'));
  store.dispatch(requestFirst('b'));
  await waiting.b?.({ status_code: 200, msg: '', data: ['b'] });
  await respond('a');
  expect(store.state().rows).toEqual(rows);
  expect(store.log.filter(type => type === 'ROWS')).toHaveLength(results);
  expect(store.busy()).toBe(false);
});

describe('a next page', () => {
  const next = { call, done: (r: Page) => addRows(r.data), cancelOn: [requestFirst, clearRows] };

  test('is appended to the first', async () => {
    const store = storeWith(latest(requestFirst, { call, done }), latest(requestNext, next));
    store.dispatch(requestFirst('1'));
    await respond('1');
    store.dispatch(requestNext('2'));
    await respond('2');
    expect(store.state().rows).toEqual(['1', '2']);
  });

  test.each([true, false])('is cancelled by a new first page (busy: %s)', async busy => {
    const store = storeWith(latest(requestFirst, { call, done, busy }), latest(requestNext, next));
    store.dispatch(requestNext('old'));
    store.dispatch(requestFirst('new'));
    expect(store.busy()).toBe(busy);
    await respond('new');
    await respond('old');
    expect(store.state().rows).toEqual(['new']);
    expect(store.busy()).toBe(false);
  });

  test.each([clearRows, clearAuthReducer])('is cancelled when the list is cleared or the user signs out', async end => {
    const store = storeWith(latest(requestNext, next));
    store.dispatch(requestNext('old'));
    store.dispatch(end());
    expect(store.busy()).toBe(false);
    await respond('old');
    expect(store.state().rows).toEqual([]);
  });
});

test('an alert stays until the user dismisses it', async () => {
  const store = storeWith(every(requestFirst, { call, done }));
  for (const name of ['a', 'b', 'c']) store.dispatch(requestFirst(name));
  await respond('a', 500);
  await respond('b', 200);
  await respond('c', null);
  store.dispatch(requestFirst('d'));
  expect(store.getState().apiReducer).toMatchObject({ loading: false, error: 'text' });
  store.dispatch(clearError());
  await respond('d');
  expect(store.getState().apiReducer).toMatchObject({ loading: false, error: null });
});
