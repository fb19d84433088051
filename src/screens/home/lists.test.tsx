import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { navigationRef } from '@/navigation';
import { setAnalyticsSinks } from '@/platform/analytics';
import type { ProductDataItem } from '@/services/home';
import { clearTestimonial, setTestimonial } from '@/state/home/slice';
import { resetProductReducer, setSendInquiryResponse } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { navigation, renderScreen } from '../../../test/render';
import { holdReply, ok, receivedAt, replies } from '../../../test/server';
import { SuccessStoryScreen } from './SuccessStoryScreen';
import { ViewAllScreen } from './ViewAllScreen';

const STORIES = 'restapi/testimonial_data';

const events: unknown[] = [];
const navigate = jest.spyOn(navigationRef, 'dispatch');
const opened = () => navigate.mock.calls.map(([action]) => (action as { payload: object }).payload);

beforeEach(() => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  navigate.mockReset();
  setAnalyticsSinks([{ event: (name, params) => events.push({ name, ...params }) }]);
});
afterEach(() => {
  events.length = 0;
  appStore.dispatch(resetProductReducer());
  appStore.dispatch(clearTestimonial());
});

const pipe = { product_uniq_id: '7', product_data: { product_id: 7, product_name: 'pipe', source: 'CATALOG' } };
const renderGrid = (title: string, SliderData = [pipe as ProductDataItem]) =>
  renderScreen(
    <ViewAllScreen navigation={navigation} route={{ key: '', name: 'viewAllScreen', params: { title, SliderData } }} />,
  );

test.each([
  ['Featured Products', [{ name: 'Featured_product', product_id: '7' }]],
  ['OV Trusted', []],
])('a product of "%s" opens with its source', (title, logged) => {
  renderGrid(title);
  fireEvent.press(screen.getByText('Pipe'));
  expect(opened()).toMatchObject([{ params: { params: { productId: 7, source: 'CATALOG' } } }]);
  expect(events).toEqual(logged);
});

test.each([
  ['opens the seller', { seller_profile_id: 3 }, [{ params: { params: { profileId: 3, from: 0 } } }]],
  ['without a seller opens nothing', undefined, []],
])("an inquiry's confirmation %s", (_, data, opens) => {
  renderGrid('OV Trusted');
  act(() => void appStore.dispatch(setSendInquiryResponse({ status_code: 200, msg: 'Sent', data } as never)));
  fireEvent.press(screen.getByText('Explore more products from this seller'));
  expect(screen.queryByText('Sent')).toBeNull();
  expect(opened()).toMatchObject(opens);
});

const stories = (count: number, from = 0) =>
  Array.from({ length: count }, (_, row) => ({ username: `N${from + row}` }));
const requestedPages = () => receivedAt(STORIES).map(({ query }) => query.page_no);
const renderStories = () =>
  renderScreen(
    <SuccessStoryScreen navigation={navigation} route={{ key: '', name: 'SuccessStoryScreen', params: undefined }} />,
  );
const reachEnd = () => act(async () => void fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached'));
const storedCount = () => appStore.getState().homeReducer.testimonialData.length;

test('persisted stories show at once, and paging continues from them', async () => {
  appStore.dispatch(setTestimonial(stories(20)));
  replies[STORIES] = { status_code: 200, data: stories(3, 20) };
  renderStories();
  expect(screen.getByText('N0')).toBeTruthy();
  await reachEnd();
  await waitFor(() => expect(storedCount()).toBe(23));
  await reachEnd();
  expect(requestedPages()).toEqual(['3']);
});

test('a page that arrives after the screen was left is ignored', async () => {
  const release = holdReply(STORIES, ok(stories(10)));
  const { unmount } = renderStories();
  await waitFor(() => expect(requestedPages()).toEqual(['1']));
  unmount();
  await act(release);
  expect(storedCount()).toBe(0);
});
