import { beforeEach, expect, jest, test } from '@jest/globals';
import { Linking, Platform, Share } from 'react-native';

import { setAnalyticsSinks } from '@/platform/analytics';
import { alerts } from '../../test/alerts';
import { callNumber, onShare, openBrowserWithLink, openDialScreen, openWhatsapp, rateTheApp } from './handOff';

const open = jest.spyOn(Linking, 'openURL');
const shared = jest.spyOn(Share, 'share');
let events: [string, unknown][] = [];

beforeEach(() => {
  open.mockReset().mockResolvedValue(true);
  shared.mockReset().mockResolvedValue({ action: 'sharedAction' });
  events = [];
  setAnalyticsSinks([{ event: (name, params) => events.push([name, params]) }]);
});

test('the dialler gets the number with its extension', () => {
  openDialScreen('');
  expect(open).not.toHaveBeenCalled();
  openDialScreen('12345,678');
  expect(open).toHaveBeenCalledWith(`${Platform.OS === 'ios' ? 'telprompt' : 'tel'}:12345,678`);
});

test.each([
  ['+9198&x=1', 'Rods & pipes<br>50%', 'whatsapp://send?phone=%2B9198%26x%3D1&text=Rods%20%26%20pipes%0A50%25'],
  [9198, undefined, 'whatsapp://send?phone=9198&text='],
])('WhatsApp opens for %s with number and text encoded', (number, text, url) => {
  openWhatsapp(number, text);
  expect(open.mock.calls).toEqual([[url]]);
});

test('a missing number shows an alert and opens nothing', () => {
  callNumber('');
  openWhatsapp(undefined, 'Hello');
  expect(open).not.toHaveBeenCalled();
  expect(alerts.map(({ message }) => message)).toEqual([
    'Mobile number not available',
    'This buyer isn’t on WhatsApp. Call them directly for instant contact.',
  ]);
});

test.each(['javascript:alert(1)', 'file:///data/secret', 'intent://x#Intent;end', 'www.example.com', ''])(
  'the URL "%s" is rejected with an alert',
  async url => {
    await openBrowserWithLink(url);
    expect(open).not.toHaveBeenCalled();
    expect(alerts).toMatchObject([{ title: 'Alert', message: `Don't know how to open this URL: ${url}` }]);
  },
);

test('a URL that no app handles shows an alert', async () => {
  await openBrowserWithLink('https://example.com/a');
  expect(alerts).toEqual([]);
  open.mockRejectedValue(new Error('no app'));
  await openBrowserWithLink('whatsapp://send?phone=1');
  expect(alerts).toHaveLength(1);
});

test('the store page opens whether or not the in-app review was shown', async () => {
  await rateTheApp();
  expect(open).toHaveBeenCalledTimes(1);
});

test('a failed share shows an alert, re-enables the button and is logged', async () => {
  shared.mockRejectedValue(new Error('Sharing is off'));
  const busy: boolean[] = [];
  await onShare('Steel pipes', 'https://example.com/pipe.png', false, value => busy.push(value));
  expect(alerts).toMatchObject([{ title: 'Sharing is off' }]);
  expect(busy).toEqual([true, false]);
  expect(events).toEqual([
    ['share_product_detail', expect.objectContaining({ page_name: 'Product Listing Page', moq: true })],
  ]);

  await onShare('Steel pipes', '', true, value => busy.push(value));
  expect(busy).toHaveLength(2);
});

test.each([
  ['https://example.com/rod.png', 'https://example.com/rod.png'],
  ['/data/pipe.png', 'file:///data/pipe.png'],
])('the image %s is attached as %s', async (picture, attached) => {
  await onShare('Steel pipes', picture);
  expect(JSON.stringify(shared.mock.calls[0][0])).toContain(`${attached}"`);
});
