import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef, open, startAtHome, type Target, targets, webPage } from '@/navigation';
import { pbrNoData } from '@/state/account/slice';
import { setError } from '@/state/api/slice';
import { noDataProductList } from '@/state/product/slice';
import { setSellerData } from '@/state/seller/slice';
import { appStore } from '@/state/store';
import { renderWithStore } from '../../../test/render';
import { shownError } from '../../../test/store';
import { RootNavigation } from './RootNavigation';

jest.mock('./screens', () => {
  const Blank = () => null;
  const Broken = () => {
    throw new Error('broken');
  };
  const screens = new Proxy({}, { get: (_, name) => (name === 'AboutUsScreen' ? Broken : Blank) });
  return { screens };
});
jest.mock('./HomeNavigation', () => ({ HomeNavigation: () => null }));

const go = (move: () => void) => act(async () => move());
const back = () => go(() => navigationRef.goBack());
const seller: Target = { navigator: 'SellerStackNavigations', screen: 'SellerDetailScreen', params: { profileId: 1 } };

const fill = () =>
  [noDataProductList('none'), setSellerData(['seller'] as never), pbrNoData('none')].forEach(appStore.dispatch);

/** The store fields that haven't been cleared. */
function uncleared() {
  const { productReducer, sellerReducer, accountReducer } = appStore.getState();
  const { noDataProductList } = productReducer;
  const fields = {
    noDataProductList,
    sellerListData: sellerReducer.sellerListData,
    pbrnoData: accountReducer.pbrnoData,
  };
  return Object.entries(fields).flatMap(([name, value]) => (Object.keys(value).length ? name : []));
}

beforeEach(async () => {
  renderWithStore(<RootNavigation />);
  await go(() => startAtHome());
  fill();
});

test('stacks clear stale state on mount, focus and blur', async () => {
  expect(uncleared()).toHaveLength(3);
  await go(() => open(targets.wishlist));
  expect(uncleared()).toEqual(['sellerListData']);
  fill();
  await go(() => open(seller));
  expect(uncleared()).toEqual(['pbrnoData']);
  fill();
  await back();
  expect(uncleared()).toEqual(['pbrnoData']);
  await go(() => open(targets.callLogs)); // inside the stack
  expect(uncleared()).toEqual([]);
});

test('the account stack clears the no-data messages only on mount', async () => {
  await go(() => open(targets.keywords));
  expect(uncleared()).not.toContain('pbrnoData');
  fill();
  await go(() => open(targets.terms));
  await go(() => open(seller));
  await back();
  expect(uncleared()).toContain('pbrnoData');
});

test.each(['', 'Out of stock'])('leaving the web page clears the pending error %j', async error => {
  await go(() => open(webPage('https://a.in', 'A')));
  appStore.dispatch(setError(error));
  await back();
  expect(shownError()).toBeNull();
});

test('opening two screens of one stack keeps the first beneath the second', async () => {
  const chat: Target = { navigator: 'InquiryStackNavigations', screen: 'NewChatScreen', params: { rfId: 7 } };
  const current = () => navigationRef.getCurrentRoute()?.name;
  for (const start of [open, startAtHome]) {
    await go(() => start(targets.myRequirements, targets.receivedInquiries, chat));
    const seen = [current()];
    for (let steps = 0; steps < 3; steps++) {
      await back();
      seen.push(current());
    }
    expect(seen).toEqual(['NewChatScreen', 'EnquireListBySellerScreen', 'MyRequirementScreen', 'HomeNavigation']);
  }
});

test('a crashed screen offers a way back', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await go(() => open(targets.terms, targets.aboutUs));
  screen.getByText('Something went wrong!');
  await go(() => fireEvent.press(screen.getByRole('button', { name: 'Go Back' })));
  expect(navigationRef.getCurrentRoute()?.name).toBe('TermAndConditionScreen');
});
