/*
 * These journeys cover the chat between sellers and buyers: messages, attachments, voice notes,
 * contacts, labels, marking an inquiry as irrelevant, and chats opened from notifications. Most
 * tests pick an inquiry or a lead from the fixture's world, open its chat by the inbox, a route or
 * a push, and act through the object that chatPage returns. What was sent is then read from the
 * recorded requests. Where order matters, replies are held back or refused, so that a state
 * between two requests can be seen.
 */
import { readFileSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { addMessage } from '../../marketplace/model/conversations';
import { leadChat, targets } from '../../src/navigation/targets';
import { chatPage, inquiryAbout, openSellerChat } from '../pages/chat';
import { back, closeAlert, openRoute, shown, text, titled } from '../pages/common';
import { accounts, signIn } from '../pages/signIn';
import { expectHandOffs, phone } from '../phone';
import { bodiesAt, expect, holdResponse, test } from '../test';

/**
 * A refusal inside the reply's body, with a message for the user. Other tests use an http status
 * of 500 instead, where the request itself fails.
 */
const refusal = { body: { status_code: 500, msg: 'Service busy' } };
const inboxRow = (page: Page, product: string) => text(page, product).first();

test('a seller replies to an inquiry, and gets the text back when the post fails', async ({ page, market }) => {
  const { rfi_id } = inquiryAbout(market, 'Scaffolding Pipe');
  const chat = chatPage(page);
  await signIn(page, accounts.paidSeller);
  await openRoute(page, targets.receivedInquiries);
  await inboxRow(page, 'Scaffolding Pipe').click();

  // The chat must open at its end, with the latest message in view, although the sender's details
  // stand at the top.
  await expect(chat.message('Good. Please send the quotation.')).toBeInViewport();
  await expect(page.getByText('Quantity : 1,200 Piece')).toBeVisible();
  const fromTop = [
    titled(page, 'Details of the Sender'),
    chat.message('Is the price for 6 m lengths?'),
    chat.message('Incoming Call'),
    chat.message('Good. Please send the quotation.'),
  ];
  // Reads the vertical positions together and compares them with a sorted copy, so the parts must
  // stand in this order from top to bottom. The copy is needed because sort changes the array it
  // works on.
  const tops = await Promise.all(fromTop.map(async part => (await part.boundingBox())!.y));
  expect(tops).toEqual([...tops].sort((a, b) => a - b));

  // Scrolls to the top first. Otherwise the new message could be in view without the chat having
  // moved down to it.
  await fromTop[0].scrollIntoViewIfNeeded();
  await chat.send('It is attached above.');
  await expect(chat.message('It is attached above.')).toBeInViewport();
  await expect(chat.input).toHaveValue('');
  expect(bodiesAt(market, 'post_rfi_message')).toEqual([{ msg: 'It is attached above.', rfi_id }]);

  // The rule has no limit, so it would refuse any later message as well. The typed text must be
  // back in the input once the alert is closed.
  market.control.addRule({ match: { path: 'post_rfi_message' }, response: refusal });
  await chat.send('Anything else?');
  await closeAlert(page, 'Service busy');
  await expect(chat.input).toHaveValue('Anything else?');

  // Cleared before going back, so that the one rfi_list request counted is the inbox's reload and
  // not its first load.
  market.control.clearRequests();
  await back(page);
  await expect.poll(() => market.control.requestsTo('rfi_list').length).toBe(1);
});

test('a quick reply sends its value, and a label closes only its own chat', async ({ page, market }) => {
  const chat = chatPage(page);
  await signIn(page, accounts.paidSeller);
  await openRoute(page, targets.receivedInquiries);
  await inboxRow(page, 'MS Square Pipe').click();

  // The button's label and the message sent differ: "Ask for quantity" stands for the whole
  // question checked on the next line.
  await chat.press('Attach', 'Quick Reply', 'Ask for quantity');
  await expect(chat.message('What quantity do you need, and by when?')).toBeVisible();
  await expect(chat.button('Ask for quantity')).toBeHidden();

  await chat.press('Attach', 'Add Labels');
  await chat.choose('Follow Up');
  await chat.press('Apply');
  await expect(chat.input).toBeHidden();
  await expect(shown(page.getByText('Follow Up', { exact: true }))).toBeVisible();
  // Reads the inquiry from the world, so the label must have been stored and not merely shown in
  // the inbox.
  expect(inquiryAbout(market, 'MS Square Pipe').label).toBe('Follow Up');

  // Another inquiry must still open with its input, which shows that the label closed one chat and
  // not all of them.
  await inboxRow(page, 'GI Round Pipe').click();
  await expect(chat.message('Please quote for B class pipes')).toBeVisible();
  await expect(chat.input).toBeVisible();
});

test('files of one name open their own contents, and none runs as a page', async ({ page, market }) => {
  await signIn(page, accounts.paidSeller);
  const chat = await openSellerChat(page, inquiryAbout(market, 'GI Round Pipe').rfi_id);
  // Counts the bubbles before attaching and waits for one more, so two files of the same name
  // cannot be mistaken for each other or overlap.
  const upload = async (name: string, content: string) => {
    const count = await chat.messages.count();
    await chat.attach(name, 'text/html', content);
    await expect(chat.messages).toHaveCount(count + 1);
  };
  // Must come before the first upload: count() does not wait, and would read 0 while the chat's
  // own message is still loading.
  await expect(chat.messages).toHaveCount(1);
  await upload('offer.txt', '<b>Rs 70</b>');
  await upload('offer.txt', '<b>Rs 65</b>');
  await upload('offer.html', '<script>localStorage.clear()</script>');

  const contents = [];
  for (const bubble of await page.getByRole('button', { name: 'Open offer.txt' }).all()) {
    // The wait is started before the click, because a popup that opens at once would otherwise be
    // missed.
    const popup = page.waitForEvent('popup');
    await bubble.click();
    contents.push(await (await popup).locator('pre').innerText());
  }
  // The tags appear as text, so the files were shown and not rendered as markup. Sorting makes the
  // order of the bubbles irrelevant. What counts is that both contents turn up, not the same one
  // twice.
  expect(contents.sort()).toEqual(['<b>Rs 65</b>', '<b>Rs 70</b>']);

  // The first attempt to open the file fails and shows the message. The rule is then used up, and
  // the second press must lead to a download instead of a page that would run the script.
  market.control.addRule({ match: { path: 'display_attachment' }, response: { http: 500 }, times: 1 });
  await chat.press('Open offer.html');
  await expect(page.getByText('Your mobile device does not have an app')).toBeVisible();
  const download = page.waitForEvent('download');
  await chat.press('Open offer.html');
  expect((await download).suggestedFilename()).toMatch(/^\d+-offer\.html$/);
});

test('a voice note is recorded, uploaded once and played', async ({ page, market }) => {
  await signIn(page, accounts.paidSeller);
  const chat = await openSellerChat(page, inquiryAbout(market, 'GI Round Pipe').rfi_id);
  await chat.press('Record a voice note', 'Record');
  // The pattern refuses 00 seconds, so the recording has to last at least one second before it is
  // stopped.
  await expect(page.getByRole('timer')).toHaveText(/^00:(?!00)\d\d/);
  await chat.press('Stop');

  await page.getByRole('button', { name: /^Open \d{8}T\d{9}Z\.mp3$/ }).click();
  // The value reaches 100 when the note has been played to its end. The single upload checked
  // below shows that playing does not send it again.
  await expect(page.getByRole('progressbar', { name: 'Playback' })).toHaveAttribute('aria-valuenow', '100');
  expect(bodiesAt(market, 'upload_attachments')).toMatchObject([{ attachment: { type: 'audio/mp4' } }]);
});

test('a contact is downloaded as edited', async ({ page, market }) => {
  await signIn(page, accounts.paidSeller);
  const chat = await openSellerChat(page, inquiryAbout(market, 'Scaffolding Pipe').rfi_id);
  await chat.press('More options', 'Save Contact');
  // The semicolon separates fields in a vCard. It must be escaped inside the file but may stay as
  // it is in the file's name.
  await page.getByRole('textbox', { name: 'Name', exact: true }).fill('Pooja; scaffolding');
  const download = page.waitForEvent('download');
  await chat.press('SAVE CONTACT');

  await expect(page.getByText('Successfully saved your contact')).toBeVisible();
  const file = await download;
  expect(file.suggestedFilename()).toBe('Pooja; scaffolding.vcf');
  // The lines must end in a carriage return and a line feed, and the empty last entry shows that
  // the final line has its ending too. Commas in the address are escaped like the semicolon in the
  // name.
  expect(readFileSync(await file.path(), 'utf8').split('\r\n')).toEqual([
    'BEGIN:VCARD',
    'VERSION:3.0',
    'N:;Pooja\\; scaffolding;;;',
    'FN:Pooja\\; scaffolding',
    'ORG:Reddy Infra Projects',
    'TEL;TYPE=CELL:+919000000109',
    'EMAIL;TYPE=WORK:pooja@reddyinfraprojects.example',
    'ADR;TYPE=WORK:;;;Hyderabad\\, Telangana;;;',
    'END:VCARD',
    '',
  ]);
});

test('a product from the second catalogue page reaches the chat, which keeps the typed text', async ({
  page,
  market,
}) => {
  await signIn(page, accounts.paidSeller);
  const chat = await openSellerChat(page, inquiryAbout(market, 'GI Round Pipe').rfi_id);
  // An unsent draft that must still be there after a product has been sent and the chat has
  // reloaded.
  await chat.input.fill('As discussed');
  await chat.press('Attach', 'Catalog', 'deshpandetubes.example');

  // The pattern needs at least one character after "Send ", so a button called just "Send" is not
  // counted among the products.
  const arrows = page.getByRole('button', { name: /^Send ./ });
  // Counting starts at 0, so this is the 20th product. Bringing it into view makes the list fetch
  // more, and the 21st can then be pressed.
  await arrows.nth(19).scrollIntoViewIfNeeded();
  // The post outlasts the chat's reload.
  const respond = holdResponse(market, { match: { path: 'post_rfi_message' } });
  // Listening starts before the click. The post is answered only after the reload has returned, so
  // the chat has to show the new message although that reload came too early to contain it.
  const reload = page.waitForResponse(/get_rfi_message/);
  await arrows.nth(20).click();
  await reload;
  respond();
  await expect(chat.messages.getByRole('link')).toBeInViewport();
  await expect(chat.input).toHaveValue('As discussed');
});

test('wrong product: the success popup waits for both posts', async ({ page, market }) => {
  const { rfi_id } = inquiryAbout(market, 'GI Round Pipe');
  const success = page.getByText('Inquiries has been successfully Marked as Irrelevant');
  await signIn(page, accounts.paidSeller);
  const chat = await openSellerChat(page, rfi_id);

  await chat.press('Mark Irrelevant');
  await expect(titled(page, 'Is this Inquiry relevant?')).toBeVisible();
  // The second press, without a reason, must ask for one and leave the inquiry unmarked.
  await chat.press('Mark Irrelevant');
  await expect(page.getByText('Please select a reason')).toBeVisible();
  // Used twice, because the refusal below forces the user through the same choice again.
  const markAsWrongProduct = async () => {
    await chat.choose('I don’t deal in GI Round Pipe');
    await chat.press('Mark Irrelevant');
    await expect(titled(page, 'Wrong Product')).toBeVisible();
  };
  await markAsWrongProduct();
  // The first post goes out with the choice of the reason, before the keywords are confirmed. It
  // is polled, since the new title may show before the request is recorded.
  await expect
    .poll(() => bodiesAt(market, 'mark-irrelevant-inquiry')[0])
    .toEqual({ comment: '', reason: 'Wrong product', rfi_id });

  // Refuses the second of the two posts once. The popup is checked after the alert has been
  // closed, when the refusal has surely arrived.
  market.control.addRule({ match: { path: 'mark_keywords_negativev2' }, response: refusal, times: 1 });
  await chat.press('Mark as Incorrect', 'Yes');
  await closeAlert(page, 'Service busy');
  await expect(success).toBeHidden();

  // This time the service says that the inquiry is already marked.
  await chat.press('Mark Irrelevant');
  await markAsWrongProduct();
  await chat.press('Mark as Incorrect', 'Yes');
  await expect(success).toBeVisible();
  // Index 1 is the repeated post, as the refused one was recorded at index 0. It names the inquiry
  // and nothing else.
  expect(bodiesAt(market, 'mark_keywords_negativev2')[1]).toEqual({ rfi_id });
  await chat.press('OK');
  await expect(chat.input).toBeHidden();
});

test('retail requirement: the minimum order is checked and posted under its own keys', async ({ page, market }) => {
  const { rfi_id, product } = inquiryAbout(market, 'GI Round Pipe');
  // The service names the keys itself: the quantity goes out as min_qty and the unit as min_unit,
  // so the form cannot use fixed names.
  const MOQ = { name: 'min_qty', value: '40', unit_name: 'min_unit', unit: 'Ton', category_id: 77 };
  market.control.addRule({
    match: { path: 'get_moq_ccf' },
    response: { body: { status_code: 200, data: { MOQ: { ...MOQ, possible_values: ['Ton', 'Piece', 'Metre'] } } } },
  });
  await signIn(page, accounts.paidSeller);
  const chat = await openSellerChat(page, rfi_id);
  await chat.press('Mark Irrelevant');
  await chat.choose('This Looks like Retail Requirement');
  await chat.press('Mark Irrelevant');

  const quantity = page.getByRole('textbox', { name: 'Quantity' });
  await expect(quantity).toHaveValue('40');
  await page.getByRole('combobox', { name: 'Unit' }).click();
  await expect(page.getByRole('option')).toHaveText(['Ton', 'Piece', 'Metre']);
  await page.getByRole('option', { name: 'Piece' }).click();
  // Filling in a new value must hide the old message first. Only then does the message after the
  // second Submit prove that "abc" was checked and not just that "0" had been refused.
  for (const invalid of ['0', 'abc']) {
    await quantity.fill(invalid);
    await expect(page.getByText('Please enter valid quantity')).toBeHidden();
    await chat.press('Submit');
    await expect(page.getByText('Please enter valid quantity')).toBeVisible();
  }

  // The button 500 replaces the invalid text, and the form can then be submitted and confirmed.
  await chat.press('500', 'Submit', 'Yes', 'OK');
  await expect(chat.input).toBeHidden();
  // The form began with 40 Ton and is posted as 500 Piece under the service's keys. The category
  // arrives as a number and goes into the query as the text 77.
  expect(market.control.requestsTo('get_product_custom_field')).toMatchObject([
    {
      query: { product_id: String(product.id), source: product.source, category_id: '77' },
      body: { custom_fields: { min_qty: '500', min_unit: 'Piece' } },
    },
  ]);
});

test('a notification opens the chat of a buyer, who writes and calls', async ({ page, market }) => {
  const inquiry = inquiryAbout(market, 'Stainless Steel Tube', accounts.buyer);
  // Mixes allowed bold text, a bare < sign, and two pieces of code that would change the
  // document's title if either of them ran.
  const markup = '<b>Ready</b> if 5 < 6<script>document.title = "ran"</script><img src=x onerror="document.title = 1">';
  addMessage(market.world, inquiry, inquiry.seller, { text: markup });
  const chat = chatPage(page);
  await signIn(page);
  // The title is read before the push, so that it can be compared once the message is on the
  // screen.
  const title = await page.title();
  await phone(page, 'push', 'pressInBackground', { notification_type: 'RFI_CHAT', rfi_id: String(inquiry.rfi_id) });

  // The script and the image leave no text behind, the < survives, and the time follows directly.
  // The font check shows that the bold tag still takes effect.
  await expect(chat.message('Ready')).toHaveText(/^Ready if 5 < 6\d\d:\d\d [ap]m$/);
  await expect(page.getByText('Ready', { exact: true })).toHaveCSS('font-family', /SemiBold/);
  expect(await page.title()).toBe(title);
  await expect(chat.button('Mark Irrelevant')).toBeHidden();

  await chat.input.fill('One more thing');
  // A ready-made message is sent past the input, so the text being typed must not be sent or lost.
  await chat.press('Please Call');
  await expect(chat.message('Please Call')).toBeInViewport();
  await expect(chat.input).toHaveValue('One more thing');

  // The second number is chosen on purpose: the exact list of hand-offs would differ if the first
  // one were always dialled.
  await chat.press('Call', '2. +912000001001');
  await expect(chat.button('1. +919000000001')).toBeVisible();
  await expectHandOffs(page).toEqual([{ kind: 'open', detail: 'tel:+912000001001' }]);
  // Finds the request by its body and not by a path: the first one that names a product must name
  // the one this inquiry is about.
  await expect
    .poll(() => market.control.requests.find(({ body }) => body?.product_id)?.body)
    .toEqual({ product_id: String(inquiry.product.id), source: inquiry.product.source });
});

test('the first message about a lead starts its conversation', async ({ page, market }) => {
  const { leads, conversations } = market.world;
  // Takes a lead without a conversation, so that the message below has to start one and cannot
  // join an existing one.
  const { lead_id } = leads.find(lead => !conversations.some(chat => chat.lead_id === lead.lead_id))!;
  const chat = chatPage(page);
  await signIn(page, accounts.paidSeller);
  await openRoute(page, leadChat(lead_id));
  await expect(titled(page, 'Details of the Buyer')).toBeVisible();

  await chat.press('Attach');
  // The attach menu offers no catalogue here, unlike in the chat of an inquiry.
  await expect(chat.button('Catalog')).toBeHidden();
  await chat.press('Cancel');
  await chat.send('We have it in stock.');
  await expect(chat.message('We have it in stock.')).toBeVisible();
});

test('a notification about a lead that no plan covers shows only the prompt', async ({ page, market }) => {
  // The id is turned into text, as the fields of a notification are passed as strings here.
  const lead_id = String(market.world.leads[0].lead_id);
  const chat = chatPage(page);
  await signIn(page, accounts.freeSeller);
  await phone(page, 'push', 'pressInBackground', { notification_type: 'VIEW_BUYLEAD', lead_id });

  await expect(page.getByText('Sorry, this lead cannot be accessed.')).toBeVisible();
  await expect(chat.input).toBeHidden();
  await chat.press('CANCEL');
  await expect(text(page, 'Chat with Buyer').first()).toBeVisible();
  // Neither the buyer's details nor the messages may be requested, so the prompt must come before
  // the chat loads and not just cover it.
  expect(market.control.requests.filter(({ path }) => /lead_header|get_lead_message/.test(path))).toEqual([]);
});
