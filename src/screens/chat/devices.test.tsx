import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, screen, waitFor } from '@testing-library/react-native';

import { alerts, toasts } from '../../../test/alerts';
import { buyerId, header, headerPaths, openChat, sellerId, settle, tap } from '../../../test/chat';
import { bodiesAt, holdReply, ok, queriesAt, receivedAt, replies } from '../../../test/server';
import { renewTokens, shownError } from '../../../test/store';
import { NewChatBuyLeadScreen, NewChatScreen } from '.';

const defaults = { isAllowed: true, starts: Promise.resolve(), microphones: 0, players: 0, failPlayback: () => {} };
const mockDevice = { ...defaults, stored: [] as string[], viewed: [] as string[] };
beforeEach(() => void Object.assign(mockDevice, defaults, { stored: [], viewed: [] }));

jest.mock('@/platform/voice', () => ({
  requestMicrophonePermission: async () => mockDevice.isAllowed,
  startRecording: async (onTime: (milliseconds: number) => void) => {
    await mockDevice.starts;
    mockDevice.microphones++;
    onTime(61_230);
    return async () => {
      mockDevice.microphones--;
      return 'file:///note';
    };
  },
  playSound: (_uri: string, _onState: unknown, onFailure: () => void) => {
    mockDevice.players++;
    mockDevice.failPlayback = onFailure;
    return () => mockDevice.players--;
  },
}));
jest.mock('@/platform/files', () => ({
  download: async (_url: string, name: string) => mockDevice.stored.push(name),
  view: async (_uri: string, type: string) => mockDevice.viewed.push(type),
}));
jest.mock('@/platform/contacts', () => ({ addContact: async () => (mockDevice.isAllowed ? 'saved' : 'denied') }));

const open = () => openChat(NewChatScreen, { rfId: 7 });

test.each(['the close button', 'leaving the chat'])('%s releases the microphone and uploads nothing', async exit => {
  const chat = await open();
  await tap('Record a voice note', 'Record');
  await screen.findByText('01:01:23');
  if (exit === 'the close button') await tap('Close');
  else chat.unmount();
  await settle();
  expect(mockDevice.microphones).toBe(0);
  expect(receivedAt('restapi/upload_attachments/')).toEqual([]);
});

test('a recorder that starts after its popup has closed is stopped', async () => {
  let start = () => {};
  mockDevice.starts = new Promise(resolve => (start = resolve));
  await open();
  await tap('Record a voice note', 'Record', 'Record', 'Close');
  await act(async () => start());
  await settle();
  expect(mockDevice.microphones).toBe(0);
});

test('a recorder that fails to start says so, and can be tried again', async () => {
  await open();
  await tap('Record a voice note');
  let fail = () => {};
  mockDevice.starts = new Promise((_, reject) => (fail = reject));
  await tap('Record');
  await settle();
  fail();
  await waitFor(() => expect(shownError()).toBe('Something went wrong!'));
  mockDevice.starts = Promise.resolve();
  await tap('Record');
  await screen.findByText('Stop');
});

const keys = ['leadId', 'attachment'];

test.each<[string, number, number | null, object, string[], string[], string[]]>([
  ["a buyer's lead", buyerId, 42, {}, keys, ['42', '42'], []],
  ["the user's own requirement", sellerId, 42, {}, ['leadId', 'connected_seller_id', 'attachment'], ['42', '42'], []],
  ['a new lead', buyerId, null, { connected_seller_id: 5678 }, keys, ['5678'], []],
  ['a new lead, whose conversation stays unknown', buyerId, null, {}, keys, [], ['Done']],
])('a voice note about %s', async (_, user_id, connectedSellerId, extras, fields, fetched, shown) => {
  replies[headerPaths.lead] = ok({ ...header, buyer_data: { user_id, username: 'Pooja' } });
  replies.attachment = ok({}, extras);
  await openChat(NewChatBuyLeadScreen, { leadId: 77, connectedSellerId, title: 'Pooja' });
  await tap('Record a voice note', 'Record', 'Stop');
  await waitFor(() => expect(bodiesAt('attachment')).toHaveLength(1));
  await settle();
  expect([...bodiesAt('attachment')[0].matchAll(/ name="(\w+)"/g)].map(([, name]) => name)).toEqual(fields);
  expect(queriesAt('get_lead_message/').map(query => query.connected_seller_id)).toEqual(fetched);
  expect(toasts).toEqual(shown);
});

test.each([
  ['Microphone', ['Record a voice note', 'Record']],
  ['Contact', ['More options', 'Save Contact', 'SAVE CONTACT']],
])('a denied %s permission points to the settings', async (name, buttons) => {
  mockDevice.isAllowed = false;
  await open();
  await tap(...buttons);
  await waitFor(() =>
    expect(alerts).toMatchObject([{ message: `Please grant permission for ${name} in your device settings.` }]),
  );
  expect(screen.queryByText(/^(Record|Success)$/)).toBeNull();
});

test('a voice note that fails to play says so, and releases its player', async () => {
  replies['get_rfi_message/'] = ok([{ response_type: 'ATTACHMENT', attachment_id: 1, attachment_file: 'a.mp3' }]);
  await open();
  await tap('Open a.mp3');
  await settle();
  act(() => mockDevice.failPlayback());
  expect(toasts).toEqual(['Your mobile device does not have an app to open this multimedia file']);
  expect(mockDevice.players).toBe(0);
});

test('the contact to save keeps its fields while a token refresh reloads the chat', async () => {
  await open();
  await tap('More options', 'Save Contact');
  const release = holdReply(headerPaths.inquiry, ok(header));
  await renewTokens();
  expect(screen.queryByRole('heading', { name: 'Pooja' })).toBeNull();
  expect(screen.getByLabelText('Name')).toHaveDisplayValue('Pooja');
  await act(release);
});

test.each([
  ['mp3-player-prices.pdf', 0],
  ['NOTE.MP3', 1],
])('%s starts %i players', async (attachment_file, players) => {
  replies['get_rfi_message/'] = ok([{ response_type: 'ATTACHMENT', attachment_id: 1, attachment_file }]);
  await open();
  await tap(`Open ${attachment_file}`);
  await settle();
  expect(mockDevice).toMatchObject({ players, viewed: players ? [] : ['application/pdf'] });
});

test('one voice note plays at a time, until the chat is left', async () => {
  const note = { response_type: 'ATTACHMENT', receiver_uid: sellerId };
  replies['get_rfi_message/'] = ok([
    { ...note, attachment_id: 1, attachment_file: '../../a.mp3' },
    { ...note, attachment_id: 2, attachment_file: 'a.mp3' },
  ]);
  const chat = await open();
  for (const name of ['Open ../../a.mp3', 'Open a.mp3']) {
    await tap(name);
    await settle();
    expect(screen.getAllByLabelText('Playback')).toHaveLength(1);
    expect(mockDevice.players).toBe(1);
  }
  expect(mockDevice.stored).toEqual(['1-a.mp3', '2-a.mp3']);
  chat.unmount();
  expect(mockDevice.players).toBe(0);
});
