import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { appStore } from '@/state/store';
import { FocusedScreen } from '../../test/render';
import { bodiesAt, holdReply, ok, received, replies } from '../../test/server';
import { resetStore, shownError } from '../../test/store';
import { useRequirementForm } from './useRequirementForm';

const postPath = 'restapi/post_requirement';

beforeEach(resetStore);

function filledForm(productName = '', quantity = '', unit = '') {
  const onPosted = jest.fn();
  const { result: form } = renderHook(() => useRequirementForm({ onPosted }), { wrapper: FocusedScreen });
  act(() => {
    form.current.getProduct(productName);
    form.current.setQuantity(quantity);
    form.current.setUnit(unit);
  });
  return { form, onPosted };
}

test.each([
  ['', '', '', 'Please enter product name'],
  ['  ', '5', 'Bags', 'Please enter product name'],
  ['ab', '', '', 'Please enter quantity'],
  ...['0.0', ' ', '-2', 'many', '0x10'].map(quantity => ['ab', quantity, 'Bags', 'Please enter valid quantity']),
  ['ab', ' 2.5 ', '', 'Please select unit'],
])('"%s", "%s", "%s" shows only "%s"', (name, quantity, unit, error) => {
  const { form } = filledForm(name, quantity, unit);
  act(form.current.submit);
  expect(Object.values(form.current.errors).filter(Boolean)).toEqual([error]);
  expect(form.current.isPending).toBe(false);
});

test('a double press posts once, then the form is emptied', async () => {
  replies[postPath] = ok({ quick_inq_id: 1 }, { msg: 'Posted' });
  const { form, onPosted } = filledForm(' ab ', '500', 'Bags');
  act(form.current.submit);
  act(form.current.submit);
  await waitFor(() => expect(onPosted.mock.calls).toEqual([[{ from: 'Pbr', msg: 'Posted', keyword: ' ab ' }]]));
  expect(bodiesAt(postPath)).toEqual([{ product_name: 'ab', quantity: '500', unit: 'Bags' }]);
  expect(form.current.values).toEqual({ productName: '', quantity: '', unit: '' });
});

test.each([
  ['is refused', { status_code: 400, msg: 'Not allowed' }, 'Not allowed'],
  ['gets no response', undefined, 'Something went wrong!'],
  ['is accepted without data', ok(null, { msg: 'Posted before' }), 'Posted before'],
])('a post that %s says so and keeps the values', async (_, reply, message) => {
  replies[postPath] = () => reply;
  const { form, onPosted } = filledForm('ab', '500', 'Bags');
  act(form.current.submit);
  await waitFor(() => expect(shownError()).toBe(message));
  await waitFor(() => expect(form.current.isPending).toBe(false));
  expect(form.current.values).toEqual({ productName: 'ab', quantity: '500', unit: 'Bags' });
  expect(onPosted).not.toHaveBeenCalled();
});

test.each([
  ['a pick', (form: ReturnType<typeof useRequirementForm>) => form.pickSuggestion('cement')],
  ['a shorter text', (form: ReturnType<typeof useRequirementForm>) => form.getProduct('ce ')],
])('late suggestions are ignored after %s', async (_, close) => {
  replies['auto_suggest/cem'] = ok(['cement']);
  const { form } = filledForm('cem');
  await waitFor(() => expect(form.current.suggestions).toEqual(['cement']));

  const respond = holdReply('auto_suggest/ceme', ok(['cement bags']));
  act(() => form.current.getProduct('ceme'));
  await waitFor(() => expect(received).toHaveLength(2));
  act(() => close(form.current));
  await act(respond);
  expect(appStore.getState().searchReducer.searchListData).toEqual([]);
});
