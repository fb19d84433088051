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
const drawGrid = (title: string, SliderData = [pipe as ProductDataItem]) =>
  renderScreen(
    <ViewAllScreen navigation={navigation} route={{ key: '', name: 'viewAllScreen', params: { title, SliderData } }} />,
  );

test.each([
  ['Featured Products', [{ name: 'Featured_product', product_id: '7' }]],
  ['OV Trusted', []],
])('a product of "%s" opens with its source', (title, logged) => {
  drawGrid(title);
  fireEvent.press(screen.getByText('Pipe'));
  expect(opened()).toMatchObject([{ params: { params: { productId: 7, source: 'CATALOG' } } }]);
  expect(events).toEqual(logged);
});

test.each([
  ['leads to the seller', { seller_profile_id: 3 }, [{ params: { params: { profileId: 3, from: 0 } } }]],
  ['without a seller leads nowhere', undefined, []],
])('an answer to an inquiry %s', (_, data, places) => {
  drawGrid('OV Trusted');
  act(() => void appStore.dispatch(setSendInquiryResponse({ status_code: 200, msg: 'Sent', data } as never)));
  fireEvent.press(screen.getByText('Explore more products from this seller'));
  expect(screen.queryByText('Sent')).toBeNull();
  expect(opened()).toMatchObject(places);
});

const stories = (count: number, from = 0) =>
  Array.from({ length: count }, (_, row) => ({ username: `N${from + row}` }));
const asked = () => receivedAt(STORIES).map(({ query }) => query.page_no);
const drawStories = () =>
  renderScreen(
    <SuccessStoryScreen navigation={navigation} route={{ key: '', name: 'SuccessStoryScreen', params: undefined }} />,
  );
const reachEnd = () => act(async () => void fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached'));
const held = () => appStore.getState().homeReducer.testimonialData.length;

test('stories that were kept are shown at once, and the next page follows from them', async () => {
  appStore.dispatch(setTestimonial(stories(20)));
  replies[STORIES] = { status_code: 200, data: stories(3, 20) };
  drawStories();
  expect(screen.getByText('N0')).toBeTruthy();
  await reachEnd();
  await waitFor(() => expect(held()).toBe(23));
  await reachEnd();
  expect(asked()).toEqual(['3']);
});

test('a page that arrives after the screen was left is dropped', async () => {
  const release = holdReply(STORIES, ok(stories(10)));
  const { unmount } = drawStories();
  await waitFor(() => expect(asked()).toEqual(['1']));
  unmount();
  await act(release);
  expect(held()).toBe(0);
});
