import { beforeEach, describe, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { createRef } from 'react';

import { Picture } from '@/components/base/Picture';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { requestRefreshToken } from '@/state/auth/slice';
import { responseSendInquiryChat } from '@/state/inquiry/slice';
import { appStore } from '@/state/store';
import { alerts } from '../../../test/alerts';
import { buyerId, goBack, header, headerPaths, openChat, renderChat, sellerId, settle, tap } from '../../../test/chat';
import { renderWithStore } from '../../../test/render';
import { bodiesAt, busy, holdReply, ok, receivedAt, replies, type Reply } from '../../../test/server';
import { renewTokens, shownError } from '../../../test/store';
import {
  ChatCatalogProductListingScreen,
  ChatInquiryScreen,
  ChatLeadScreen,
  NewChatBuyLeadScreen,
  NewChatScreen,
} from '.';
import { PhotoFrame } from './conversation/PhotoFrame';
import { ViewFullRequirementRefSheet } from './conversation/ViewFullRequirementRefSheet';
import { shareText } from './header/shareText';

const mockOpened: string[] = [];
jest.mock('@/platform/otherApps', () => ({ openUrl: async (url: string) => void mockOpened.push(url) }));
beforeEach(() => void (mockOpened.length = 0));

const inquiry = { rfId: '7' };
const lead = { leadId: 77, connectedSellerId: 42 };
const chats = {
  inquiry: [NewChatScreen, inquiry, 'get_rfi_message/'],
  lead: [NewChatBuyLeadScreen, lead, 'get_lead_message/'],
  olderInquiry: [ChatInquiryScreen, inquiry, 'get_rfi_message/'],
  olderLead: [ChatLeadScreen, lead, 'get_lead_message/'],
} as const;
const names = Object.keys(chats) as (keyof typeof chats)[];

const input = () => screen.getByLabelText('Message');
const type = (text: string) => {
  fireEvent(input(), 'focus');
  fireEvent.changeText(input(), text);
};

describe('loading', () => {
  test.each(names)('%s: a failed or unusable header offers a retry and a way back', async name => {
    const [Screen, params] = chats[name];
    replies[headerPaths[name]] = () => undefined;
    renderChat(Screen, params);
    await screen.findByText('Retry');

    replies[headerPaths[name]] = ok({ message_data: 'none' });
    await tap('Retry', 'Back');
    await screen.findByText('Retry');
    expect(goBack).toHaveBeenCalledTimes(1);
    expect(screen.queryByLabelText('Message')).toBeNull();

    replies[headerPaths[name]] = ok(header);
    await tap('Retry');
    await screen.findByRole('heading', { name: 'Pooja' });
  });

  test.each<[keyof typeof chats, string, Reply]>([
    ...names.map((name): [typeof name, string, Reply] => [name, 'no response', () => undefined]),
    ['inquiry', 'an HTTP error', 500],
    ['lead', 'a server error', busy],
  ])('%s: messages that end in %s offer a retry instead of an empty chat', async (name, _, reply) => {
    const [Screen, params, path] = chats[name];
    replies[path] = reply;
    renderChat(Screen, params);
    await screen.findByText('Retry');

    replies[path] = ok([{ response_type: 'MESSAGE', message: 'Hello', receiver_uid: sellerId }]);
    await tap('Retry');
    await screen.findByText('Hello');
  });

  test.each([
    [[], 'Retry'],
    [[{ response_type: 'MESSAGE', message: 'Hello', receiver_uid: sellerId }], 'Hello'],
  ])('a chat with the messages %j whose refetch gets no response shows "%s"', async (messages, shown) => {
    replies['get_rfi_message/'] = ok(messages);
    await openChat(NewChatScreen, inquiry);
    await settle();
    replies['get_rfi_message/'] = () => undefined;
    act(() => void appStore.dispatch(responseSendInquiryChat()));
    await waitFor(() => expect(receivedAt('get_rfi_message/').length).toBeGreaterThan(1));
    await settle();
    await screen.findByText(shown);
  });

  test.each(names)('%s: the typed text survives a token refresh', async name => {
    const [Screen, params] = chats[name];
    await openChat(Screen, params);
    type('Rs 70');
    await renewTokens();
    await screen.findByRole('heading', { name: 'Pooja' });
    expect(receivedAt(headerPaths[name])).toHaveLength(2);
    expect(input()).toHaveDisplayValue('Rs 70');
  });

  test("a closed chat's late messages don't show in the next one", async () => {
    const release = holdReply('get_lead_message/', ok([{ response_type: 'MESSAGE', message: 'About lead 77' }]));
    const first = await openChat(NewChatBuyLeadScreen, lead);
    first.unmount();
    await openChat(NewChatBuyLeadScreen, { leadId: 78 });
    await act(release);
    expect(screen.queryByText('About lead 77')).toBeNull();
  });

  test('a failed access check shows its error and fetches nothing', async () => {
    replies['profile/buylead_balance'] = busy;
    renderChat(NewChatBuyLeadScreen, lead);
    await screen.findByText('Retry');
    expect(shownError()).toBe('Service busy');
    expect([...receivedAt(headerPaths.lead), ...receivedAt('get_lead_message/')]).toEqual([]);
  });
});

describe('an access check with an expired token', () => {
  const [check, refresh] = ['profile/buylead_balance', 'app_login_api/refresh_token'];
  const tokens = ok({ access_token: 'A2', refresh_token: 'R2' });
  const purchased = ok({ is_lead_purchased: true });

  test('keeps the loader until the new token opens the chat', async () => {
    replies[check] = { status_code: 401 };
    const release = holdReply(refresh, tokens);
    renderChat(NewChatBuyLeadScreen, lead);
    await waitFor(() => expect(receivedAt(refresh)).toHaveLength(1));
    await settle();
    expect(screen.queryByText('Retry')).toBeNull();
    replies[check] = purchased;
    await act(release);
    await screen.findByRole('heading', { name: 'Pooja' });
  });

  test('is repeated if the new token arrived first', async () => {
    const release = holdReply(check, { status_code: 401 });
    replies[refresh] = tokens;
    renderChat(NewChatBuyLeadScreen, lead);
    await waitFor(() => expect(receivedAt(check)).toHaveLength(1));
    act(() => void appStore.dispatch(requestRefreshToken()));
    await settle();
    replies[check] = purchased;
    await act(release);
    await screen.findByRole('heading', { name: 'Pooja' });
  });
});

const records = [
  { response_type: 'MESSAGE', message: 'Text', receiver_uid: String(sellerId), timestamp: '2026-01-05 15:07:00' },
  { response_type: 'AUTO REPLY', message: 'Automatic', receiver_uid: buyerId, timestamp: 'soon' },
  { response_type: 'ATTACHMENT', attachment_file: 'theirs.pdf', receiver_uid: sellerId },
  { response_type: 'ATTACHMENT', attachment_file: 'own.pdf', receiver_uid: buyerId },
  { response_type: 'CALL', receiver_uid: sellerId },
  { response_type: 'CALL' },
  { response_type: 'POLL', message: 'Unknown', receiver_uid: sellerId },
];

test.each([
  ['inquiry', ['Text03:07 pm', 'Automatic', 'theirs.pdf', 'own.pdf', 'Incoming Call', 'Outgoing Call']],
  ['lead', ['Text03:07 pm', 'theirs.pdf', 'own.pdf', 'Incoming Call', 'Outgoing Call']],
  ['olderInquiry', ['Text03:07 pm', 'theirs.pdf', 'Incoming Call', 'Outgoing Call']],
  ['olderLead', ['Text03:07 pm', 'Automatic', '', '', '', '', 'Unknown']],
] as [keyof typeof chats, string[]][])('%s shows %j', async (name, expected) => {
  const [Screen, params, path] = chats[name];
  replies[path] = ok(records);
  await openChat(Screen, params);
  const rows = await screen.findAllByTestId('message');
  expect(rows).toHaveLength(expected.length);
  rows.forEach((row, index) => expect(row).toHaveTextContent(expected[index]));
});

test.each([
  ['Price%20list.pdf', 'Price list.pdf'],
  ['%E0%A4%AE%E0%A5%82%E0%A4%B2%E0%A5%8D%E0%A4%AF.pdf', 'मूल्य.pdf'],
  ['50% off.pdf', '50% off.pdf'],
])('a file named %s is shown as %s', async (attachment_file, shown) => {
  replies['get_rfi_message/'] = ok([{ response_type: 'ATTACHMENT', attachment_file }]);
  await openChat(NewChatScreen, inquiry);
  await screen.findByRole('button', { name: `Open ${shown}` });
});

describe('sending', () => {
  test.each([
    ['an error', busy, 'Service busy'],
    ['an expired token', { status_code: 401 }, 'Something went wrong!'],
    ['no response', undefined, 'Something went wrong!'],
  ])('after %s the text is restored, before what was typed since', async (_, reply, error) => {
    await openChat(NewChatScreen, inquiry);
    const release = holdReply('post_rfi_message/', reply);
    type('First.');
    await tap('Send');
    expect(input()).toHaveDisplayValue('');
    await settle();

    type('Second.');
    await tap('Send');
    type('Third.');
    await act(release);
    await waitFor(() => expect(input()).toHaveDisplayValue('First. Second. Third.'));
    expect(bodiesAt('post_rfi_message/')).toEqual([{ msg: 'First.', rfi_id: '7' }]);
    expect(shownError()).toBe(error);
  });

  test('an older chat removes a text once it has arrived, and sends the next ones after it', async () => {
    await openChat(ChatInquiryScreen, inquiry);
    const release = holdReply('post_rfi_message/', ok());
    type('First.');
    await tap('Send', 'Send');
    await settle();
    expect(input()).toHaveDisplayValue('First.');
    type('First.Second.');
    await tap('Send', 'Please Call', 'Please Call', 'Share more details');
    type('First.Second.Third.');
    expect(bodiesAt('post_rfi_message/')).toHaveLength(1);
    await act(release);
    await waitFor(() => expect(input()).toHaveDisplayValue('Third.'));
    await waitFor(() => expect(bodiesAt('post_rfi_message/')).toHaveLength(4));
    expect(bodiesAt('post_rfi_message/').map(({ msg }) => msg)).toEqual([
      'First.',
      'Second.',
      'Please Call',
      'Share more details',
    ]);
  });

  test.each([NewChatBuyLeadScreen, ChatLeadScreen])(
    "%p uses a new conversation's id for its own lead only",
    async Screen => {
      replies['post_lead_message/'] = ok([], { connected_seller_id: 5678 });
      const send = async (text: string) => {
        type(text);
        await tap('Send');
        await settle();
      };
      const first = await openChat(Screen, { leadId: 77, connectedSellerId: null });
      expect(receivedAt('get_lead_message/')).toEqual([]);
      await send('a');
      await waitFor(() => expect(receivedAt('get_lead_message/')).toHaveLength(1));
      expect(receivedAt('get_lead_message/')[0].query).toEqual({ lead_id: '77', connected_seller_id: '5678' });
      await send('b');
      first.unmount();

      await openChat(Screen, { leadId: 78 });
      await send('c');
      await waitFor(() =>
        expect(bodiesAt('post_lead_message/')).toEqual([
          { lead_id: 77, msg: 'a' },
          { lead_id: 77, msg: 'b', connected_seller_id: 5678 },
          { lead_id: 78, msg: 'c' },
        ]),
      );
    },
  );

  test('a send that ends during a repeated access check leaves later sends visible', async () => {
    await openChat(NewChatBuyLeadScreen, lead);
    const releaseSend = holdReply('post_lead_message/', ok());
    const releaseCheck = holdReply('profile/buylead_balance', ok({ is_lead_purchased: true }));
    type('First.');
    await tap('Send');
    await renewTokens();
    await settle();
    await act(releaseSend);
    await settle();
    await act(releaseCheck);
    await screen.findByRole('heading', { name: 'Pooja' });
    await settle();

    replies['post_lead_message/'] = ok();
    replies['get_lead_message/'] = ok([{ response_type: 'MESSAGE', message: 'Second.' }]);
    type('Second.');
    await tap('Send');
    await screen.findByText('Second.');
  });

  test('the same label is posted again after a failure, and only a success closes the chat', async () => {
    await openChat(NewChatBuyLeadScreen, lead);
    for (const reply of [busy, ok()]) {
      expect(goBack).not.toHaveBeenCalled();
      replies['buylead/post_add_label/'] = reply;
      await tap('Attach', 'Add Labels');
      fireEvent.press(await screen.findByRole('radio', { name: 'Deal Done' }));
      await tap('Apply');
      await waitForElementToBeRemoved(() => screen.queryByText('Apply'));
      await settle();
    }
    await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));
    expect(bodiesAt('buylead/post_add_label/')).toEqual(Array(2).fill({ lead_id: 77, label: 'Deal Done' }));
  });

  test('the menu stays open when there is no catalogue', async () => {
    await openChat(NewChatScreen, inquiry);
    await tap('Attach', 'Catalog');
    await waitFor(() => expect(alerts).toMatchObject([{ title: 'Alert', message: 'Catalog not available' }]));
    expect(screen.getByText('Quick Reply')).toBeOnTheScreen();
  });

  test.each<[string, Reply]>([
    ['gets no response', () => undefined],
    ['is refused', { status_code: 401, msg: 'Token has expired' }],
  ])('a catalogue list whose request %s is not reported as empty', async (_, reply) => {
    await openChat(NewChatScreen, inquiry);
    await settle();
    replies['restapi/catalog_urls_list'] = reply;
    await tap('Attach', 'Catalog');
    await waitFor(() => expect(shownError()).toBe('Something went wrong!'));
    expect(alerts).toEqual([]);
  });

  test('"Catalog" fetches the list again after a dropped request, and opens nothing once the menu is closed', async () => {
    const path = 'restapi/catalog_urls_list';
    replies[path] = () => undefined;
    await openChat(NewChatScreen, inquiry);
    await waitFor(() => expect(receivedAt(path)).toHaveLength(1));
    await settle();
    const release = holdReply(path, ok([{ catalog_id: 3, domain: 'https://a.example', show_domain: 'a.example' }]));
    await tap('Attach', 'Catalog', 'Cancel');
    await act(release);
    expect(screen.queryByText('a.example')).toBeNull();
    await tap('Attach', 'Catalog');
    await screen.findByText('a.example');
    expect(alerts).toEqual([]);
  });

  test.each([
    ['Send Pipe', 'Pipe\nhttps://a.example/pipe'],
    ['Send Tube', 'Tube'],
    ['Share catalog', 'https://a.example'],
  ])("the picker's %s sends %j", async (button, msg) => {
    replies['restapi/catalog_products_list'] = ok([
      { prod_name: 'Pipe', prod_url: 'https://a.example/pipe' },
      { prod_name: 'Tube' },
    ]);
    const params = { catalogId: 3, domain: 'https://a.example', show_domain: 'a.example', rfID: inquiry };
    renderChat(ChatCatalogProductListingScreen, params);
    await tap(button);
    await waitFor(() => expect(bodiesAt('post_rfi_message/')).toEqual([{ msg, rfi_id: '7' }]));
    expect(goBack).toHaveBeenCalled();
  });

  test('nothing can be written to the fixed phone account', async () => {
    replies[headerPaths.olderInquiry] = ok({ ...header, buyer_data: { user_id: 5794606, username: 'Pooja' } });
    await openChat(ChatInquiryScreen, inquiry);
    expect(screen.queryByLabelText('Message')).toBeNull();
  });
});

describe('contacting the other party', () => {
  test.each([
    [42, { lead_id: 77, connected_seller_id: 42 }],
    ['0', { lead_id: 77 }],
  ])('a call about a lead with conversation %j is recorded as %j', async (connectedSellerId, body) => {
    await openChat(NewChatBuyLeadScreen, { leadId: 77, connectedSellerId });
    await tap('Call Now');
    await waitFor(() => expect(bodiesAt('incoming-outgoing')).toEqual([body]));
    expect(mockOpened).toEqual(['tel:+9122']);
  });

  test("a lead's buyer without numbers can't be called, and has no WhatsApp button", async () => {
    replies[headerPaths.lead] = ok({ ...header, buyer_data: { username: 'Pooja', whatsapp_number: ' ' } });
    await openChat(NewChatBuyLeadScreen, lead);
    await tap('Call');
    expect(alerts).toMatchObject([{ title: 'Call error', message: 'Buyer`s mobile number is not available' }]);
    expect(screen.queryByText(/whatsapp/i)).toBeNull();
  });

  test.each([
    ['Asha', 'Asha'],
    [undefined, 'Pipe'],
  ])(
    "a quote on the user's own requirement, opened from row %s, is titled %s and offers no contact",
    async (...names) => {
      const buyer_data = { ...header.buyer_data!, user_id: sellerId, whatsapp_number: '+9122' };
      replies[headerPaths.lead] = ok({ ...header, buyer_data });
      renderChat(NewChatBuyLeadScreen, { ...lead, title: names[0] });
      await screen.findByRole('heading', { name: names[1] });
      expect(screen.getAllByText('Pune, MH')).toHaveLength(1); // in the card, not under the title
      await tap('More options');
      expect(screen.getByText('Share')).toBeOnTheScreen();
      expect(screen.queryByText(/call|whatsapp|save contact/i)).toBeNull();
      expect(screen.queryByLabelText(/call|whatsapp/i)).toBeNull();
    },
  );

  test('WhatsApp falls back to the first number, and opens without a text', async () => {
    await openChat(ChatLeadScreen, lead);
    await tap('WhatsApp');
    expect(mockOpened).toEqual(['whatsapp://send?phone=%2B9122&text=']);
  });

  test.each([
    [header.product_data, ''],
    [undefined, 'Buyer posted an inquiry on your product \nPlease find details below :-\n'],
  ])('the shared text skips blank rows', (product_data, intro) => {
    const message_data = [{ label: 'Colour', value: ' ' }, ...header.message_data!];
    expect(shareText({ ...header, product_data, message_data })).toBe(
      `${intro}Quantity : 5 Ton\nBuyer name : Pooja\nBuyer Mobile Number : +9122\n`,
    );
  });
});

test('the full requirement opens in a sheet', () => {
  const sheet = createRef<SheetHandle>();
  renderWithStore(<ViewFullRequirementRefSheet refRBSheet={sheet} message="Five tons of pipe" />);
  act(() => sheet.current?.open());
  expect(screen.getByText('Five tons of pipe')).toBeOnTheScreen();
});

test('a photo frame holds four images at most', () => {
  renderWithStore(<PhotoFrame images={['a', 'b', 'c', 'd', 'e']} />);
  expect(screen.UNSAFE_getAllByType(Picture)).toHaveLength(4);
});
