import { beforeEach, expect, test } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';
import type { Action } from 'redux';

import type { BulkProductForm } from '@/services/product';
import { ok, received, receivedAt, replies } from '../../test/server';
import { resetStore, runRequest, shownError } from '../../test/store';
import * as account from './account/slice';
import { requestPostBookAppointment } from './appointment/slice';
import { requestSendOtp } from './auth/slice';
import { getTestimonialLoadMore } from './home/slice';
import * as inquiry from './inquiry/slice';
import * as product from './product/slice';
import { requestPostByReqSingle } from './requirement/slice';

const locations = { profile_id: 1, business_states: [1], include_cities: [], exclude_cities: [] };
const requirement = requestPostByReqSingle({ product_name: 'pipe', quantity: '5', unit: 'Ton' });
const markIrrelevant = product.requestMarkIrrelevant({ rfi_id: 7, reason: 'Other', comment: '' });
const irrelevantPath = 'restapi/mark-irrelevant-inquiry';

beforeEach(resetStore);

test.each<[string, Action, string]>([
  ['a message', inquiry.requestSendInquiryChat({ rfi_id: 7, msg: 'hi' }), 'post_rfi_message/'],
  ['a label', inquiry.requestPostAddLabelInquiry({ rfi_id: 7, add_label: 'New' }), 'inquiries/add-label-inquiry'],
  ['an offer', inquiry.requestBuyLeadPopup({ lead_id: 7, message: 'We deliver' }), 'restapi/buylead_popup/'],
  ['an inquiry', product.sendInquiryRequest({ product_id: '7' } as never), 'restapi/send_inquiry'],
  ['a booking', requestPostBookAppointment({ profile_id: 1 } as never), 'mov/create_slot_bookings'],
  ['a requirement', requirement, 'restapi/post_requirement'],
  ['a support request', account.requestNewOvAssistance({} as never), 'restapi/ov_assistance_new/'],
  ['quantities', account.requestPostManageMoq({} as never), 'restapi/post_list_moq_ccf'],
  [
    'locations',
    account.requestUpdateBusinessLocation(locations),
    'restapi/mobile_app/business-location-details-and-update',
  ],
  ['products', product.addBulkProductDetailsRequest([{} as BulkProductForm]), 'restapi/sell_on_ov'],
  ['an irrelevance mark', markIrrelevant, irrelevantPath],
])('%s with a success code but `success: false` is refused, with its message', async (_, request, path) => {
  replies[path] = ok([], { success: false, msg: 'Not allowed' });
  expect(await runRequest(request)).toMatchObject({ status: 'failure' });
  expect(shownError()).toBe('Not allowed');
});

test.each<[string, Action, string, object]>([
  ['no `success`', requirement, 'restapi/post_requirement', { status_code: 200, msg: 'Done', data: 1 }],
  ['an earlier mark', markIrrelevant, irrelevantPath, ok([], { success: false, msg: 'Already marked irrelevant' })],
  ['a sign-in code', requestSendOtp({} as never), 'app_login_api/login_app', ok([], { success: false })],
])('%s is no refusal', async (_, request, path, reply) => {
  replies[path] = reply;
  expect(await runRequest(request)).toMatchObject({ status: 'success' });
});

test.each<[string, Action]>([
  ['the inbox', inquiry.requestMessageMore({} as never)],
  ['the lead inbox', inquiry.requestNewBuyLeadListMore({} as never)],
  ['the notification centre', product.moreNotificationRequest({} as never)],
  ['a search', product.requestLoadMoreNewSearch({ page: 2, per_page: 10, term: 'pipe' } as never)],
  ['a category', product.loadMore({} as never)],
  ['own products', product.getMoreAppProductRequest({} as never)],
  ['the success stories', getTestimonialLoadMore(2)],
])('the next page of %s renews an expired token', async (_, request) => {
  await runRequest({ ...request });
  replies[received[0].path] = { status_code: 401 };
  expect(await runRequest(request)).toMatchObject({ status: 'unauthorized' });
  await waitFor(() => expect(receivedAt('app_login_api/refresh_token')).toHaveLength(1));
});
