import { expect, test } from '@jest/globals';
import { act } from '@testing-library/react-native';

import { clear, first, listStore } from '../../test/listStore';
import { repeatFailedLoads, useLoad } from './useLoad';

function open(options: Partial<Parameters<typeof useLoad>[0]> = {}) {
  const app = listStore();
  const { result, rerender } = app.mount(key => useLoad({ request: () => first(key), key, ...options }));
  return { ...app, rerender, status: () => result.current.status, reload: () => act(() => result.current.reload()) };
}

test.each([
  [200, {}, 'loaded'],
  [200, { isEmpty: true }, 'empty'],
  [204, {}, 'empty'],
  [500, {}, 'failed'],
  [400, {}, 'failed'],
  [400, { emptyOnErrorCode: true }, 'empty'],
  [500, { emptyOnErrorCode: true }, 'failed'],
  ['ERR_BAD_RESPONSE', { emptyOnErrorCode: true }, 'failed'],
])('code %s with %j ends in %s', async (status_code, options, status) => {
  const screen = open(options);
  expect(screen.status()).toBe('loading');
  await screen.respond({ status_code, data: [] });
  expect(screen.status()).toBe(status);
});

test('loaded content stays up through a refresh, also a failed one, but not for another key', async () => {
  const screen = open();
  await screen.respond();
  screen.reload();
  expect(screen.status()).toBe('loading');
  await screen.succeed(1);
  await screen.renewTokens();
  await screen.respond();
  expect(screen.status()).toBe('loaded');
  screen.rerender('b');
  expect(screen.status()).toBe('loading');
  expect(screen.requested).toEqual(['a', 'a', 'a', 'b']);
});

test('blur cancels the request and clears; focus loads again', async () => {
  const screen = open({ clear });
  screen.focus(false);
  await screen.succeed(1);
  expect([screen.status(), screen.state().slice.rows]).toEqual(['loading', []]);
  screen.focus(true);
  await screen.succeed(2);
  expect([screen.status(), screen.state().slice.rows]).toEqual(['loaded', [2]]);
});

test('a load that runs once is repeated after an expired token, but not once it has loaded', async () => {
  const screen = open({ once: true });
  await screen.fail(401);
  expect(screen.status()).toBe('loading');
  await screen.renewTokens();
  await screen.succeed(1);
  screen.focus(false);
  screen.focus(true);
  expect([screen.status(), screen.requested]).toEqual(['loaded', ['a', 'a']]);
});

test.each([
  ['one that failed', 500, true, ['a', 'a']],
  ['one that is loaded', 200, true, ['a']],
  ['one on a covered screen', 500, false, ['a']],
])('"Retry" elsewhere on the screen and %s', async (_, status_code, isFocused, requested) => {
  const screen = open({ once: true });
  await screen.respond({ status_code, data: [] });
  if (!isFocused) screen.focus(false);
  act(repeatFailedLoads);
  act(repeatFailedLoads); // once more, while it is pending
  expect(screen.requested).toEqual(requested);
});
