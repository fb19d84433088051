import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import type { ScreenProps } from '@/navigation';
import { getData, storeData } from '@/utils/storage';
import { alerts } from '../../../test/alerts';
import { renderWithStore } from '../../../test/render';
import { bodiesAt, ok, receivedAt, replies, settle } from '../../../test/server';
import { shownError } from '../../../test/store';
import { SegregationAddGstinScreen } from './SegregationAddGstinScreen';

const LOOKUP = 'restapi/get_category_by_product_name';
const UPLOAD = 'profile/upload_product';
const PROFILE = 'profile/update_profile';
const REFRESH = 'app_login_api/refresh_token';

const fields = (form: string) =>
  Object.fromEntries([...form.matchAll(/name="(\w+)"\r\n\r\n(.*)\r\n/g)].map(([, name, value]) => [name, value]));
const field = (product: number, placeholder: string) =>
  within(screen.getByLabelText(`Product ${product}`)).getByPlaceholderText(placeholder);
const type = (product: number, placeholder: string, text: string) =>
  fireEvent.changeText(field(product, placeholder), text);

beforeEach(() => {
  renderWithStore(
    <SegregationAddGstinScreen {...({ navigation: {} } as unknown as ScreenProps<'SegregationAddGstinScreen'>)} />,
  );
});

test('products are uploaded in order, each with the category of its current name', async () => {
  const resolvers: Record<string, () => void> = {};
  replies[LOOKUP] = async ({ query: { product_name } }) => {
    if (product_name === 'Pipe') await new Promise<void>(resolve => (resolvers.Pipe = resolve));
    return { status_code: 200, msg: '', data: [{ category_id: product_name.length, kw_id: 1, keyword: '' }] };
  };
  const name = async (product: number, text: string) => {
    type(product, 'Product Name', text);
    fireEvent(field(product, 'Product Name'), 'blur');
    await waitFor(() => expect(receivedAt(LOOKUP).at(-1)?.query.product_name).toBe(text));
  };

  fireEvent.press(screen.getByText('Continue'));
  expect(receivedAt(UPLOAD)).toEqual([]);

  await name(1, 'Pipe');
  await name(1, 'Basmati rice');
  resolvers.Pipe();
  await name(2, 'Towel');
  await act(() => settle(200));
  type(2, 'Product Name', 'Towels');
  type(3, 'Product Name', 'Lamp');
  type(1, 'Price', '₹12.50.9');
  type(1, 'Unit', '4 kg');
  type(2, 'Price', '1,250');
  jest.spyOn(Number.prototype, 'toLocaleString').mockReturnValueOnce('1,5');
  type(3, 'Price', '12,50');

  replies[UPLOAD] = ({ body }) => (fields(body).prod_name === 'Towels' ? 500 : { status_code: 200, msg: '' });
  fireEvent.press(screen.getByText('Continue'));
  await screen.findByText('Start Selling Now');

  const fixed = { quantity: '1', currency: '2' };
  expect(receivedAt(UPLOAD).map(({ body }) => fields(body))).toEqual([
    { ...fixed, prod_name: 'Basmati rice', category_id: '12', kw_id: '1', price: '12.509', unit: 'kg' },
    { ...fixed, prod_name: 'Towels', category_id: '', kw_id: '', price: '1250', unit: '' },
    { ...fixed, prod_name: 'Lamp', category_id: '', kw_id: '', price: '12.50', unit: '' },
  ]);
  expect(alerts).toMatchObject([{ message: 'Towels' }]);
});

test('products refused for an expired token stay in the form, and only they are sent again', async () => {
  ['Pipe', 'Towel', 'Lamp'].forEach((name, index) => type(index + 1, 'Product Name', name));
  type(2, 'Price', '20');
  const codes = [200, 401];
  replies[UPLOAD] = () => ({ status_code: codes.shift() ?? 200, msg: '' });
  replies[REFRESH] = ok({ access_token: 'A2', refresh_token: 'R2' });
  fireEvent.press(screen.getByText('Continue'));
  await waitFor(async () => expect(await getData('@access_token')).toBe('A2'));
  expect(alerts).toMatchObject([{ message: 'Towel\nLamp' }]);

  fireEvent.press(screen.getByText('Continue'));
  await screen.findByText('Start Selling Now');
  const sent = receivedAt(UPLOAD).map(({ body }) => fields(body));
  expect(sent.map(({ prod_name, price }) => prod_name + price)).toEqual(['Pipe', 'Towel20', 'Towel20', 'Lamp']);
});

test('the statutory numbers finish the registration once the terms are accepted and the request succeeds', async () => {
  await storeData('@isRegis', true);
  [1, 2, 3].forEach(product => type(product, 'Product Name', 'Lamp'));
  fireEvent.press(screen.getByText('Continue'));
  const start = await screen.findByText('Start Selling Now');

  fireEvent.press(start);
  expect(alerts).toMatchObject([{ title: 'Please accept the Terms and Conditions before proceeding.' }]);
  expect(receivedAt(PROFILE)).toEqual([]);

  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent(screen.getByRole('switch'), 'press');
  fireEvent.changeText(screen.getByPlaceholderText('Enter PAN number'), 'AAEFD4821K');
  replies[PROFILE] = { status_code: 202, msg: 'Unknown PAN' };
  fireEvent.press(start);
  fireEvent.press(start);
  await waitFor(() => expect(shownError()).toBe('Unknown PAN'));
  expect(await getData('@isRegis')).toBe(true);

  fireEvent(screen.getByRole('switch'), 'press');
  delete replies[PROFILE];
  fireEvent.press(start);
  await waitFor(async () => expect(await getData('@isLogin')).toBe(true));
  expect(await getData('@isRegis')).toBeNull();
  expect(bodiesAt(PROFILE)).toEqual([
    { cin_no: '', gst_no: '', pan_no: 'AAEFD4821K' },
    { cin_no: '', gst_no: '' },
  ]);
});
