/*
 * Exercises a running marketplace over HTTP, mostly as signed-in buyers and sellers whose actions
 * must show up on the other side. The tests share one `market`, which is reset before each of
 * them, and some read `market.world` directly to find seeded ids or to check that nothing changed.
 * Plain `fetch` is used where the HTTP status, the headers or the raw text matter. Within a test
 * the order of calls often counts, because reading a chat changes its unread state.
 */
import { beforeEach, expect, test } from '@jest/globals';

import { as, buyer, callApi, freeSeller, market, seller, signIn } from '../test/market';
import { mayControl } from './control';

// Rules without `times`, such as the `drop` rule below, would otherwise still apply in the next
// test.
beforeEach(() => market.control.reset());

test('a wrong code is rejected, and a new number creates an account that keeps its changes', async () => {
  const mobile = '+918888888888';
  expect(await callApi('app_login_api/verify_otp', { mobile, otp: '4321' })).toMatchObject({ status_code: 400 });
  expect(await signIn(mobile)).toMatchObject({ is_new_regis: true });

  const user = await as(mobile);
  // `ifpaid` is sent as true but must still be false afterwards: a profile update can't make an
  // account paid.
  await user('profile/update_profile', { is_seller: true, co_name: 'Kumar & Sons', ifpaid: true, userid: 1 });
  // Signing in again with the same number must find the account that the first sign-in created,
  // not make another.
  const again = await as(mobile);
  expect((await again('app_login_api/get_profile')).data).toMatchObject({
    is_seller: true,
    co_name: 'Kumar & Sons',
    ifpaid: false,
    default_mobile: mobile,
  });
});

test('a refresh replaces both tokens and invalidates the old ones', async () => {
  const old = await signIn(seller);
  // Sends the old pair of tokens each time, so the second call repeats a refresh token that has
  // already been used and must get 401.
  const refresh = () => callApi('app_login_api/refresh_token', { refresh_token: old.refresh_token }, old.access_token);
  market.control.expireTokens();
  expect(await callApi('rfi_list', undefined, old.access_token)).toMatchObject({ status_code: 401 });

  const { data } = await refresh();
  expect(await callApi('rfi_list', undefined, data.access_token)).toMatchObject({ status_code: 200 });
  expect(await callApi('rfi_list', undefined, old.access_token)).toMatchObject({ status_code: 401 });
  expect(await refresh()).toMatchObject({ status_code: 401 });
});

test("a requirement becomes a seller's lead, and the two can write to each other", async () => {
  const [from, to] = [await as(buyer), await as(seller)];
  await from('restapi/post_requirement', { product_name: 'Copper pipe', quantity: '40', unit: 'Meter' });
  const [lead] = (await to('lead_list?page_no=1&limit=10')).data;
  expect(lead).toMatchObject({ product_name: 'Copper pipe', quantity: '40 Meter', view_status: 'UNREAD' });

  // The seller's first reply opens a chat of its own on the lead. The buyer needs the returned id
  // to name that chat, while the seller reads it by the lead id alone.
  const { connected_seller_id } = await to('post_lead_message/', { lead_id: lead.lead_id, msg: 'In stock' });
  const inbox = await from('restapi/message_listiing_api_new?message_type=pbr');
  expect(inbox.data[0]).toMatchObject({ type: 'LEAD', message: 'In stock', message_count: 1 });

  const chat = `get_lead_message/?lead_id=${lead.lead_id}`;
  expect((await from(`${chat}&connected_seller_id=${connected_seller_id}`)).data).toHaveLength(1);
  await from('post_lead_message/', { lead_id: lead.lead_id, connected_seller_id, msg: 'How much?' });
  // Reading the lead list must leave the status alone. Only opening the chat, a few lines below,
  // turns it to READ, so the two checks can't be swapped.
  const status = async () => (await to('lead_list?limit=1')).data[0].view_status;
  expect(await status()).toBe('UNREAD');
  expect((await to('mov/app_notification_record_list_v2?per_page=1')).data).toMatchObject([
    { msg_data: 'Kavita Rao has replied about Copper pipe', rfi_id: connected_seller_id },
  ]);
  // Messages come newest first: the buyer's question precedes the seller's earlier reply.
  expect((await to(chat)).data.map(({ message }: { message: string }) => message)).toEqual(['How much?', 'In stock']);
  expect(await status()).toBe('READ');
  expect((await from('restapi/message_listiing_api_new')).data[0]).toMatchObject({ message_count: 0 });
});

test('a file about a requirement reaches the seller whose chat it names, and is refused without one', async () => {
  const [from, ...sellers] = await Promise.all([buyer, seller, freeSeller].map(as));
  await from('restapi/post_requirement', { product_name: 'Copper pipe', quantity: '40', unit: 'Meter' });
  const [{ lead_id }] = (await sellers[0]('lead_list?page_no=1&limit=1')).data;
  const replies = await Promise.all(sellers.map(to => to('post_lead_message/', { lead_id, msg: 'In stock' })));
  // The empty object adds a third round without a chat id, which must be refused with 400.
  for (const { connected_seller_id } of [...replies, {}]) {
    const form = new FormData();
    form.append('leadId', String(lead_id));
    if (connected_seller_id) form.append('connected_seller_id', String(connected_seller_id));
    // The file is named after its chat, so the check below can tell whether each seller received
    // the right one.
    form.append('attachment', new File(['site'], `${connected_seller_id}.txt`));
    const { status_code } = await from('attachment', form);
    expect(status_code).toBe(connected_seller_id ? 200 : 400);
  }
  for (const [index, to] of sellers.entries()) {
    const [newest] = (await to(`get_lead_message/?lead_id=${lead_id}`)).data;
    expect(newest.attachment_file).toBe(`${replies[index].connected_seller_id}.txt`);
  }
});

test("an inquiry from a product page reaches the seller's inbox and notifications", async () => {
  const [from, to] = [await as(buyer), await as(seller)];
  const { id, source } = market.world.products.find(({ name }) => name === 'GI Round Pipe')!;
  // The unit has a leading space, yet the seller must see "100 Piece" with a single space.
  const sent = await from('restapi/send_inquiry', { product_id: String(id), source, quantity: '100', unit: ' Piece' });
  expect(sent).toMatchObject({ status_code: 200, data: { seller_profile_id: 5001 } });
  expect((await to('rfi_list?read_unread=UNREAD&limit=1')).data).toMatchObject([
    { product_name: 'GI Round Pipe', name: 'Kavita Rao', quantity: '100 Piece', message_count: 1 },
  ]);
  // The same `rfi_id` must appear in the notification, the suggested action and the buyer's inbox.
  // The message counts as unread for the seller (1) but not for the buyer who sent it (0).
  const bell = await to('mov/app_notification_record_list_v2?per_page=1&page_no=1');
  expect(bell.data).toMatchObject([{ notification_type: 'new_inquiry' }]);
  expect((await to('profile/suggested_action?is_paid=true')).data[0]).toMatchObject({
    type: 'new_inquiry',
    rfi_id: bell.data[0].rfi_id,
  });
  expect((await from('restapi/message_listiing_api_new')).data[0]).toMatchObject({
    rfi_id: bell.data[0].rfi_id,
    message_count: 0,
  });
});

test('the WhatsApp text of a chat greets the other party', async () => {
  // One chat is read from both sides, and each text must greet the other person.
  const { rfi_id } = market.world.conversations.find(chat => chat.buyer === 1003 && chat.seller === 1001)!;
  const textFor = async (user: string) =>
    (await (await as(user))(`restapi/rfi_details_messagev3/?rfi_id=${rfi_id}`)).data.product_data.whatsapp_message;
  expect([await textFor(buyer), await textFor(seller)]).toEqual([
    expect.stringContaining('Hello Rohan'),
    expect.stringContaining('Hello Kavita'),
  ]);
});

test("users cannot read other people's conversations", async () => {
  // The id comes from the seller's own list, so the chat exists and the refusal is due to who is
  // asking.
  const [{ rfi_id }] = (await (await as(seller))('rfi_list')).data;
  const stranger = await as('+918888888888');
  for (const path of ['get_rfi_message/', 'restapi/rfi_details_messagev3/']) {
    expect(await stranger(`${path}?rfi_id=${rfi_id}`)).toMatchObject({ status_code: 400, data: {} });
  }
});

test('a file sent in a chat can be fetched again', async () => {
  const user = await as(seller);
  const [{ rfi_id }] = (await user('rfi_list')).data;
  const form = new FormData();
  form.append('rfi_id', String(rfi_id));
  // The name is sent percent-encoded and must come back decoded, as "Our prices.csv".
  form.append('attachment', new File(['price, 100'], 'Our%20prices.csv', { type: 'text/csv' }));
  await user('restapi/upload_attachments/', form);

  const [{ attachment_file, attachment_id }] = (await user(`get_rfi_message/?rfi_id=${rfi_id}`)).data;
  const page = `component/utils/display_attachment.html?attachment_id=${attachment_id}`;
  const file = await fetch(`http://127.0.0.1:${market.port}/${page}`);
  expect([attachment_file, file.headers.get('content-type'), await file.text()]).toEqual([
    'Our prices.csv',
    'text/csv',
    'price, 100',
  ]);
});

test('control lists the received requests and alters responses', async () => {
  const control = (path: string, body?: object, method?: string) => callApi(`_control/${path}`, body, '', method);
  const user = await as(seller);
  // Both rules match the same path and apply once each, in the order they were added. The first
  // profile request gets the merged field, the second gets the replaced body, and the third is
  // answered normally.
  await control('rules', { match: { path: 'get_profile' }, merge: { data: { ifpaid: false } }, times: 1 });
  await control('rules', { match: { path: 'get_profile' }, response: { body: { status_code: 500 } }, times: 1 });
  const profile = () => user('app_login_api/get_profile');
  expect(await profile()).toMatchObject({ status_code: 200, data: { ifpaid: false, name: 'Rohan Deshpande' } });
  expect(await profile()).toEqual({ status_code: 500 });
  expect((await profile()).data.ifpaid).toBe(true);

  await control('rules', { match: { path: 'post_requirement' }, drop: true });
  // The number of leads is noted first, to prove that a dropped request fails for the caller and
  // also stores nothing.
  const leads = market.world.leads.length;
  await expect(user('restapi/post_requirement', { product_name: 'Bricks' })).rejects.toThrow();
  expect(market.world.leads).toHaveLength(leads);

  // Empties the list so that it holds just the next request. The path and query are listed
  // decoded, and the control calls themselves don't appear.
  await control('requests', undefined, 'DELETE');
  await user('auto_suggest/nuts%20%26%20bolts?city=New%20Delhi');
  expect(await control('requests')).toMatchObject([
    { method: 'GET', path: 'auto_suggest/nuts & bolts', query: { city: 'New Delhi' } },
  ]);
});

test('control is closed to web pages', async () => {
  const url = `http://127.0.0.1:${market.port}/_control/requests`;
  expect((await fetch(url, { headers: { Origin: 'https://example.com' } })).status).toBe(403);
});

// Loopback is accepted as IPv4, IPv6 and IPv4 mapped into IPv6. The refused addresses merely
// contain 127 or begin with ::1. A `sec-fetch-site` of "none" means the user opened the address
// directly, while "same-origin" comes from a page. The last host only starts with "localhost".
test.each<[string | undefined, object, boolean]>([
  ['127.0.0.1', {}, true],
  ['::1', { host: '[::1]:4100' }, true],
  ['::ffff:127.0.0.1', {}, true],
  ['127.0.0.1', { 'sec-fetch-site': 'none' }, true],
  ['192.168.1.127', {}, false],
  ['::ffff:10.127.0.1', {}, false],
  ['::1:5', {}, false],
  [undefined, {}, false],
  ['127.0.0.1', { 'sec-fetch-site': 'same-origin' }, false],
  ['127.0.0.1', { host: 'localhost.example.com:4100' }, false],
])('control from %s with the headers %j is allowed: %s', (address, headers, isAllowed) => {
  // The row's headers are spread last, so a row with its own `host` replaces the default.
  expect(mayControl(address, { host: 'localhost:4100', ...headers })).toBe(isAllowed);
});

// `fetch` doesn't ask for text/html by default, so the unrouted path gets a 404 and not the
// placeholder page.
test.each<[string, number]>([
  ['restapi/get_wishlists', 404],
  ['auto_suggest/steel', 200],
  ['favicon.ico', 200],
])('a GET of %s responds with HTTP %i', async (path, status) => {
  expect((await fetch(`http://127.0.0.1:${market.port}/${path}`)).status).toBe(status);
});

// "constructor" is a property that plain objects inherit, so a careless lookup in a table of
// titles would find a function. "product/1" stands for an id without a product, which gets the
// general heading.
test.each([
  ['constructor', 'Constructor'],
  ['.html', 'Orvanta'],
  ['product/70002', 'GI Round Pipe'],
  ['product/1', 'Product'],
  ['catalogue/5001', 'Deshpande Steel Tubes'],
  ['my-orvanta/gmb/activate.html', 'Google Business Listing'],
])('the page /%s is headed "%s"', async (path, heading) => {
  const response = await fetch(`http://127.0.0.1:${market.port}/${path}`, { headers: { Accept: 'text/html' } });
  expect(await response.text()).toContain(`<h1>${heading}</h1>`);
});

// The inherited names are tried as folder and as file name; each must still give an SVG.
test.each(['constructor/x.png', 'x/constructor.png', 'flags/constructor.png', 'products/__proto__.png'])(
  'the image %s is served like any other',
  async path => {
    const response = await fetch(`http://127.0.0.1:${market.port}/resources/img/${path}`);
    expect(await response.text()).toMatch(/^<svg/);
  },
);
