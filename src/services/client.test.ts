import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';

import axios from 'axios';

import { storeData } from '@/utils/storage';
import { ok, received, replies, type Reply } from '../../test/server';
import { accountServices, type NameChange, type ProfileUpdateForm } from './account';
import { authServices } from './auth';
import type { LeadId } from './buyLead';
import { get, post } from './client';
import type { ApiEnvelope } from './envelope';
import type * as HeadersModule from './headers';
import { homeServices } from './home';
import { inquiryServices } from './inquiry';
import { productListServices } from './product';
import type { BulkProductForm, ProductBasicDetails } from './product/catalogue';
import { sellerDetailServices, type SellerRegistrationRequest } from './seller';

jest.mock('@/platform/filePart', () => jest.requireActual('@/platform/filePart.web'));

beforeEach(async () => {
  await storeData('@access_token', 'A1');
  await storeData('@deviceId', 'phone-1');
});
afterEach(() => void jest.restoreAllMocks());

test.each([
  [
    'optional keys only when set',
    () => homeServices.getHomeBanner({ banner_type: '', banner_position: 'top' }),
    { device_id: 'phone-1', banner_position: 'top' },
  ],
  [
    'other keys also when empty or 0',
    () => productListServices.getCustomField(0, 7, ''),
    { product_id: '7', source: '', category_id: '0' },
  ],
  [
    'a missing value as empty',
    () => inquiryServices.getMoqMismatch({ productId: '7' }),
    { product_id: '7', source: '' },
  ],
  [
    'a start date without an end date',
    () => inquiryServices.getNewBuyLeadList({ page_no: 1, limit: 10, type: 'Buy Leads', date_from: '2026-01-31' }),
    { page_no: '1', limit: '10', message_type: 'lead', date_from: '2026-01-31' },
  ],
  [
    'no other field of the request',
    () => inquiryServices.getCheckApp({ lead_id: 7, page: 1 } as LeadId),
    { lead_id: '7' },
  ],
  ['a boolean is sent as a string', () => homeServices.getSuggestedAction(true), { is_paid: 'true' }],
  [
    'special characters are encoded',
    () => get('QUICK_REPLY', { product_name: 'nuts & bolts #8/9?' }),
    { product_name: 'nuts & bolts #8/9?' },
  ],
  ['a path may hold a query', () => get('CALL_LOG', { page: 2 }), { flag: 'cl', page: '2' }],
  ['a post may have a query', () => homeServices.getRecentProduct({ limit: 9 }), { limit: '9' }],
  ['one of two keys', () => inquiryServices.getQuickReply({ rfi_id: 1, lead_id: 2 }), { rfi_id: '1' }],
])('query: %s', async (_, call, query) => {
  await call();
  expect(received[0].query).toEqual(query);
});

const json = 'application/json';

test.each([
  ['common', 'A1', homeServices.getSellerBanner, { 'x-authorization': 'A1', 'content-type': json }],
  ['common, signed out', null, homeServices.getSellerBanner, { 'x-authorization': undefined, 'content-type': json }],
  [
    'sign-in',
    'A1',
    () => authServices.sendOtp({ mobile: '+91' }),
    { 'x-authorization': undefined, 'content-type': json },
  ],
  [
    'version check',
    'A1',
    homeServices.getCurrentVersion,
    {
      'x-authorization': 'A1',
      'content-type': undefined,
      'x-ov-app-version-ios': undefined,
      'x-ov-app-version-android': '1',
    },
  ],
])('headers: %s', async (_, token, call, headers) => {
  await storeData('@access_token', token);
  await call();
  const sent = Object.keys(headers).map(name => [name, received[0].headers[name]]);
  expect(Object.fromEntries(sent)).toEqual(headers);
});

test.each([
  [
    { lead_id: 7, msg: 'hi', connected_seller_id: '' as const },
    { lead_id: 7, msg: 'hi' },
  ],
  [
    { lead_id: 7, msg: 'hi', connected_seller_id: 5 },
    { lead_id: 7, msg: 'hi', connected_seller_id: 5 },
  ],
])('a lead message includes the seller id once there is one', async (message, body) => {
  await inquiryServices.sendLeadChats(message);
  expect(received[0].body).toEqual(body);
});

test.each([
  ['a trailing space is trimmed', () => post('ADD_CALL_LOG', {}), 'restapi/save_call_log'],
  ['user input is encoded', () => get('SEARCH_KEYWORD', {}, { segment: 'a/b c' }), 'auto_suggest/a%2Fb%20c'],
  ['".." stays below the endpoint', () => get('SEARCH_KEYWORD', {}, { segment: '..' }), 'auto_suggest/'],
])('path: %s', async (_, call, path) => {
  await call();
  expect(received[0].path).toBe(path);
});

test('a lone surrogate, left by a length limit, does not throw', async () => {
  expect(await get('QUICK_REPLY', { product_name: '\ud83d' })).toBeUndefined();
});

const envelope = {
  status_code: 'ERR_BAD_RESPONSE',
  msg: 'Something went wrong!',
  title: '',
  success: false,
};

test.each<[string, Parameters<typeof get>[2], Reply, unknown]>([
  ['an envelope', {}, 500, envelope],
  ['an envelope with fields of its own', { failure: { msg: '', data: [] } }, 500, { ...envelope, msg: '', data: [] }],
  ['nothing, without a response', {}, () => undefined, undefined],
  ['nothing, after the time-out', { timeout: 20 }, () => new Promise(() => {}), undefined],
  ['the error itself', { failure: 'raw' }, 500, expect.objectContaining({ code: 'ERR_BAD_RESPONSE' })],
  ['the error itself, without a response', { failure: 'raw' }, () => undefined, expect.any(Error)],
  ['nothing, if silent', { failure: 'silent' }, 500, undefined],
])('a failed request gives %s', async (_, options, reply, result) => {
  replies['profile/suggested_action'] = reply;
  expect(await get('SUGGESTED_ACTION', {}, options)).toEqual(result);
});

test.each<[string, Reply, unknown]>([
  ['a success is fitted', ok({ name: 7, more: {} }), ok({ name: '7', more: {} })],
  ['a success without its record is no response', ok(null), undefined],
  ['any other code is left alone', { status_code: 204, data: [] }, { status_code: 204, data: [] }],
])('shape: %s', async (_, reply, result) => {
  replies['profile/suggested_action'] = reply;
  const response = await get<ApiEnvelope<{ name: string }>>('SUGGESTED_ACTION', {}, { shape: { name: 'string' } });
  expect(response).toEqual(result);
});

test('the server can read a file that a browser sends', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({ blob: async () => new Blob(['hello']) } as Response);
  const attachment = { uri: 'blob:a', type: 'application/pdf', name: 'a.pdf' };
  await inquiryServices.attachement({ rfi_id: 7, attachment });
  const { headers, body } = received[0];
  expect(headers).toMatchObject({
    'content-type': expect.stringMatching(/^multipart\/form-data; boundary=/),
    'x-authorization': 'A1',
  });
  expect(body).toMatch(
    /name="rfi_id"\s+7\s[^]*name="attachment"; filename="a.pdf"\s+Content-Type: application\/pdf\s+hello\s/,
  );
});

test.each<[string, () => Promise<unknown>, number]>([
  ['a file', () => productListServices.addBulkProductRequest({} as BulkProductForm), 120_000],
  ['a profile photo', () => accountServices.updateProfilePersonalName({} as NameChange), 120_000],
  ['a company logo', () => accountServices.updateProfileBusiness({}), 120_000],
  ['the older profile form', () => accountServices.updateProfile({} as ProfileUpdateForm), 120_000],
  ['the older business form', () => accountServices.sellerBusiness({} as ProfileUpdateForm), 120_000],
  ['a new seller', () => sellerDetailServices.sellerRegistration({} as SellerRegistrationRequest), 120_000],
  ['a product', () => productListServices.basicDetailsRequest({} as ProductBasicDetails), 120_000],
  ['other posts', () => accountServices.newUpdateProfile({}), 10_000],
])('the timeout leaves time to send %s', async (_, call, timeout) => {
  const request = jest.spyOn(axios, 'request').mockResolvedValue({});
  await call();
  expect(request.mock.calls[0][0].timeout).toBe(timeout);
});

test('the version header names iOS on iOS', async () => {
  let headers!: typeof HeadersModule;
  jest.isolateModules(() => {
    jest.doMock('@/platform/device', () => ({ osType: 'IOS' }));
    headers = jest.requireActual('./headers');
  });
  expect(await headers.getVersionHeader()).toEqual({ 'X-OV-APP-VERSION-IOS': '1' });
});
