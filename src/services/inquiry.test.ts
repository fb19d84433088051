import { beforeEach, expect, test } from '@jest/globals';

import { settings } from '@/constants/settings';
import { storeData } from '@/utils/storage';
import { received } from '../../test/server';
import { otherServices } from './appointment';
import { inquiryServices } from './inquiry';
import { orderHistoryService } from './orderHistory';
import { postByreqService } from './requirement';

beforeEach(() => storeData('@access_token', 'A1'));

const page = { page_no: 1, limit: 10 };
const sentPage = { page_no: '1', limit: '10' };
const filters = { ...page, date_from: '2026-01-01', location: 'MY city', label: 'Hot', selectedTab: 'Unread' };
const search = { keyword: 'pipe', limit: 10 };

test.each<[string, () => Promise<unknown>, string, Record<string, string>]>([
  [
    'received inquiries',
    () => inquiryServices.getMessage({ ...filters, type: 'Received Inquiries', date_to: '2026-02-01' }),
    'rfi_list',
    {
      ...sentPage,
      start_date: '2026-01-01',
      end_date: '2026-02-01',
      location: 'local',
      label: 'hot',
      read_unread: 'UNREAD',
    },
  ],
  [
    'requirements, which have no filters',
    () => inquiryServices.getMessage({ ...filters, type: 'My Requirements' }),
    'restapi/message_listiing_api_new',
    { ...sentPage, message_type: 'pbr' },
  ],
  [
    'leads since a day, without an end',
    () => inquiryServices.getNewBuyLeadList({ ...filters, type: 'Buy Leads' }),
    'lead_list',
    {
      ...sentPage,
      message_type: 'lead',
      date_from: '2026-01-01',
      location: 'local',
      label: 'hot',
      view_status: 'UNREAD',
    },
  ],
  [
    'leads of a city that the seller has replied to',
    () => inquiryServices.getNewBuyLeadList({ ...page, type: 'Buy Leads', location: 'Pune', selectedTab: 'Responded' }),
    'lead_list',
    { ...sentPage, message_type: 'lead', location: 'pune', responded_filter: 'true' },
  ],
  ['leads without a type', () => inquiryServices.getNewBuyLeadList(filters), 'lead_list', sentPage],
  [
    'leads of some days',
    () => inquiryServices.buyLeadSearch({ ...search, duration: '15 Days' }),
    'restapi/buylead_search',
    { keyword: 'pipe', duration: '15' },
  ],
  [
    'leads of some months',
    () => inquiryServices.buyLeadSearch({ ...search, duration: '12 month', page: 2 }),
    'restapi/buylead_search',
    { keyword: 'pipe', duration: '360', page: '2' },
  ],
  [
    'older leads',
    () => inquiryServices.getBuylead({ offset: 10, limit: 10, from_date: '0', to_date: '2026' }),
    'restapi/buylead_offer',
    { type: 'Buy', offset: '10', limit: '10', to_date: '2026' },
  ],
  [
    'messages about a lead that is new to the seller',
    () => inquiryServices.getLeadChats({ lead_id: 7, connected_seller_id: 0 }),
    'get_lead_message/',
    { lead_id: '7' },
  ],
  ['all states', () => inquiryServices.getStateList(''), 'restapi/state_list', {}],
])('requests %s', async (_, call, path, query) => {
  await call();
  expect(received).toMatchObject([{ path }]);
  expect(received[0].query).toEqual(query);
});

test.each([
  ['a new conversation', '' as const, { lead_id: 7, msg: 'hi' }],
  ['a conversation', 5, { connected_seller_id: 5, lead_id: 7, msg: 'hi' }],
])('a message to a lead in %s', async (_, connected_seller_id, body) => {
  await inquiryServices.sendLeadChats({ connected_seller_id, lead_id: 7, msg: 'hi' });
  expect(received).toMatchObject([{ path: 'post_lead_message/' }]);
  expect(received[0].body).toEqual(body);
});

test('the field-sales service gets no token', async () => {
  await postByreqService.getCat({ product_name: 'pipe' });
  expect(received[0].headers).toMatchObject({ 'x-ov-app': '1', 'x-sfa-app': '1' });
  expect(received[0].headers).not.toHaveProperty('x-authorization');
});

test('appointments are requested without a query', async () => {
  await otherServices.getAppointmentListing();
  expect(received).toMatchObject([{ path: 'mov/slot-booking-details', query: {} }]);
});

test('orders and invoices use their own auth headers', async () => {
  Object.assign(settings, { invoiceKey: 'K&1', orderHistoryKey: 'K2' });
  await orderHistoryService.getOrderHistory({ profileID: 1, userID: 2 }, 'digest');
  await orderHistoryService.createInvoice('O1', 'P1', 2);
  expect(received).toMatchObject([
    { path: 'ov-payments/fetch-all-payment-orders/', headers: { authorization: 'digest' } },
    {
      path: 'messenger/v_117/deliver_order.html',
      query: { key: 'K&1', order_id: 'O1', product_id: 'P1' },
      headers: { auth_id: '2', auth_token: 'A1' },
    },
  ]);
  for (const { headers } of received) expect(headers).not.toHaveProperty('x-authorization');
});

test('a build without the keys requests neither orders nor invoices', async () => {
  Object.assign(settings, { invoiceKey: undefined, orderHistoryKey: undefined });
  expect(await orderHistoryService.getOrderHistory({ profileID: 1, userID: 2 }, 'digest')).toMatchObject({
    message: expect.any(String),
  });
  expect(await orderHistoryService.createInvoice('O1', 'P1', 2)).toMatchObject({ ERROR: expect.any(String) });
  expect(received).toEqual([]);
});
