import { expect, test } from '@jest/globals';
import { act } from '@testing-library/react-native';

import { clear, first, listStore, next, setRows, useRows } from '../../test/listStore';
import { useFocusLoad } from './useFocusLoad';
import { usePagedList } from './usePagedList';

/** A list of two rows a page. Requests are named by filter and page: "a1", "a2". */
function open(onFocus: 'load' | 'reload' | 'resume' | 'keep' = 'load', app = listStore(), options = {}) {
  const { result, rerender } = app.mount(filter => {
    const request = (page: number) => (page === 1 ? first : next)(`${filter}${page}`);
    const list = usePagedList({ rows: useRows(), request, clear, pageSize: 2, ...options });
    const keep = () => (list.status === 'rows' ? list.retryPage() : list.load());
    useFocusLoad({ ...list, keep }[onFocus], onFocus === 'load' ? list.clear : undefined, filter);
    return list;
  });
  return {
    ...app,
    filter: rerender,
    now: () => [result.current.rows, result.current.isLoadingMore ? 'more' : result.current.status],
    end: () => act(() => void [result.current.loadMore(), result.current.loadMore()]),
  };
}

test('the next page follows from the row count, one request at a time, and a failed one can be retried', async () => {
  const screen = open();
  screen.end();
  expect(screen.now()).toEqual([[], 'loading']);
  await screen.succeed(1, 2);
  expect(screen.now()).toEqual([[1, 2], 'rows']);
  screen.end();
  expect(screen.now()).toEqual([[1, 2], 'more']);
  await screen.fail(500);
  expect(screen.now()).toEqual([[1, 2], 'rows']);
  screen.end();
  await screen.succeed(3);
  screen.end();
  expect(screen.now()).toEqual([[1, 2, 3], 'rows']);
  expect(screen.requested).toEqual(['a1', 'a2', 'a2']);
});

test.each([
  ['longer', [1, 2, 3], [4, 5, 6]],
  ['shorter', [1], [2]],
])('pages that are %s than requested are counted, not their rows', async (_, ...pages) => {
  const screen = open('load', listStore(), { hasMore: true });
  for (const rows of pages) {
    await screen.succeed(...rows);
    screen.end();
  }
  await screen.fail(500);
  screen.end();
  expect(screen.requested).toEqual(['a1', 'a2', 'a3', 'a3']);
});

test.each([200, 202])('an empty next page with code %s ends the list until the next first page', async status_code => {
  const screen = open();
  await screen.succeed(1, 2);
  screen.end();
  await screen.respond({ status_code, data: [] });
  screen.end();
  screen.filter('b');
  await screen.succeed(3, 4);
  screen.end();
  expect(screen.requested).toEqual(['a1', 'a2', 'b1', 'b2']);
});

test('an end reported before the request has settled counts once it has', async () => {
  const screen = open();
  await screen.dispatch(setRows([1, 2]));
  screen.end();
  expect(screen.requested).toEqual(['a1']);
  await screen.succeed(1, 2);
  expect(screen.requested).toEqual(['a1', 'a2']);
});

test('another filter, new tokens and focus restart the list; a late page is dropped', async () => {
  const screen = open();
  await screen.succeed(1, 2);
  screen.end();
  screen.filter('b');
  await screen.respond({ status_code: 200, data: [3, 4] }, 'a2');
  expect(screen.now()).toEqual([[], 'loading']);
  await screen.succeed(5, 6);
  await screen.renewTokens();
  await screen.succeed(7, 8);
  expect(screen.now()).toEqual([[7, 8], 'rows']);
  screen.focus(false);
  await screen.renewTokens();
  expect(screen.now()).toEqual([[], 'loading']);
  expect(screen.requested).toEqual(['a1', 'a2', 'b1', 'b1']);
  screen.focus(true);
  await screen.succeed(9);
  expect(screen.now()).toEqual([[9], 'rows']);
});

test.each([
  [{ status_code: 200, data: [] }, {}, 'empty'],
  [{ status_code: 204 }, {}, 'empty'],
  [{ status_code: 400 }, {}, 'empty'],
  [{ status_code: 400 }, { failsOnErrorCode: true }, 'failed'],
  [{ status_code: 500 }, {}, 'failed'],
  [{ status_code: 504 }, {}, 'failed'],
  [{ status_code: 0 }, {}, 'failed'],
  [{ status_code: 'ERR_BAD_RESPONSE' }, {}, 'failed'],
  [undefined, {}, 'failed'],
])('a first page with %j and the options %j ends in %s', async (body, options, status) => {
  const screen = open('load', listStore(), options);
  await screen.respond(body);
  expect(screen.now()).toEqual([[], status]);
});

test('an expired token keeps the placeholders until the refresh, but a second 401 fails', async () => {
  const screen = open();
  await screen.fail(401);
  expect(screen.now()).toEqual([[], 'loading']);
  await screen.renewTokens();
  await screen.fail(403);
  expect(screen.now()).toEqual([[], 'failed']);
});

test('a reload keeps the rows until page 1 replaces them, then pages from there', async () => {
  const app = listStore();
  await app.dispatch(setRows([1, 2, 3, 4]));
  const screen = open('reload', app);
  expect(screen.now()).toEqual([[1, 2, 3, 4], 'rows']);
  await screen.succeed(5, 6);
  screen.end();
  expect(screen.requested).toEqual(['a1', 'a2']);
});

test.each([
  ['loaded', 400],
  ['loaded', 204],
  ['stored', 400],
])('%s pages that a reload with code %s leaves in place still count', async (state, code) => {
  const app = listStore();
  if (state === 'stored') await app.dispatch(setRows([1, 2, 3, 4]));
  const screen = open('reload', app);
  if (state === 'loaded') {
    await screen.succeed(1, 2);
    screen.end();
    await screen.succeed(3, 4);
    await screen.renewTokens();
  }
  await screen.fail(code);
  screen.end();
  expect(screen.now()).toEqual([[1, 2, 3, 4], 'more']);
  expect(screen.requested.at(-1)).toBe('a3');
});

test.each(['stored', 'pending'])('the list resumes from a first page that is %s elsewhere', async state => {
  const app = listStore();
  await app.dispatch(first('home'));
  if (state === 'stored') await app.succeed(1, 2);
  const screen = open('resume', app);
  if (state === 'pending') {
    expect(screen.now()).toEqual([[], 'loading']);
    await app.succeed(1, 2);
  }
  screen.end();
  expect(screen.requested).toEqual(['home', 'a2']);
});

test('a first page that another screen replaces ends with that request', async () => {
  const screen = open();
  await screen.dispatch(first('elsewhere'));
  expect(screen.now()).toEqual([[], 'loading']);
  await screen.fail(204);
  expect(screen.now()).toEqual([[], 'empty']);
});

test('a list without rows requests no next page, whatever total an earlier one reported', async () => {
  const screen = open('load', listStore(), { hasMore: true });
  screen.end();
  await screen.fail(500);
  screen.end();
  expect(screen.now()).toEqual([[], 'failed']);
  expect(screen.requested).toEqual(['a1']);
});

test.each<[Parameters<typeof open>[0], string[]]>([
  ['reload', ['a1', 'a2', 'a1', 'a2']],
  ['resume', ['a1', 'a2', 'a2']],
  ['keep', ['a1', 'a2', 'a2']],
])('a list whose next page got a 401 goes on with the new tokens: %s', async (onFocus, requests) => {
  const screen = open(onFocus);
  await screen.succeed(1, 2);
  screen.end();
  await screen.fail(401);
  await screen.renewTokens();
  if (onFocus === 'reload') await screen.succeed(3, 4);
  expect(screen.requested).toEqual(requests);
});

test('rows that another screen left are no substitute for a failed first page, but loaded ones stay', async () => {
  const app = listStore();
  await app.dispatch(setRows([1]));
  const screen = open('reload', app);
  expect(screen.now()).toEqual([[1], 'rows']);
  await screen.fail(500);
  expect(screen.now()).toEqual([[], 'failed']);
  screen.filter('b');
  await screen.succeed(2);
  screen.filter('c');
  await screen.fail(500);
  expect(screen.now()).toEqual([[2], 'rows']);
});
