import { beforeEach, expect, test } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';

import { authServices } from '@/services/auth';
import { homeServices } from '@/services/home';
import { signInWith } from '@/services/signIn';
import { buyer, freeSeller, market, seller } from '../../test/market';
import * as account from './account/slice';
import { clearError } from './api/slice';
import { setProfileData } from './auth/slice';
import * as inquiry from './inquiry/slice';
import * as product from './product/slice';
import * as requirement from './requirement/slice';
import { appStore } from './store';

// Integration tests: from the store to the local marketplace and back.

beforeEach(() => {
  market.control.reset();
  dispatch(clearError());
});

const { dispatch, getState } = appStore;

async function signIn(mobile: string) {
  const { profile } = await signInWith(authServices.verifyOtp({ mobile, email: '', otp: '1234' }));
  dispatch(setProfileData(profile!));
}
const texts = () => getState().inquiryReducer.chatInquiryData.map(({ message }) => message);

test('a seller replies to an inquiry; a dropped message shows an error', async () => {
  await signIn(seller);
  dispatch(inquiry.requestMessage({ page_no: 1, limit: 10, type: 'Received Inquiries' }));
  await waitFor(() => expect(getState().inquiryReducer.messgaeData.length).toBeGreaterThan(0));
  const rfi_id = getState().inquiryReducer.messgaeData[0].rfi_id!;

  dispatch(inquiry.requestInquiryHeaderNew({ rfi_id }));
  dispatch(inquiry.requestGetInquiryChat({ rfi_id }));
  await waitFor(() => expect(getState().inquiryReducer.quickreply.length).toBeGreaterThan(0));
  const before = texts();
  dispatch(inquiry.requestSendInquiryChat({ rfi_id, msg: 'In stock' }));
  await waitFor(() => expect(getState().inquiryReducer.chatSendInquiryData).toBe(true));
  dispatch(inquiry.requestGetInquiryChat({ rfi_id }));
  await waitFor(() => expect(texts()).toEqual([...before, 'In stock']));

  market.control.addRule({ match: { path: 'post_rfi_message' }, drop: true });
  dispatch(inquiry.requestSendInquiryChat({ rfi_id, msg: 'Lost' }));
  await waitFor(() => expect(getState().apiReducer.error).toBe('Something went wrong!'));
});

test('of three products, only the rejected one is reported as failed', async () => {
  await signIn(seller);
  const form = { kw_id: 1, category_id: 101, price: 10, quantity: 1, unit: 'Piece', currency: 1 };
  const names = ['Copper Pipe', '', 'Brass Pipe'];
  dispatch(product.addBulkProductDetailsRequest(names.map(prod_name => ({ ...form, prod_name }))));
  await waitFor(() => expect(getState().productReducer.bulkproductResponse).toMatchObject({ failed: [1] }));
  expect(getState().apiReducer.error).toBeTruthy();
});

test('a requirement becomes a lead that only a paid seller can access', async () => {
  await signIn(buyer);
  dispatch(requirement.requestPostByReqSingle({ product_name: 'Steel Pipe', quantity: '50', unit: 'Piece' }));
  await waitFor(() => expect(getState().postbyreqReducer.singleResponse).toMatchObject({ status_code: 200 }));
  const [{ lead_id }] = market.world.leads;

  await signIn(freeSeller);
  expect(await homeServices.checkBuylead({ lead_id: String(lead_id) })).toMatchObject({
    data: { is_lead_purchased: false },
  });
  await signIn(seller);
  expect(await homeServices.checkBuylead({ lead_id: String(lead_id) })).toMatchObject({
    data: { is_lead_purchased: true },
  });
});

const deletion = {
  verify_otp: true as const,
  reason: ['Business is closed'],
  extra_details: '',
  device_type: 'ANDROID',
  device_version: '1.0.0',
};

test('a new email address applies after verification; an account can be deleted', async () => {
  await signIn(buyer);
  const change = { email: 'new@shop.in', default_number: false };
  dispatch(account.requestUpdatePersonalEmailDetails(change));
  await waitFor(() => expect(getState().accountReducer.updateProfileEmailData).toMatchObject({ status_code: 200 }));
  dispatch(account.requestUpdatePersonalVerifyOtpEmailDetails({ ...change, otp: '1234' }));
  await waitFor(() =>
    expect(getState().accountReducer.updateProfileVerifyOtpEmailData).toMatchObject({ status_code: 200 }),
  );
  expect((await authServices.getProfileData())?.data.default_email).toBe('new@shop.in');

  dispatch(account.requestDeleteAccount({ ...deletion, otp: '1234' }));
  await waitFor(() => expect(getState().accountReducer.deleteAccountResponse).toMatch(/deleted/));
});
