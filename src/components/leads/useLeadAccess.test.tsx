import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { setAnalyticsSinks } from '@/platform/analytics';
import { FocusedScreen, press } from '../../../test/render';
import { holdReply, ok, received, receivedAt, replies, type Reply } from '../../../test/server';
import { resetStore, shownError } from '../../../test/store';
import { LeadPlanPrompt } from './LeadPlanPrompt';
import { useLeadAccess } from './useLeadAccess';

jest.mock('@/navigation/open', () => ({ open: ({ screen }: { screen: string }) => void mockLog.push(screen) }));
const mockLog: string[] = [];

const path = 'profile/buylead_balance';
const wrapper = ({ children }: { children: ReactNode }) => (
  <FocusedScreen>
    {children}
    <LeadPlanPrompt />
  </FocusedScreen>
);
const mount = (options?: Parameters<typeof useLeadAccess>[0]) => renderHook(() => useLeadAccess(options), { wrapper });
const isPrompting = () => screen.queryByText('BUY NOW') !== null;

beforeEach(() => {
  resetStore();
  mockLog.length = 0;
  setAnalyticsSinks([{ record: name => mockLog.push(name) }]);
});

const notPurchased = ok({ is_lead_purchased: false });

test.each<[string, Reply, string, string?]>([
  ['true', ok({ is_lead_purchased: true }), 'purchased'],
  ['"1"', ok({ is_lead_purchased: '1' }), 'purchased'],
  ['"true"', ok({ is_lead_purchased: 'true' }), 'notPurchased'],
  ['no flag', ok({}), 'notPurchased'],
  ['an expired token', { ...notPurchased, status_code: 401 }, 'unauthorized'],
  ['a server error', { ...notPurchased, status_code: 500, msg: 'Try later' }, 'failed', 'Try later'],
  ['no data', ok(null), 'failed', 'Something went wrong!'],
  ['no response', () => undefined, 'failed', 'Something went wrong!'],
])('%s in the response gives its verdict', async (_, reply, verdict, error = undefined) => {
  replies[path] = reply;
  const { result } = mount();
  expect(await act(() => result.current.checkBuylead(7))).toBe(verdict);
  expect(isPrompting()).toBe(verdict === 'notPurchased');
  expect(shownError() || undefined).toBe(error);
});

test.each([
  [7, true, { lead_id: '7', isGlobal: 'true' }],
  [7, false, { lead_id: '7' }],
  [undefined, true, {}],
])('lead %s with global %s sends its query', async (leadId, isGlobal, query) => {
  const { result } = mount();
  await act(() => result.current.checkBuylead(leadId, isGlobal));
  expect(received[0].query).toEqual(query);
});

test.each([
  ['BUY NOW', ['buyleads_buynow_account', 'closed', 'PlansScreen']],
  ['CANCEL', ['buyleads_cancel_account', 'closed']],
])('"%s" logs its event and closes the prompt', async (button, steps) => {
  replies[path] = notPurchased;
  const { result } = mount({ screenTag: 'Host', onClose: () => mockLog.push('closed') });
  await act(() => result.current.checkBuylead(7));
  press(button);
  expect(mockLog).toEqual(steps);
  expect(isPrompting()).toBe(false);
});

test('a second press is ignored, and a check whose screen has closed opens no prompt', async () => {
  const release = holdReply(path, notPurchased);
  const { result, unmount } = mount();
  let first: Promise<string> | undefined;
  act(() => void (first = result.current.checkBuylead(7)));
  expect(await result.current.checkBuylead(7)).toBe('cancelled');
  await waitFor(() => expect(receivedAt(path)).toHaveLength(1));
  unmount();
  await release();
  expect(await first).toBe('cancelled');
  mount();
  expect(isPrompting()).toBe(false);
});
