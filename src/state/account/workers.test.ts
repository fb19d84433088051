import { afterEach, beforeEach, expect, test } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';
import type { Action } from 'redux';

import type { AccountDeletion, OlderProfile } from '@/services/account';
import { received, replies, type Reply } from '../../../test/server';
import { resetStore } from '../../../test/store';
import { setProfileData } from '../auth/slice';
import { appStore } from '../store';
import { whenSettled } from '../requests';
import * as account from './slice';

const PROFILE = 'app_login_api/get_profile';
const BUSINESS = 'restapi/update_user_document';
const CONTACT = 'app_login_api/otp_for_change_email_mobile';
const CHECK = 'app_login_api/verify_for_change_email_mobile';
const PHONE = { mobile: '+91', default_number: true };

const answer = (status_code: number, data: unknown = null, title = '') => ({ status_code, msg: 'Told', title, data });
const state = () => appStore.getState();

beforeEach(() => void appStore.dispatch(setProfileData({ userid: 7, profile_id: 1 })));
afterEach(resetStore);

test.each<[string, Action, Record<string, Reply>, object, string | null]>([
  [
    'requirements answered oddly',
    account.requestPbr({ offset: 1, limit: 50 }),
    { 'user_requirements/': answer(202) },
    { pbrnoData: 'data not found' },
    'Told',
  ],
  [
    'no requirements',
    account.requestPbr({ offset: 1, limit: 50 }),
    { 'user_requirements/': answer(204) },
    { pbrnoData: 'Told' },
    null,
  ],
  [
    'the older profile form is done once the profile is read again',
    account.requestUpdateProfileData({} as OlderProfile),
    { 'restapi/update_profile': answer(200, { name: 'A' }), [PROFILE]: answer(200, { userid: 7 }) },
    { profileData: [], isProfileUpdated: false },
    null,
  ],
  [
    'the older business form keeps the record of its response',
    account.requestSellerBusinessData({} as OlderProfile),
    { 'restapi/update_profile': answer(200, { name: 'A' }) },
    { profileData: { name: 'A' }, isProfileUpdated: true },
    null,
  ],
  [
    'a change of all contacts counts as one of the e-mail address',
    account.requestUpdatePersonalPhoneNoDetails({ email: 'a@b.c', ...PHONE }),
    { [CONTACT]: answer(200) },
    { updateProfileEmailData: answer(200), updateProfilePhoneNoData: {} },
    null,
  ],
  [
    'a code for a WhatsApp number',
    account.requestUpdatePersonalVerifyOtpWhatsaapNoDetails({ ...PHONE, default_number: false, otp: '1234' }),
    { [CHECK]: answer(202) },
    { updateProfileVerifyOtpWhatsaapNoData: answer(202), updateProfileVerifyOtpPhoneNoData: {} },
    null,
  ],
  [
    'a code for a mobile number, with an empty e-mail address',
    account.requestUpdatePersonalVerifyOtpEmailDetails({ email: '', ...PHONE, otp: '1234' }),
    { [CHECK]: answer(200) },
    { updateProfileVerifyOtpPhoneNoData: answer(200), updateProfileVerifyOtpEmailData: {} },
    null,
  ],
  [
    'a deletion that was only created',
    account.requestDeleteConfirmation(),
    { 'restapi/deactivate_account': answer(201) },
    { deleteConfirmationMessage: '' },
    'Told',
  ],
  [
    'a deletion, after which the menus no longer offer it',
    account.requestDeleteAccount({ otp: '1234' } as AccountDeletion),
    { 'restapi/deactivate_account': answer(200) },
    { deleteAccountResponse: 'Told', hasDeletedAccount: true },
    null,
  ],
  [
    'no catalogue report',
    account.requestCatalogProgressReport({}),
    { 'housekeeping/odd/app_catalog_progress_report.html': answer(204) },
    { cprdata: null },
    'Told',
  ],
  [
    'no keywords',
    account.requestManageKeywordData({}),
    { 'restapi/manage_keyword': answer(203) },
    { manageKeywordData: [] },
    null,
  ],
  [
    'a keyword that stays as it was',
    account.requestPostManageKeywords({ keyword: 'pipe', status: 'enable' }),
    { 'restapi/manage_keyword': answer(500) },
    { manageKeywordPostStatus: { success: false, msg: 'Told' } },
    'Told',
  ],
  [
    'no minimum quantities',
    account.requestGetManageMoq({}),
    { 'restapi/list_get_moq_ccf': answer(202, [], 'None yet') },
    { noDataManageMoq: 'None yet' },
    null,
  ],
])('%s', async (_, request, answers, fields, error) => {
  Object.assign(replies, answers);
  appStore.dispatch(request);
  await waitFor(() => expect(state()).toMatchObject({ accountReducer: fields, apiReducer: { loading: false, error } }));
});

test('a failed event post raises neither the loader nor an alert', async () => {
  replies['events/log'] = answer(500);
  const event = { event_type: '7', screen: 'Free seller screen', button: 'Loan' };
  const request = account.logUiEvent(event);
  const settled = whenSettled(request);
  appStore.dispatch(request);
  expect(state().apiReducer.loading).toBe(false);
  await settled;
  expect(received[0].body).toEqual({ ...event, error: 'null', event_data: {} });
  expect(state().apiReducer.error).toBeNull();
});

test.each([
  ['read again', answer(200, { userid: 7, profile_id: 2 }), 2],
  ['empty', answer(200), 1],
  ['missing', answer(204), 1],
  ['not answered', () => undefined, 1],
])('a change stands while the profile is %s', async (_, profile, profile_id) => {
  replies[PROFILE] = profile;
  replies[BUSINESS] = answer(200);
  const change = { co_name: 'Asha Pipes', country: 'US' };
  appStore.dispatch(account.requestUpdateBusinessDetails(change));
  await waitFor(() => expect(state().accountReducer.updateProfileBusinessResponseSuccess).toEqual(answer(200)));
  expect(received[0].body).toEqual({ co_name: 'Asha Pipes', country: 'IN' });
  expect(change.country).toBe('US');
  expect(state().authReducer.profileData).toEqual({ userid: 7, profile_id });
});
