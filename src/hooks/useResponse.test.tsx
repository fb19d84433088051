import { expect, test } from '@jest/globals';
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider, useSelector } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { defineSlice } from '@/state/defineSlice';
import { useResponse } from './useResponse';

const slice = defineSlice({ saved: {}, notSaved: { answer: null as { id?: number } | null } });
const put = slice.set('ANSWER', 'answer');
const clear = slice.change('CLEAR_ANSWER', { answer: {} });

test('a screen acts once on every answer to what it has asked itself', () => {
  const store = createStore(slice.reducer);
  const seen: unknown[] = [];
  let isFocused = true;

  function Screen() {
    useResponse(
      useSelector((state: { answer: { id?: number } | null }) => state.answer),
      clear,
      answer => seen.push(answer?.id),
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
  expect(store.getState().answer).toEqual({});
});
