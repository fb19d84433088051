import { expect, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';

import { toasts } from '../../../../test/alerts';
import { goBack, header, headerPaths, openChat, sellerId, settle, tap } from '../../../../test/chat';
import { bodiesAt, busy, holdReply, ok, receivedAt, replies } from '../../../../test/server';
import { renewTokens, shownError } from '../../../../test/store';
import { ChatInquiryScreen, NewChatScreen } from '..';

const markPath = 'restapi/mark-irrelevant-inquiry';
const locationPath = 'restapi/update_business_state_profile';
const success = 'Inquiries has been successfully Marked as Irrelevant';
const fulfilled = 'The requirement has been fulfilled';

const hosts = { newer: [NewChatScreen, 'Mark Irrelevant'], older: [ChatInquiryScreen, 'Submit'] } as const;

async function choose(host: keyof typeof hosts, reason: string) {
  await openChat(hosts[host][0], { rfId: '7' });
  await tap('Mark Irrelevant');
  fireEvent.press(await screen.findByRole('radio', { name: reason }));
  await tap(hosts[host][1]);
}

const closes = () => waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));

test.each<[keyof typeof hosts, string, string[], string[]]>([
  ['newer', 'Inquiry fulfilled', ['Yes', 'OK'], []],
  ['older', 'Wrong Inquiry Details', ['Yes'], ['Marked Irrelevant Succesfully!']],
])('the %s chat sends a fulfilled requirement as "%s" once it is confirmed', async (host, reason, buttons, shown) => {
  await choose(host, fulfilled);
  await screen.findByText('Are you sure you want to mark this inquiry as irrelevant inquiry?');
  expect(bodiesAt(markPath)).toEqual([]);
  await tap(...buttons);
  await closes();
  expect(bodiesAt(markPath)).toEqual([{ comment: fulfilled, reason, rfi_id: '7' }]);
  expect(toasts).toEqual(shown);
});

test('declining a fulfilled requirement sends nothing', async () => {
  await choose('newer', fulfilled);
  await tap('No');
  await settle();
  expect(bodiesAt(markPath)).toEqual([]);
  expect(goBack).not.toHaveBeenCalled();
});

test('"Other" needs a comment', async () => {
  await choose('newer', 'Other');
  expect(screen.getByText('Please describe a comment')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Comment'), ' ');
  await tap('Mark Irrelevant');
  await closes();
  expect(bodiesAt(markPath)).toEqual([{ comment: ' ', reason: 'Other', rfi_id: '7' }]);
});

test('a retail requirement has no form for a product from another source', async () => {
  replies[headerPaths.inquiry] = ok({ ...header, product_data: { product_id: 9, prod_source: 'OTHER' } });
  await choose('newer', 'This Looks like Retail Requirement');
  await closes();
  expect(receivedAt('restapi/get_moq_ccf/')).toEqual([]);
});

const withoutFeedback: [string, string[]][] = [
  ['I don’t deal in Pipe', ['Mark as Incorrect', 'No']],
  ['I don’t deal in Pipe', ['Close', 'Yes']],
  ['This Looks like Retail Requirement', ['Back']],
];

async function giveUp(reason: string, buttons: string[]) {
  await choose('newer', reason);
  await screen.findByText(/^(Wrong Product|MOQ Mismatch)$/);
  await tap(...buttons);
  await settle();
}

test.each(withoutFeedback)('"%s", then %j closes the chat once the mark is accepted', async (reason, buttons) => {
  const release = holdReply(markPath, ok());
  await giveUp(reason, buttons);
  expect(goBack).not.toHaveBeenCalled();
  await act(release);
  await closes();
  expect(receivedAt('restapi/v2/mark_keywords_negativev2')).toEqual([]);
});

test.each([[['Close', 'Yes']], [['Mark as Incorrect', 'Yes']]])(
  'after a failed mark, %j ends in the chat',
  async buttons => {
    replies[markPath] = busy;
    await giveUp('I don’t deal in Pipe', buttons);
    expect(shownError()).toBe('Service busy');
    expect(screen.queryByText('Mark Inquiry as Irrelevant?')).toBeNull();
    expect(screen.queryByText(success)).toBeNull();
    expect(goBack).not.toHaveBeenCalled();
  },
);

test('accepted feedback without a message closes the chat', async () => {
  replies[locationPath] = ok({}, { msg: undefined });
  await choose('older', 'I don’t deal in Pune, MH Location');
  await screen.findByText('Location Issue');
  await tap('Submit', 'Yes');
  await closes();
  expect(toasts).toEqual(['Marked Irrelevant Succesfully!']);
});

test("an abandoned attempt's success doesn't close the chat during the next one", async () => {
  await choose('newer', 'I don’t deal in Pipe');
  await screen.findByText('Wrong Product');
  await settle();
  fireEvent(screen.getByText('Wrong Product'), 'requestClose');
  await waitForElementToBeRemoved(() => screen.queryByText('Wrong Product'));

  await tap('Mark Irrelevant');
  fireEvent.press(await screen.findByRole('radio', { name: fulfilled }));
  await tap('Mark Irrelevant', 'No');
  await settle();
  expect(goBack).not.toHaveBeenCalled();
});

test('locations toggle, survive the skip question and a token refresh, and are posted by id', async () => {
  replies['restapi/state_list'] = ok([{ state_id: 4, state: 'Goa' }]);
  replies['component/locator_suggest_json.html'] = [{ city_id: 12, city: 'Pune', optionLabel: 'Pune, India' }];
  replies[locationPath] = ok({}, { msg: 'Locations saved' });
  replies['restapi/get_profile'] = ok({ userid: sellerId });
  const pick = async (field: string, text: string, suggestion: string) => {
    fireEvent.changeText(await screen.findByPlaceholderText(field), text);
    await tap(suggestion);
  };

  await choose('older', 'I don’t deal in Pune, MH Location');
  await pick('Business State', 'G', 'Goa');
  await pick('Include Business Cities', 'Pun', 'Pune, India');
  await pick('Exclude Business Cities', 'Pun', 'Pune, India');
  await pick('Include Business Cities', 'Pun', 'Pune, India');
  await tap('Close');
  await screen.findByText("Are you sure you don't want to change location preferences?");
  await renewTokens();
  await tap('No', 'Submit', 'Yes');

  await closes();
  expect(bodiesAt(locationPath)).toEqual([{ business_states: [4], include_cities: [], exclude_cities: [12] }]);
  expect(toasts).toEqual(['Locations saved']);
});

test('without its record the minimum order is not posted, and the record is requested again', async () => {
  replies['restapi/get_moq_ccf/'] = ok({ MOQ: { unit: 'Ton' } });
  await choose('newer', 'This Looks like Retail Requirement');
  await tap('Submit');
  expect(screen.getByText('Please enter quantity')).toBeOnTheScreen();

  await screen.findByText('Ton');
  replies['restapi/get_moq_ccf/'] = ok({ MOQ: { name: 'q', value: '9', unit_name: 'u', unit: 'Ton', category_id: 3 } });
  await tap('250', 'Submit');
  expect(shownError()).toBe('Something went wrong!');
  await waitFor(() => expect(receivedAt('restapi/get_moq_ccf/')).toHaveLength(2));
  await settle();

  await tap('Submit', 'Yes');
  await screen.findByText(success);
  expect(bodiesAt('restapi/get_product_custom_field')).toEqual([{ custom_fields: { q: '250', u: 'Ton' } }]);
});
