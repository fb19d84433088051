/*
 * Builds a Redux store around one throwaway slice and runs real saga workers on it, so a test can
 * decide when and how each request ends. A test dispatches a trigger with a name, the worker calls
 * the fake request with it, and the promise stays open until the test answers that name. The
 * answer then flows through the worker into the rows. Hooks mounted through the same object share
 * this store and a fake navigation whose focus the test switches.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider, useSelector } from 'react-redux';
import { type Action, applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all } from 'redux-saga/effects';

import { api } from '../src/state/api/slice';
import { auth, refreshTokenTimeStam } from '../src/state/auth/slice';
import { defineSlice } from '../src/state/defineSlice';
import { ignore, latest, leading, submit } from '../src/state/worker';

const slice = defineSlice({ saved: {}, notSaved: { rows: [] as number[] } });
const named = (name: string) => ({ name });

export const first = slice.trigger('FIRST', named);
export const next = slice.trigger('NEXT', named);
export const save = slice.trigger('SAVE', named);
export const exclusive = slice.trigger('EXCLUSIVE', named);
export const setRows = slice.set('ROWS', 'rows');
const addRows = slice.append('MORE_ROWS', 'rows');
export const clear = slice.clear('CLEAR', 'rows');

export const useRows = () => useSelector((state: { slice: { rows: number[] } }) => state.slice.rows);

/** A store with one list and real workers, whose requests wait until the test responds, and a screen to run hooks in. */
export function listStore() {
  const requested: string[] = [];
  // Holds one resolver per name, so a second request under the same name replaces the first, which
  // can then no longer be answered. Give overlapping requests different names.
  const waiting: Record<string, (response?: object) => void> = {};
  const call = ({ name }: { name: string }) => {
    requested.push(name);
    return new Promise<{ data: number[] }>(resolve => (waiting[name] = resolve as never));
  };

  const workers = createSagaMiddleware();
  const dispatched: string[] = [];
  const store = createStore(
    combineReducers({ slice: slice.reducer, apiReducer: api.reducer, authReducer: auth.reducer }),
    applyMiddleware(workers, () => forward => action => {
      // Runs after the saga middleware in the chain, so a trigger is logged before its worker
      // reacts. Actions that workers put are logged too.
      dispatched.push((action as Action).type);
      return forward(action);
    }),
  );
  workers.run(function* () {
    yield all([
      latest(first, { call, done: r => setRows(r.data), other: ignore, cancelOn: [clear] }),
      latest(next, { call, done: r => addRows(r.data), other: ignore, cancelOn: [first, clear] }),
      submit(save, { call, done: r => setRows(r.data) }),
      leading(exclusive, { call }),
    ]);
  });

  let isFocused = true;
  const listeners: Record<string, () => void> = {};
  const navigation = {
    isFocused: () => isFocused,
    addListener: (event: string, listener: () => void) => {
      // Keeps one listener per event: a later subscription replaces the earlier one.
      listeners[event] = listener;
      return () => delete listeners[event];
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext value={navigation as never}>{children}</NavigationContext>
    </Provider>
  );

  // The async act lets promise callbacks and renders finish, so await it before asserting.
  const dispatch = (action: Action) => act(async () => void store.dispatch(action));
  /** Responds to the named request, by default the latest. Without a body, no response comes. */
  const respond = (body?: object, name = requested[requested.length - 1]) => act(async () => waiting[name](body));

  return {
    requested,
    dispatched,
    dispatch,
    respond,
    // succeed(1, 2) answers the latest request with data [1, 2]; succeed() answers with an empty
    // list.
    succeed: (...data: number[]) => respond({ status_code: 200, data }),
    fail: (status_code: number | string) => respond({ status_code }),
    state: store.getState,
    /** The hook gets a key, "a" at first, which `rerender` changes. */
    mount: <Result,>(hook: (key: string) => Result) => renderHook(hook, { wrapper, initialProps: 'a' }),
    focus: (gained: boolean) => {
      // Set before the listener runs, so a listener that asks isFocused gets the new state.
      // Something must have subscribed to the event, or the call throws.
      isFocused = gained;
      act(() => listeners[gained ? 'focus' : 'blur']());
    },
    renewTokens: () => dispatch(refreshTokenTimeStam()),
  };
}
