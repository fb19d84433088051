import { expect, test } from '@jest/globals';
import { act } from '@testing-library/react-native';

import { clearAuthReducer } from '@/state/auth/slice';
import { exclusive, first, listStore, save } from '../../test/listStore';
import { useDirectCall } from './useDirectCall';
import { useRequest } from './useRequest';

const generic = 'Something went wrong!';

function open(app: ReturnType<typeof listStore>, latestWins = false) {
  const { result, unmount } = app.mount(() => useRequest({ latestWins }));
  const statuses: string[] = [];
  const send = (action: Parameters<typeof result.current.send>[0]) =>
    act(async () => void result.current.send(action).then(({ status }) => statuses.push(status)));
  return { send, statuses, isPending: () => result.current.isPending, close: unmount };
}

const outcomes: [status: string, body: object | undefined, alert: string | null][] = [
  ['success', { status_code: 201, data: [] }, null],
  ['noData', { status_code: 202, msg: 'Nothing saved' }, 'Nothing saved'],
  ['unauthorized', { status_code: 401, msg: 'Token expired' }, generic],
  ['failure', { status_code: 500, msg: 'Try later' }, 'Try later'],
  ['failure', { status_code: 'ERR_BAD_RESPONSE', msg: '' }, generic],
  ['noResponse', undefined, generic],
];

test.each(outcomes)('a post ends in %s after %j', async (status, body, alert) => {
  const app = listStore();
  const screen = open(app);
  await screen.send(save('post'));
  expect(screen.isPending()).toBe(true);
  await app.respond(body);

  expect([screen.statuses, screen.isPending()]).toEqual([[status], false]);
  expect(app.state().apiReducer.error).toBe(alert);
  expect(app.dispatched.includes('REQUEST_REFRESH_TOKEN')).toBe(status === 'unauthorized');
  expect(app.requested).toEqual(['post']);
});

test.each(outcomes)('a direct call ends in %s after %j', async (status, body, alert) => {
  const app = listStore();
  const { result } = app.mount(() => useDirectCall());
  expect(await act(() => result.current.call(async () => body as never))).toEqual({ status, response: body });
  expect(app.state().apiReducer.error).toBe(alert);
  expect(app.dispatched.includes('REQUEST_REFRESH_TOKEN')).toBe(status === 'unauthorized');
});

const [done, refused] = [{ status_code: 200 }, { status_code: 400, msg: 'Refused' }];

test.each<[string, string[], responses: object[], requested: string[], statuses: string[]]>([
  ['a double press', ['a', 'a'], [done], ['a'], ['cancelled', 'success']],
  ['another request', ['a', 'b'], [done, done], ['a', 'b'], ['success', 'success']],
  ['a change and its reversal', ['a', 'b', 'a'], [done, done, done], ['a', 'b', 'a'], Array(3).fill('success')],
  ['requests behind a failure', ['a', 'b', 'c'], [refused], ['a'], ['c cancelled', 'b cancelled', 'failure']],
])('%s while one is pending: %j', async (_, names, responses, requested, statuses) => {
  const app = listStore();
  const { result } = app.mount(() => useRequest());
  const ended: string[] = [];
  for (const [index, name] of names.entries()) {
    const isUnsent = requested.length < index + 1 && name !== names[index - 1];
    const send = () => result.current.send(save(name));
    await act(async () => void send().then(({ status }) => ended.push(isUnsent ? `${name} ${status}` : status)));
  }
  expect([app.requested, result.current.isPending]).toEqual([['a'], true]);
  for (const response of responses) await app.respond(response);
  expect([app.requested, ended, result.current.isPending]).toEqual([requested, statuses, false]);
});

test.each([
  ['a success', done],
  ['a refusal', refused],
  ['no response', undefined],
])('once its screen has closed, what waits is sent even after %s, built when its turn comes', async (_, response) => {
  const app = listStore();
  const screen = open(app);
  await screen.send(save('a'));
  let name = 'b';
  await screen.send(() => save(name));
  screen.close();
  name = 'b, with the id from a';
  await app.respond(response);
  expect([app.requested, screen.statuses]).toEqual([['a', name], ['cancelled']]);
});

test('signing out drops what waits, also once its screen has closed', async () => {
  const app = listStore();
  const screen = open(app);
  await screen.send(save('a'));
  await screen.send(save('b'));
  screen.close();
  await app.dispatch(clearAuthReducer());
  expect([app.requested, screen.statuses]).toEqual([['a'], ['cancelled', 'cancelled']]);
});

test('with latestWins a new read replaces the pending one', async () => {
  const app = listStore();
  const screen = open(app, true);
  await screen.send(first('old'));
  await screen.send(first('new'));
  await app.respond({ status_code: 200, data: [1] }, 'old');
  expect(screen.isPending()).toBe(true);
  await app.succeed(2);
  expect([screen.statuses, app.state().slice.rows]).toEqual([['cancelled', 'success'], [2]]);
});

test('a read that outlives its screen reaches neither the store nor the next opening', async () => {
  const app = listStore();
  const closed = open(app);
  await closed.send(first('read'));
  closed.close();
  const reopened = open(app);
  await app.succeed(1);
  expect([closed.statuses, reopened.statuses]).toEqual([['cancelled'], []]);
  expect(app.state()).toMatchObject({ slice: { rows: [] }, apiReducer: { loading: false } });
});

test("a post that outlives its screen still shows its failure, and doesn't end the next opening's post", async () => {
  const app = listStore();
  const closed = open(app);
  await closed.send(save('old'));
  closed.close();
  const reopened = open(app);
  await reopened.send(save('new'));
  await app.respond({ status_code: 500, msg: 'Not saved' }, 'old');
  expect(app.state().apiReducer.error).toBe('Not saved');
  expect([closed.statuses, reopened.statuses, reopened.isPending()]).toEqual([['cancelled'], [], true]);
});

test('a request never stays pending when its worker drops it or the user signs out', async () => {
  const app = listStore();
  const screen = open(app);
  await app.dispatch(exclusive('elsewhere'));
  await screen.send(exclusive('dropped'));
  await screen.send(save('post'));
  await app.dispatch(clearAuthReducer());
  expect([screen.statuses, screen.isPending()]).toEqual([['cancelled', 'cancelled'], false]);
});
