import { afterEach, beforeEach, expect, test } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';
import type { Action } from 'redux';

import type { AccountDeletion, ProfileUpdateForm } from '@/services/account';
import { received, replies, type Reply } from '../../../test/server';
import { resetStore, runRequest } from '../../../test/store';
import { setProfileData } from '../auth/slice';
import { requestUpdateBusinessLocation as updateFromInquiry } from '../inquiry/slice';
import { appStore } from '../store';
import * as account from './slice';

const PROFILE = 'app_login_api/get_profile';
const BUSINESS = 'restapi/update_user_document';
const CONTACT = 'app_login_api/otp_for_change_email_mobile';
const CHECK = 'app_login_api/verify_for_change_email_mobile';
const LOCATIONS = 'restapi/mobile_app/business-location-details-and-update';
const PHONE = { mobile: '+91', default_number: true };

const locations = { business_states: [3], include_cities: [], exclude_cities: [] };

const envelope = (status_code: number, data: unknown = null, title = '') => ({
  status_code,
  msg: 'Message',
  title,
  data,
});
const state = () => appStore.getState();

beforeEach(() => void appStore.dispatch(setProfileData({ userid: 7, profile_id: 1 })));
afterEach(resetStore);

test.each<[string, Action, Record<string, Reply>, object, string | null]>([
  [
    'requirements with an unexpected code',
    account.requestPbr({ offset: 1, limit: 50 }),
    { 'user_requirements/': envelope(202) },
    { pbrnoData: 'data not found' },
    'Message',
  ],
  [
    'no requirements',
    account.requestPbr({ offset: 1, limit: 50 }),
    { 'user_requirements/': envelope(204) },
    { pbrnoData: 'Message' },
    null,
  ],
  [
    'the older profile form is done once the profile is read again',
    account.requestUpdateProfileData({} as ProfileUpdateForm),
    { 'restapi/update_profile': envelope(200, { name: 'A' }), [PROFILE]: envelope(200, { userid: 7 }) },
    { profileData: [], isProfileUpdated: false },
    null,
  ],
  [
    'the older business form keeps the record of its response',
    account.requestSellerBusinessData({} as ProfileUpdateForm),
    { 'restapi/update_profile': envelope(200, { name: 'A' }) },
    { profileData: { name: 'A' }, isProfileUpdated: true },
    null,
  ],
  [
    'a change of all contacts counts as one of the e-mail address',
    account.requestUpdatePersonalPhoneNoDetails({ email: 'a@b.c', ...PHONE }),
    { [CONTACT]: envelope(200) },
    { updateProfileEmailData: envelope(200), updateProfilePhoneNoData: {} },
    null,
  ],
  [
    'a code for a WhatsApp number',
    account.requestUpdatePersonalVerifyOtpWhatsaapNoDetails({ ...PHONE, default_number: false, otp: '1234' }),
    { [CHECK]: envelope(202) },
    { updateProfileVerifyOtpWhatsaapNoData: envelope(202), updateProfileVerifyOtpPhoneNoData: {} },
    null,
  ],
  [
    'a code for a mobile number, with an empty e-mail address',
    account.requestUpdatePersonalVerifyOtpEmailDetails({ email: '', ...PHONE, otp: '1234' }),
    { [CHECK]: envelope(200) },
    { updateProfileVerifyOtpPhoneNoData: envelope(200), updateProfileVerifyOtpEmailData: {} },
    null,
  ],
  [
    'a deletion with code 201',
    account.requestDeleteConfirmation(),
    { 'restapi/deactivate_account': envelope(201) },
    { deleteConfirmationMessage: '' },
    'Message',
  ],
  [
    'a deletion, after which the menus no longer offer it',
    account.requestDeleteAccount({ otp: '1234' } as AccountDeletion),
    { 'restapi/deactivate_account': envelope(200) },
    { deleteAccountResponse: 'Message', hasDeletedAccount: true },
    null,
  ],
  [
    'no catalogue report',
    account.requestCatalogProgressReport({}),
    { 'housekeeping/odd/app_catalog_progress_report.html': envelope(204) },
    { cprdata: null },
    'Message',
  ],
  [
    'no keywords',
    account.requestManageKeywordData({}),
    { 'restapi/manage_keyword': envelope(203) },
    { manageKeywordData: [] },
    null,
  ],
  [
    'a failed keyword update',
    account.requestPostManageKeywords({ keyword: 'pipe', status: 'enable' }),
    { 'restapi/manage_keyword': envelope(500) },
    { manageKeywordPostStatus: { success: false, msg: 'Message' } },
    'Message',
  ],
  [
    'no minimum quantities',
    account.requestGetManageMoq({}),
    { 'restapi/list_get_moq_ccf': envelope(202, [], 'None yet') },
    { noDataManageMoq: 'None yet' },
    null,
  ],
])('%s', async (_, request, responses, fields, error) => {
  Object.assign(replies, responses);
  await runRequest(request);
  await waitFor(() => expect(state()).toMatchObject({ accountReducer: fields, apiReducer: { loading: false, error } }));
});

test.each([
  [
    account.requestUpdatePersonalNameDetails({
      title: '',
      fullname: '',
      user_image: '',
      fname: 'Usha',
      mname: '',
      lname: 'Devi Rao',
    }),
    { name: 'Usha Devi Rao', user_image: '' },
  ],
  [
    account.requestUpdateProfileData({ email: 'a@b.in', udyam_no: 'U1', mobile: '99' } as never),
    { default_email: 'a@b.in', udhyam_adhaar: 'U1' },
  ],
])('without a profile response, the profile gets what %j has changed', async (request, changes) => {
  replies[PROFILE] = () => undefined;
  await runRequest(request);
  expect(state().authReducer.profileData).toEqual({ userid: 7, profile_id: 1, ...changes });
});

test.each([
  ['the settings', account.requestUpdateBusinessLocation({ ...locations, profile_id: 1 }), LOCATIONS],
  ['an irrelevant inquiry', updateFromInquiry(locations), 'restapi/update_business_state_profile'],
])('locations updated from %s are in the profile, though no screen waits for them', async (_, request, path) => {
  replies[path] = envelope(200);
  replies[PROFILE] = envelope(200, { userid: 7, business_states: [{ state_id: 3 }] });
  appStore.dispatch(request);
  await waitFor(() => expect(state().authReducer.profileData).toMatchObject({ business_states: [{ state_id: 3 }] }));
});

test('a failed event post raises neither the loader nor an alert', async () => {
  replies['events/log'] = envelope(500);
  const event = { event_type: '7', screen: 'Free seller screen', button: 'Loan' };
  const settled = runRequest(account.logUiEvent(event));
  expect(state().apiReducer.loading).toBe(false);
  await settled;
  expect(received[0].body).toEqual({ ...event, error: 'null', event_data: {} });
  expect(state().apiReducer.error).toBeNull();
});

const accepted = { profile_id: 1, co_name: 'Asha Pipes' };

test.each([
  ['refetched', envelope(200, { userid: 7, profile_id: 2 }), { profile_id: 2 }],
  ['empty', envelope(200), accepted],
  ['missing', envelope(204), accepted],
  ['without a response', () => undefined, accepted],
])('an update succeeds, and changes the profile, even if that is %s', async (_, profile, fields) => {
  replies[PROFILE] = profile;
  replies[BUSINESS] = envelope(200);
  const change = { co_name: 'Asha Pipes', country: 'US' };
  appStore.dispatch(account.requestUpdateBusinessDetails(change));
  await waitFor(() => expect(state().accountReducer.updateProfileBusinessResponseSuccess).toEqual(envelope(200)));
  expect(received[0].body).toEqual({ co_name: 'Asha Pipes', country: 'IN' });
  expect(change.country).toBe('US');
  expect(state().authReducer.profileData).toEqual({ userid: 7, ...fields });
});
