import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Linking, Modal } from 'react-native';
import { Provider } from 'react-redux';

import { setAnalyticsSinks } from '@/platform/analytics';
import type { ListingItem } from '@/services/product';
import { clearAuthReducer, setProfileData } from '@/state/auth/slice';
import { resetProductReducer, setWishListIDData } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { alerts, toasts } from '../../../test/alerts';
import { press, renderWithStore } from '../../../test/render';
import { bodiesAt, holdReply, ok, replies, settle } from '../../../test/server';
import { Touch } from '../base/Touch';
import { InquirySubmittedPopup } from '../contact/InquirySubmittedPopup';
import { useWhatsappReply } from '../contact/useWhatsappReply';
import { NewProductCategoryP } from './NewProductCategoryP';
import { ProductCard } from './ProductCard';
import { ProductCategory } from './ProductCategory';
import { ProductCategorySmall } from './ProductCategorySmall';

const seller = { userid: 5, profile_id: 50, is_seller: true, default_mobile: '999', city: 'Pune', city_id: 12 };
const card = { productID: 7, source: 'CATALOG', isProductRecord: true, description: 'pipe', mText: '100 Piece' };
const row: ListingItem = {
  product_id: 7,
  source: 'CATALOG',
  is_product_record: 1,
  profile_id: 3,
  product_name: 'pipe',
};

const events: unknown[] = [];
const opened = jest.spyOn(Linking, 'openURL');

beforeEach(() => {
  opened.mockReset().mockResolvedValue(undefined);
  setAnalyticsSinks([{ event: (name, params) => events.push({ name, ...params }) }]);
  appStore.dispatch(setProfileData(seller));
});
afterEach(() => {
  events.length = 0;
  appStore.dispatch(resetProductReducer());
  appStore.dispatch(clearAuthReducer());
});

/** Wraps children in a focused or unfocused screen. */
const screenOf = (children: ReactNode, isFocused = true) => (
  <NavigationContext value={{ isFocused: () => isFocused, addListener: () => () => {} } as never}>
    {children}
  </NavigationContext>
);
const sent = (path: string) => bodiesAt(path);

test.each<[string, ReactNode, string, string | undefined, string[]]>([
  ['a full-width card', <ProductCategory product={{ ...card, mobileNumber: '800' }} />, 'Call Now', '800', []],
  [
    'a full-width card without a number',
    <ProductCategory product={card} />,
    'Call Now',
    undefined,
    ['Mobile number not available'],
  ],
  ['a small card without a number', <ProductCategorySmall item={card} />, 'Call', undefined, []],
  [
    'a search result with a masked number',
    <NewProductCategoryP product={{ ...row, mask_number: '1800', pin: 42 }} />,
    'Call Now',
    '1800,42',
    [],
  ],
])('a seller calls from %s', async (_, element, button, number, messages) => {
  renderWithStore(element);
  press(button);
  await act(async () => {});
  expect(alerts.map(({ message }) => message)).toEqual(messages);
  expect(opened.mock.calls.flat()).toEqual(number ? [expect.stringContaining(`:${number}`)] : []);
  expect(events).toEqual(number ? [{ name: 'clicked_on_call', userid: '5', number: number.replace(',42', '') }] : []);
  if (number) {
    await waitFor(() => expect(sent('restapi/save_call_log')).toEqual([{ product_id: '7', source: 'CATALOG' }]));
  }
});

test.each(['Call Now', 'Send Inquiry'])('"%s" prompts a non-seller to complete the profile', name => {
  appStore.dispatch(setProfileData({ ...seller, is_seller: false }));
  const complete = jest.fn();
  renderWithStore(<ProductCategory product={{ ...card, mobileNumber: '800' }} onInfoPopPress={complete} />);
  press(name);
  press('OK');
  expect(complete).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
  expect(opened).not.toHaveBeenCalled();
  expect(events).toEqual([]);
});

test('an older card lets anyone call', () => {
  appStore.dispatch(setProfileData({ ...seller, is_seller: false }));
  renderWithStore(<ProductCard product={{ ...card, mobileNumber: '801' }} />);
  press('Call');
  expect(opened).toHaveBeenCalledTimes(1);
  expect(events).toEqual([]);
});

test('an inquiry is sent from the card, and only the focused screen confirms it', async () => {
  replies['restapi/send_inquiry'] = { status_code: 200, msg: 'Pipes Ltd has it', data: { seller_profile_id: 3 } };
  const setSellerData = jest.fn();
  renderWithStore(
    <>
      {screenOf(<InquirySubmittedPopup />, false)}
      {screenOf(
        <>
          <NewProductCategoryP product={{ ...row, moq: '100 Piece' }} setSellerDataRef={setSellerData} />
          <InquirySubmittedPopup />
        </>,
      )}
    </>,
  );
  expect(screen.UNSAFE_queryAllByType(Modal)).toHaveLength(0);

  press('Send Inquiry');
  expect(screen.getByText('Get Best Price For pipe')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Quantity*'), '99');
  press('Submit Requirement');
  expect(screen.getByText('Seller has MOQ policy,enter 100 or more orders.')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Quantity*'), '250');
  replies['component/locator_suggest_json.html'] = [{ city_id: 1, optionLabel: 'Mumbai, Maharashtra' }];
  fireEvent.changeText(screen.getByLabelText('Delivery Location*'), 'Mum');
  fireEvent.press(await screen.findByText('Mumbai, Maharashtra'));
  press('Submit Requirement');
  press('Submit Requirement'); // while the sheet is still closing

  expect(await screen.findAllByText('Pipes Ltd has it')).toHaveLength(1);
  expect(sent('restapi/send_inquiry')).toEqual([
    { quantity: '250', unit: ' Piece', city_id: '1', mobile: '999', product_id: '7', source: 'CATALOG' },
  ]);
  expect(setSellerData).toHaveBeenCalledWith(expect.objectContaining({ _id: '7', quantity: '250 Piece' }));
  press('Explore more products from this seller');
  expect(screen.queryByText('Pipes Ltd has it')).toBeNull();
});

test('an inquiry whose response arrives after its screen was left is confirmed by a toast', async () => {
  const release = holdReply('restapi/send_inquiry', { status_code: 200, msg: 'Pipes Ltd has it' });
  let isFocused = true;
  const sender = { isFocused: () => isFocused, addListener: () => () => {} } as never;
  const view = (showsSender: boolean) => (
    <Provider store={appStore}>
      {showsSender && (
        <NavigationContext value={sender}>
          <NavigationRouteContext value={{ key: 'sender', name: 'ProductDetailsScreen' }}>
            <NewProductCategoryP product={{ ...row, moq: '100 Piece' }} />
          </NavigationRouteContext>
        </NavigationContext>
      )}
      {screenOf(<InquirySubmittedPopup />)}
    </Provider>
  );
  const { rerender } = render(view(true));
  press('Send Inquiry');
  press('Submit Requirement');
  await waitFor(() => expect(sent('restapi/send_inquiry')).toHaveLength(1));

  isFocused = false;
  rerender(view(false));
  await act(release);
  expect(toasts).toEqual(['Pipes Ltd has it']);
  expect(screen.queryByText('Inquiry Submitted successfully!')).toBeNull();
  expect(appStore.getState().productReducer.sendInqResponse).toBeUndefined();
});

test.each<[string, Partial<ListingItem>, boolean]>([
  ["somebody else's product", {}, true],
  ["one's own product", { profile_id: '50' as never }, false],
  ['a supplier', { is_product_record: 0 }, false],
])('contact buttons on %s', (_, changed, hasButtons) => {
  renderWithStore(<NewProductCategoryP product={{ ...row, ...changed }} />);
  expect(screen.queryAllByRole('button', { name: 'Send Inquiry' })).toHaveLength(hasButtons ? 1 : 0);
});

test('the heart reflects the wishlist', () => {
  renderWithStore(<ProductCategory product={card} onWishListPress={() => {}} />);
  expect(screen.getByRole('button', { name: 'Add to wishlist' })).toBeTruthy();
  act(() => void appStore.dispatch(setWishListIDData([{ product_id: '7' }])));
  expect(screen.getByRole('button', { name: 'Remove from wishlist' })).toBeTruthy();
});

test.each([
  ['the same one again', [7, 7], ['https://wa.me/7']],
  ['another one', [7, 8], ['https://wa.me/8']],
  ['one with an unsafe link', [7, 9], []],
])('WhatsApp opens once after a second tap, on %s', async (_, products, links) => {
  const path = 'restapi/whatsapp_redirection_url';
  replies[path] = ({ body }) =>
    ok({ redirectUrl: body.product_id === 9 ? 'javascript:1' : `https://wa.me/${body.product_id}` });
  const Host = () => {
    const requestWhatsapp = useWhatsappReply();
    return products.map((product, index) => (
      <Touch key={index} label={`WhatsApp ${index}`} onPress={() => requestWhatsapp(product)} />
    ));
  };
  renderWithStore(screenOf(<Host />));
  press('WhatsApp 0');
  press('WhatsApp 1');
  await act(() => settle());
  expect(opened.mock.calls.flat()).toEqual(links);
  expect(sent(path)).toHaveLength(new Set(products).size);
});
