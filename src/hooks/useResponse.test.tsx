import { expect, test } from '@jest/globals';
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider, useSelector } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { defineSlice } from '@/state/defineSlice';
import { useResponse } from './useResponse';

const slice = defineSlice({ saved: {}, notSaved: { response: null as { id?: number } | null } });
const put = slice.set('RESPONSE', 'response');
const clear = slice.change('CLEAR_RESPONSE', { response: {} });

test('a screen handles each response once, and only while focused', () => {
  const store = createStore(slice.reducer);
  const seen: unknown[] = [];
  let isFocused = true;

  function Screen() {
    useResponse(
      useSelector((state: { response: { id?: number } | null }) => state.response),
      clear,
      response => seen.push(response?.id),
    );
    return null;
  }

  store.dispatch(put({ id: 1 })); // left by an earlier screen
  render(
    <Provider store={store}>
      <NavigationContext value={{ isFocused: () => isFocused } as never}>
        <Screen />
      </NavigationContext>
    </Provider>,
  );
  for (const id of [2, 3]) act(() => void store.dispatch(put({ id })));
  isFocused = false;
  act(() => void store.dispatch(put({ id: 4 })));
  isFocused = true;
  act(() => void store.dispatch(put({ id: 5 })));

  expect(seen).toEqual([2, 3, 5]);
  expect(store.getState().response).toEqual({});
});
