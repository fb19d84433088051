import { beforeEach, expect, test } from '@jest/globals';
import { act, screen, waitFor } from '@testing-library/react-native';

import type { ProfileRecord } from '@/services/auth';
import { setProfileData } from '@/state/auth/slice';
import { setSellerData, setSellerProductData } from '@/state/seller/slice';
import { appStore } from '@/state/store';
import { navigation, press, renderScreen } from '../../../test/render';
import { holdReply, ok, receivedAt, replies } from '../../../test/server';
import { resetStore } from '../../../test/store';
import { SellerDetailScreen } from './SellerDetailScreen';

const recordPath = 'restapi/v2/seller_details/';
const productsPath = 'restapi/seller/get-seller-products';

beforeEach(() => {
  resetStore();
  replies[recordPath] = ok({ profile_id: 7, userid: 70, co_name: 'Acme' });
});

function openPage(from?: number, is_seller: unknown = true) {
  const profile = { profile_id: 1, default_email: 'a@b.example', co_name: 'Mine', is_seller };
  appStore.dispatch(setProfileData(profile as ProfileRecord));
  renderScreen(
    <SellerDetailScreen
      navigation={navigation}
      route={{ key: '', name: 'SellerDetailScreen', params: { profileId: '7', from } }}
    />,
  );
}

test("another seller's record and products are never shown", async () => {
  appStore.dispatch(setSellerData({ profile_id: 8, co_name: 'Other' }));
  appStore.dispatch(
    setSellerProductData([
      { product_uniq_id: '1', product_data: { product_id: 1, product_name: '', co_name: 'Other' } },
    ]),
  );
  const respond = holdReply(productsPath, { status_code: 202, msg: '' });
  openPage(0);
  expect(screen.queryByText('Other')).toBeNull();
  expect(screen.queryByText('Call')).toBeNull();

  await waitFor(() =>
    expect(receivedAt(productsPath)).toMatchObject([{ query: { profile_id: '7', limit: '200', offset: '0' } }]),
  );
  expect(screen.queryByText('Other')).toBeNull();
  await act(respond);
  expect(screen.getByText('No Products Found')).toBeTruthy();
});

test('a bare record shows no raw values, no GSTIN tick and no badge row', async () => {
  replies[recordPath] = ok({ profile_id: 7, co_name: null, city: {}, working_days: [], super_seller: 1 });
  openPage();
  await screen.findByText('N/A');
  expect(screen.queryByText(/null|undefined|object|Member since/)).toBeNull();
  expect(screen.queryByRole('img', { name: /Verified|Super seller/ })).toBeNull();
});

test.each([
  [1, 'Submit Requirement'],
  [false, /update your profile/],
])('with is_seller %s, "Send Inquiry" shows %s', async (is_seller, text) => {
  openPage(1, is_seller);
  await screen.findByText('Send Inquiry');
  press('Send Inquiry');
  expect(await screen.findByText(text)).toBeTruthy();
});
