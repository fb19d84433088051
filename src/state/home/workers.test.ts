import { afterEach, expect, test } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';
import type { Action } from 'redux';

import { ok, received, replies, type Reply } from '../../../test/server';
import { resetStore, runRequest } from '../../../test/store';
import { appStore } from '../store';
import * as home from './slice';

afterEach(resetStore);

const none = { status_code: 204, msg: 'No calls' };
const calls = { limit: 10, page_no: 1 };
const CALLS = 'profile/missed_call';
const MANAGER = 'contact-book/contact_account_manager';

test.each<[string, Action, Record<string, Reply>, object]>([
  [
    'missed calls',
    home.requestMisscall(calls),
    { [CALLS]: ok([{}], { count: 1 }) },
    { homeReducer: { misscall: [{}], misscallNoData: '', missCallCount: 1 } },
  ],
  [
    'no missed calls',
    home.requestMisscall(calls),
    { [CALLS]: none },
    { homeReducer: { misscallNoData: 'No calls' }, inquiryReducer: { maskingInquiriesNoData: 'No calls' } },
  ],
  [
    'an empty list of missed calls',
    home.requestMisscall(calls),
    { [CALLS]: ok([], { count: 0 }) },
    { homeReducer: { misscallNoData: 'No data found', missCallCount: 0 } },
  ],
  [
    'leads that never arrive',
    home.requestLatestBuylead({ page_no: 1, message_type: 'lead', limit: 10 }),
    { lead_list: () => undefined },
    { homeReducer: { noLeadListData: 'Something went wrong!' } },
  ],
  [
    'a banner that ends the session',
    home.requestSellerBanner(),
    { 'profile/homescreen_banner': ok({ price: '1' }) },
    { homeReducer: { sellerBannerData: { price: '1' }, forceLogout: undefined } },
  ],
  [
    'a banner that fails',
    home.requestSellerBanner(),
    { 'profile/homescreen_banner': 500 },
    { homeReducer: { sellerBannerData: undefined, forceLogout: true }, apiReducer: { error: null } },
  ],
  [
    'recommended products',
    home.requestRecommendedProductIdData({}),
    {
      'restapi/app_recommended_products/': ok([3]),
      'multi_product_detail/': ({ body }) => ok([{ product_data: { product_id: body.products[0] } }]),
    },
    { homeReducer: { multiProductDetailData: [{ product_data: { product_id: 3 } }] } },
  ],
  [
    'the first of several account managers',
    home.requestContactAccountManager(),
    { [MANAGER]: ok([{ am_name: 'Asha' }, { am_name: 'Ravi' }]) },
    { homeReducer: { contactAccountManager: { am_name: 'Asha' } } },
  ],
  [
    'no account manager',
    home.requestContactAccountManager(),
    { [MANAGER]: ok([]) },
    { homeReducer: { contactAccountManager: undefined }, apiReducer: { error: null } },
  ],
  [
    'a business summary that fails',
    home.requestAccountSummery(1),
    { 'mov/getProfilePdf': { status_code: 500, msg: 'Not ready' } },
    { homeReducer: { accountSummery: undefined }, apiReducer: { error: 'Not ready' } },
  ],
])('%s', async (_, request, responses, state) => {
  Object.assign(replies, responses);
  await runRequest(request);
  await waitFor(() => expect(received.length).toBe(Object.keys(responses).length));
  await waitFor(() => expect(appStore.getState()).toMatchObject({ apiReducer: { loading: false }, ...state }));
});
