import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { setAnalyticsSinks } from '@/platform/analytics';
import { setSubCategory } from '@/state/category/slice';
import { appStore } from '@/state/store';
import { FocusedScreen as wrapper } from '../../../test/render';
import { ok, receivedAt, replies } from '../../../test/server';
import { resetStore } from '../../../test/store';
import { useCategoryLevel } from './useCategoryLevel';
import { useCategoryTap } from './useCategoryTap';

const mockLog: unknown[] = [];
jest.mock('@/navigation/open', () => ({
  open: ({ screen, params }: { screen: string; params: object }) => void mockLog.push(screen, params),
}));

const path = 'restapi/get_categories';
const node = (cat_id: number, children_count = 0) => ({ cat_id, cat_name: 'Rice', children_count });
const byId = { title: 'Rice', catId: 7 };

beforeEach(() => {
  resetStore();
  mockLog.length = 0;
  setAnalyticsSinks([{ event: name => mockLog.push(name) }]);
});

test.each<[Parameters<typeof useCategoryTap>[0], number, unknown[]]>([
  [
    'top',
    0,
    ['clicked_on_category', 'ProductListingScreen', { title: 'Rice', from: 'from_categoryScreen?Keyword=Rice' }],
  ],
  ['top', 2, ['clicked_on_category', 'CategorySubtitleScreen', { title: 'Rice', cat_id: 7 }]],
  ['rail', 0, ['clicked_on_micro_category', 'ProductListingScreen', byId]],
  ['rail', 2, ['clicked_on_micro_category']],
  ['micro', 1, ['in place']],
  ['micro', 2, []],
])('a tap at %s on a node with children_count %d', (place, count, outcome) => {
  const { result } = renderHook(() => useCategoryTap(place, () => mockLog.push('in place')), { wrapper });
  result.current(node(7, count));
  expect(mockLog).toEqual(outcome);
});

test("a level ignores another category's nodes, and an empty drill-down returns to it", async () => {
  appStore.dispatch(setSubCategory([node(99)]));
  replies[path] = ({ query }) => ok(query.cat_id === '1' ? [node(11, 3)] : []);
  const { result, unmount } = renderHook(() => useCategoryLevel('sub', 1), { wrapper });
  expect(result.current.nodes).toEqual([]);
  await waitFor(() => expect(result.current.nodes).toEqual([node(11, 3)]));

  act(() => result.current.drillInto(11));
  await waitFor(() => expect(receivedAt(path).map(({ query }) => query.cat_id)).toEqual(['1', '11', '1']));
  expect(result.current.nodes).toEqual([node(11, 3)]);
  unmount();
  expect(appStore.getState().categoryReducer.subCategoryData).toEqual([]);
});

test.each([
  ['empty', ok([])],
  ['empty', { status_code: 202, msg: '' }],
  ['failed', { ...ok([node(1)]), status_code: 201 }],
])('a load without nodes ends as %s', async (status, reply) => {
  replies[path] = reply;
  const { result } = renderHook(() => useCategoryLevel('top'), { wrapper });
  await waitFor(() => expect(result.current.load.status).toBe(status));
});

test('the top categories are fetched only once', async () => {
  replies[path] = ok([node(1)]);
  const first = renderHook(() => useCategoryLevel('top'), { wrapper });
  await waitFor(() => expect(first.result.current.nodes).toHaveLength(1));
  first.unmount();
  const { result } = renderHook(() => useCategoryLevel('top'), { wrapper });
  expect(result.current.load.status).toBe('loaded');
});
