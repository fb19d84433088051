import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { toasts } from '../../../test/alerts';
import { WebPageView } from './WebPageView';

const mockDecide = jest.fn();
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  shouldStartLoadWithLockIdentifier: (loads: boolean) => mockDecide(loads),
}));
// The extension bypasses the mapping to the browser's module.
jest.mock('@/platform/WebPage', () => jest.requireActual('../../platform/WebPage.tsx'));

const open = jest.spyOn(Linking, 'openURL');
const canOpen = jest.spyOn(Linking, 'canOpenURL');

beforeEach(() => {
  mockDecide.mockClear();
  open.mockReset().mockResolvedValue(true);
  canOpen.mockReset().mockResolvedValue(false); // as on Android, where the app declares no schemes
});

async function follow(url: string) {
  render(<WebPageView url="https://pay.example" spinnerColor="blue" />);
  const webView = screen.UNSAFE_getByType('RNCWebView' as never);
  await act(async () => {
    fireEvent(webView, 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 1 } });
  });
  return mockDecide.mock.calls[0][0] ? 'loads in the page' : open.mock.calls.flat();
}

test.each(['upi://pay?pa=shop@bank&am=99', 'tel:1800123', 'mailto:help@pay.example', 'whatsapp://send?phone=1'])(
  'the link %s opens its app',
  async url => {
    expect(await follow(url)).toEqual([url]);
    expect(toasts).toEqual([]);
  },
);

test('a link that no app handles shows a toast', async () => {
  open.mockRejectedValue(new Error('no app'));
  await follow('upi://pay');
  expect(toasts).toEqual(['No app can open this link']);
});

test.each([
  ['https://pay.example/next', 'loads in the page'],
  ['intent://pay#Intent;end', []],
])('the link %s is left to the web view', async (url, result) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  expect(await follow(url)).toEqual(result);
});
