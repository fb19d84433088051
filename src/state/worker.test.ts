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
const askFirst = list.ask('FIRST', (name: string) => ({ name }));
const askNext = list.ask('NEXT', (name: string) => ({ name }));
const setRows = list.set('ROWS', 'rows');
const addRows = list.append('MORE_ROWS', 'rows');
const setNoData = list.set('NO_ROWS', 'noData');
const clearRows = list.clear('CLEAR', 'rows', 'noData');

/** The calls that wait for their answer, by name. */
const waiting: Record<string, (answer?: Page) => void> = {};
const call = ({ name }: { name: string }) =>
  new Promise<Page | undefined>(resolve => {
    waiting[name] = resolve;
  });

/** Answers a waiting call with a code, or with nothing, and lets the workers run. */
async function answer(name: string, status_code: number | string | null = 200) {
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
  ['no data where data was due', 204, {}, ['API_ERROR'], 'text'],
  ['a refused token', 401, {}, ['REQUEST_REFRESH_TOKEN', 'API_ERROR'], ''],
  ['a refused token that a later request will renew', 403, { refused: ignore }, ['API_SUCCESS'], null],
  ['a refused password', 402, { refused: report }, ['API_ERROR'], 'text'],
  ['a failure', 500, {}, ['API_ERROR'], 'text'],
  ['a failure that leaves a section empty', 500, { other: ignore }, ['API_SUCCESS'], null],
  ['a failed request', 'ERR_BAD_RESPONSE', {}, ['API_ERROR'], 'text'],
  ['a code in a text', '200', {}, ['API_ERROR'], 'text'],
  ['a narrower success', 201, { accept: only200, other: noData }, ['NO_ROWS', 'API_SUCCESS'], null],
  ['no answer', null, {}, ['API_ERROR'], null],
  ['no answer to what the user sent', null, { noResponse: showGenericError }, ['API_ERROR'], 'Something went wrong!'],
  ['a reaction that throws', 200, { done: () => Promise.reject(Error()) }, ['API_ERROR'], Error()],
  [
    'an answer of a wrong shape',
    200,
    { done: () => Promise.reject(Error()), noResponse: () => setNoData('') },
    ['NO_ROWS', 'API_ERROR'],
    Error(),
  ],
])('%s', async (_, code, options, actions, error) => {
  const store = storeWith(latest(askFirst, { call, done, ...options }));
  store.dispatch(askFirst('a'));
  expect(store.busy()).toBe(true);
  await answer('a', code);
  expect(store.log).toEqual(['FIRST', 'API_FETCH', ...actions]);
  expect(store.getState().apiReducer).toMatchObject({ loading: false, error });
});

test.each([
  [200, ['ROWS']],
  [401, ['REQUEST_REFRESH_TOKEN']],
  [500, ['API_ERROR']],
  [null, []],
])('a silent worker leaves the busy flag alone: %s', async (code, actions) => {
  const store = storeWith(latest(askFirst, { call, done, busy: false }));
  store.dispatch(askFirst('a'));
  await answer('a', code);
  expect(store.log).toEqual(['FIRST', ...actions]);
});

test.each([
  ['latest', latest, ['b'], 1],
  ['every', every, ['a'], 2],
  ['leading', leading, ['a'], 1],
])('two requests in %s mode, answered in reverse', async (_, mode, rows, results) => {
  const store = storeWith(mode(askFirst, { call, done }));
  store.dispatch(askFirst('a'));
  store.dispatch(askFirst('b'));
  await waiting.b?.({ status_code: 200, msg: '', data: ['b'] });
  await answer('a');
  expect(store.state().rows).toEqual(rows);
  expect(store.log.filter(type => type === 'ROWS')).toHaveLength(results);
  expect(store.busy()).toBe(false);
});

describe('a next page', () => {
  const next = { call, done: (r: Page) => addRows(r.data), cancelOn: [askFirst, clearRows] };

  test('is added to the first', async () => {
    const store = storeWith(latest(askFirst, { call, done }), latest(askNext, next));
    store.dispatch(askFirst('1'));
    await answer('1');
    store.dispatch(askNext('2'));
    await answer('2');
    expect(store.state().rows).toEqual(['1', '2']);
  });

  test.each([true, false])('is dropped for a new first page, whose worker is busy: %s', async busy => {
    const store = storeWith(latest(askFirst, { call, done, busy }), latest(askNext, next));
    store.dispatch(askNext('old'));
    store.dispatch(askFirst('new'));
    expect(store.busy()).toBe(busy);
    await answer('new');
    await answer('old');
    expect(store.state().rows).toEqual(['new']);
    expect(store.busy()).toBe(false);
  });

  test.each([clearRows, clearAuthReducer])('is dropped when the list is cleared or the user signs out', async end => {
    const store = storeWith(latest(askNext, next));
    store.dispatch(askNext('old'));
    store.dispatch(end());
    expect(store.busy()).toBe(false);
    await answer('old');
    expect(store.state().rows).toEqual([]);
  });
});

test('an alert stays until the user has read it', async () => {
  const store = storeWith(every(askFirst, { call, done }));
  for (const name of ['a', 'b', 'c']) store.dispatch(askFirst(name));
  await answer('a', 500);
  await answer('b', 200);
  await answer('c', null);
  store.dispatch(askFirst('d'));
  expect(store.getState().apiReducer).toMatchObject({ loading: false, error: 'text' });
  store.dispatch(clearError());
  await answer('d');
  expect(store.getState().apiReducer).toMatchObject({ loading: false, error: null });
});
