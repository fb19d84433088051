import { expect, test } from '@jest/globals';
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider, useSelector } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all } from 'redux-saga/effects';

import { api } from '@/state/api/slice';
import { auth, refreshTokenTimeStam } from '@/state/auth/slice';
import { defineSlice } from '@/state/defineSlice';
import { ignore, latest } from '@/state/worker';
import { useFocusLoad } from './useFocusLoad';
import { type PagedRows, usePagedList } from './usePagedList';

const slice = defineSlice({ saved: {}, notSaved: { rows: [] as number[] } });
const query = (page: number, filter: string) => ({ page, filter });
const first = slice.ask('FIRST', query);
const next = slice.ask('NEXT', query);
const setRows = slice.set('ROWS', 'rows');
const addRows = slice.append('MORE_ROWS', 'rows');
const clear = slice.clear('CLEAR', 'rows');

/** A screen with a list of two rows a page, whose requests wait for `answer`. */
function open() {
  const asked: string[] = [];
  let reply: (answer: object) => void;
  const call = ({ page, filter }: ReturnType<typeof query>) => {
    asked.push(`${filter}${page}`);
    return new Promise<{ data: number[] }>(resolve => (reply = resolve as typeof reply));
  };
  const workers = createSagaMiddleware();
  const store = createStore(
    combineReducers({ slice: slice.reducer, apiReducer: api.reducer, authReducer: auth.reducer }),
    applyMiddleware(workers),
  );
  workers.run(function* () {
    yield all([
      latest(first, { call, done: r => setRows(r.data), other: ignore, cancelOn: [clear] }),
      latest(next, { call, done: r => addRows(r.data), other: ignore, cancelOn: [first, clear] }),
    ]);
  });

  let isFocused = true;
  const on: Record<string, () => void> = {};
  const navigation = {
    isFocused: () => isFocused,
    addListener: (event: string, listener: () => void) => {
      on[event] = listener;
      return () => delete on[event];
    },
  };
  let list!: PagedRows<number>;
  function Screen({ filter }: { filter: string }) {
    list = usePagedList({
      rows: useSelector((state: { slice: { rows: number[] } }) => state.slice.rows),
      request: page => (page === 1 ? first : next)(page, filter),
      clear,
      pageSize: 2,
    });
    useFocusLoad(list.load, list.clear, filter);
    return null;
  }
  const draw = (filter: string) => (
    <Provider store={store}>
      <NavigationContext value={navigation as never}>
        <Screen filter={filter} />
      </NavigationContext>
    </Provider>
  );
  const screen = render(draw('a'));

  return {
    asked,
    now: () => [list.rows, list.status === 'loading' ? 'first' : list.isLoadingMore ? 'more' : 'rest'],
    answer: (...data: number[]) => act(async () => reply({ status_code: 200, data })),
    /** The rows stand in the store before their request is through. */
    arrive: (...data: number[]) => act(() => void store.dispatch(setRows(data))),
    fail: (status_code = 500) => act(async () => reply({ status_code })),
    end: () => act(() => [list.loadMore(), list.loadMore()]),
    filter: (text: string) => screen.rerender(draw(text)),
    focus: (gained: boolean) => {
      isFocused = gained;
      act(() => on[gained ? 'focus' : 'blur']());
    },
    renew: () => act(() => void store.dispatch(refreshTokenTimeStam())),
  };
}

test('pages follow from the rows held, one request at a time, and a failed one can be asked for again', async () => {
  const screen = open();
  screen.end();
  expect(screen.now()).toEqual([[], 'first']);
  await screen.answer(1, 2);
  expect(screen.now()).toEqual([[1, 2], 'rest']);
  screen.end();
  expect(screen.now()).toEqual([[1, 2], 'more']);
  await screen.fail();
  expect(screen.now()).toEqual([[1, 2], 'rest']);
  screen.end();
  await screen.answer(3);
  screen.end();
  expect(screen.now()).toEqual([[1, 2, 3], 'rest']);
  expect(screen.asked).toEqual(['a1', 'a2', 'a2']);
});

test('an end that is reported before the page is through counts when it is', async () => {
  const screen = open();
  screen.arrive(1, 2);
  screen.end();
  expect(screen.asked).toEqual(['a1']);
  await screen.answer(1, 2);
  expect(screen.asked).toEqual(['a1', 'a2']);
});

test('another filter, new tokens and the focus start the list anew; a late page is dropped', async () => {
  const screen = open();
  await screen.answer(1, 2);
  screen.end();
  screen.filter('b');
  expect(screen.now()).toEqual([[], 'first']);
  await screen.answer(5, 6);
  screen.renew();
  await screen.answer(7, 8);
  expect(screen.now()).toEqual([[7, 8], 'rest']);
  screen.focus(false);
  screen.renew();
  expect(screen.now()).toEqual([[], 'first']);
  expect(screen.asked).toEqual(['a1', 'a2', 'b1', 'b1']);
  screen.focus(true);
  await screen.answer(9);
  expect(screen.now()).toEqual([[9], 'rest']);
});

test('a first page that failed leaves the empty state, one that the session refused waits for new tokens', async () => {
  const screen = open();
  await screen.fail();
  expect(screen.now()).toEqual([[], 'rest']);
  screen.filter('b');
  await screen.fail(401);
  expect(screen.now()).toEqual([[], 'first']);
  screen.renew();
  await screen.answer(1);
  expect(screen.now()).toEqual([[1], 'rest']);
});
