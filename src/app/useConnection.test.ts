import { expect, jest, test } from '@jest/globals';
import { act, renderHook } from '@testing-library/react-native';

import { isConnected, onNetwork } from '@/platform/network';
import { useConnection } from './useConnection';

jest.mock('@/platform/network', () => ({
  onNetwork: jest.fn(() => () => {}),
  isConnected: jest.fn(),
  ipAddress: async () => '',
}));
jest.useFakeTimers();

test.each([
  ['a switch of networks', [false, true], true, true],
  ['a loss reported after the next network has come', [true, false], true, true],
  ['a lasting loss', [false], false, false],
])('%s', async (_, reports, connectedLater, expected) => {
  jest.mocked(isConnected).mockResolvedValue(connectedLater);
  const { result } = renderHook(useConnection);
  const [report] = jest.mocked(onNetwork).mock.lastCall!;
  for (const connected of reports) {
    await act(async () => report(connected));
    expect(result.current.hasConnection).toBe(true);
  }
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(result.current.hasConnection).toBe(expected);
});
