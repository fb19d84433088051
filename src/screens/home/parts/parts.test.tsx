import { beforeEach, expect, jest, test } from '@jest/globals';
import { fireEvent, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';

import { HEADER_HEIGHT, STICKY_HEIGHT } from '@/components/headers/PinnedHeader';
import type { Target } from '@/navigation';
import { setProfileData } from '@/state/auth/slice';
import { setFeaturedProductData, setHomeBannerData, setNewarriavlData } from '@/state/home/slice';
import { appStore } from '@/state/store';
import { renderWithStore } from '../../../../test/render';
import { useQuickAction } from '../useQuickAction';
import { BannerCarousel } from './BannerCarousel';
import { CollapsingHeader, type CollapsingHeaderProps } from './CollapsingHeader';
import { helpItems, HelpSpeedDial } from './HelpSpeedDial';
import { ListingScroll, rails } from './ListingScroll';
import { NewListingCard } from './NewListingCard';

jest.mock('@/navigation/open', () => ({
  open: ({ screen, params }: Target) => void mockLog.push([screen, params]),
}));
jest.mock('@/platform/analytics', () => ({
  logEvent: (...event: unknown[]) => void mockLog.push(event),
}));
jest.mock('@/platform/dialogs', () => ({ alert: (title: string) => void mockLog.push(title) }));
jest.mock('@/platform/shortcuts', () => jest.requireActual('@/platform/shortcuts.web'));
const mockLog: unknown[] = [];

beforeEach(() => void (mockLog.length = 0));

const leaving = HEADER_HEIGHT - STICKY_HEIGHT;
const header = (props: Partial<CollapsingHeaderProps>) =>
  renderWithStore(
    <CollapsingHeader animValue={new Animated.Value(0)} onNotificationPress={() => {}} {...props}>
      {null}
    </CollapsingHeader>,
  );

/** Flattens a style and resolves its animated values. */
const resolved = (style: object) => JSON.parse(JSON.stringify(StyleSheet.flatten(style)));

test.each([
  [-50, 0, 0],
  [leaving, 0, 0],
  [leaving + STICKY_HEIGHT / 2, STICKY_HEIGHT / 2, 0.5],
  [HEADER_HEIGHT * 3, HEADER_HEIGHT * 3 - leaving, 1],
])('scrolled by %d, the header is translated by %d with background opacity %d', (y, translateY, opacity) => {
  const { root } = header({ animValue: new Animated.Value(y) });
  const background = root.children[0] as typeof root;
  expect(resolved(root.props.style)).toMatchObject({ transform: [{ translateY }] });
  expect(resolved(background.props.style)).toMatchObject({ opacity });
});

test.each([
  [0, null],
  [10, '10'],
  [11, '10+'],
])('%d notifications show the badge %j', (notificationCount, badge) => {
  header({ notificationCount });
  expect(screen.queryByText(/^\d/)?.children.join('') ?? null).toBe(badge);
});

test.each([
  [25, 'MOQ- 25'],
  ['25 Kilogram', 'MOQ- 25 Kilogram'],
  [0, undefined],
  ['0', undefined],
  ['', undefined],
  [undefined, undefined],
])('a minimum order of %j is shown as %j', (moq, line) => {
  const product_data = { product_id: 1, product_name: null as never, moq };
  renderWithStore(<NewListingCard index={0} item={{ product_data }} onItemPress={() => {}} />);
  expect(screen.queryByText(/MOQ/)?.children.join('')).toBe(line);
});

test('a rail shows ten products and passes all to View All; the featured rail shows all', () => {
  const products = Array.from({ length: 25 }, (_, product_id) => ({
    product_uniq_id: String(product_id),
    product_data: { product_id, product_name: `STEEL pipe ${product_id}`, source: 'CATALOG' },
  }));
  appStore.dispatch(setProfileData({ userid: 7, profile_id: 1 }));
  appStore.dispatch(setNewarriavlData(products as never));
  appStore.dispatch(setFeaturedProductData(products.map(({ product_data }) => product_data) as never));

  const [, newest, , , featured] = rails;
  renderWithStore(<ListingScroll {...newest} />);
  expect(screen.getAllByText(/Steel Pipe/)).toHaveLength(10);
  fireEvent.press(screen.getByText('Steel Pipe 3'));
  fireEvent.press(screen.getByText('View All'));
  expect(mockLog).toEqual([
    ['ProductDetailsScreen', { productId: 3, source: 'CATALOG' }],
    ['new_arrival_product', { product_id: '3', user_id: '7' }],
    ['viewAllScreen', { title: 'New on Orvanta', id: 11901963, SliderData: products }],
  ]);

  renderWithStore(<ListingScroll {...featured} />);
  expect(screen.getAllByText(/Steel Pipe/)).toHaveLength(25);
  expect(screen.queryByText('View All')).toBeNull();
});

test.each([
  [{ filename: 'buy-lead', action: 'https://a.in' }, [['PlansScreen', undefined]]],
  [{ action: 'https://a.in' }, [['WebviewScreen', { url: 'https://a.in', headerName: 'Ov Lending' }]]],
  [{ action: 'tel:1900' }, []],
  [{ action: '' }, []],
])('the banner %j opens %j', (banner, log) => {
  appStore.dispatch(setHomeBannerData([{ id: 1, Image_path: '', ...banner }]));
  renderWithStore(<BannerCarousel />);
  fireEvent.press(screen.getByLabelText('Banner 1'));
  expect(mockLog).toEqual(log);
});

test('the help menu closes when an entry navigates', () => {
  renderWithStore(<HelpSpeedDial items={helpItems.seller} />);
  fireEvent.press(screen.getByText('Need Help'));
  expect(screen.getByLabelText('Call Now')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Book an appointment'));
  expect(mockLog).toEqual([['BookAnAppointmentScreen', undefined]]);
  expect(screen.queryByLabelText('Call Now')).toBeNull();
});

test('shortcuts are registered while the home is mounted', () => {
  type Shortcuts = { press(type: string): void; list(): object[] };
  const { shortcuts } = (globalThis as unknown as { phone: { shortcuts: Shortcuts } }).phone;
  const Home = () => {
    useQuickAction();
    return null;
  };
  renderWithStore(<Home />);
  expect(shortcuts.list()).toMatchObject([{ type: 'Pbr' }, { type: 'Enquirey', title: 'Received inquiry ' }]);
  for (const type of ['Enquirey', 'pbr', 'Pbr']) shortcuts.press(type);
  expect(mockLog).toEqual([
    ['EnquireListBySellerScreen', undefined],
    ['PostbyreqScreen', undefined],
  ]);
  screen.unmount();
  expect(shortcuts.list()).toEqual([]);
});
