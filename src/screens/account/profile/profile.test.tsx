import { afterEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ProfileRecord } from '@/services/auth';
import { setProfileData } from '@/state/auth/slice';
import { appStore } from '@/state/store';
import { picker } from '../../../../test/picker';
import { press, pressText, renderRoute, renderScreen } from '../../../../test/render';
import { bodiesAt, holdReply, ok, received, receivedAt, replies } from '../../../../test/server';
import { resetStore, shownError } from '../../../../test/store';
import { changeToVerify } from './contactChanges';
import { NewUpdateProfileScreen } from './NewUpdateProfileScreen';
import { OtpChangeEmailMobileScreen } from './OtpChangeEmailMobileScreen';

const NAME = 'restapi/get_update_user_detail';
const CONTACT = 'app_login_api/otp_for_change_email_mobile';
const VERIFY = 'app_login_api/verify_for_change_email_mobile';

const replace = jest.fn();
const type = (title: string, text: string) => fireEvent.changeText(screen.getByLabelText(title), text);

function openEditor(profile: Partial<ProfileRecord> = {}, categoryName = '') {
  appStore.dispatch(setProfileData({ userid: 7, profile_id: 1, name: 'Asha Devi Rao', ...profile }));
  renderScreen(
    <NewUpdateProfileScreen navigation={{ replace } as never} route={{ params: { categoryName } } as never} />,
  );
}

afterEach(() => {
  replace.mockClear();
  resetStore();
});

test('a save sends the whole name as it is typed and the picked photo, once', async () => {
  openEditor();
  type('First Name*', 'Usha');
  press('Change photo');
  await act(async () => pressText('Gallery'));
  press('SAVE DETAILS');
  press('SAVE DETAILS');
  await waitFor(() =>
    expect(replace).toHaveBeenCalledWith('ProfileSucessScreen', expect.objectContaining({ from: 'p' })),
  );
  expect(bodiesAt(NAME)).toEqual([
    { title: '', fullname: '', user_image: picker.base64, fname: 'Usha', mname: '', lname: 'Devi Rao' },
  ]);
});

test.each(['Email', 'Whatsapp Number', 'Phone Number'])('a save asks to update an edited %s first', title => {
  openEditor({ default_email: 'a@b.co' });
  type(title, '9876543210');
  press('SAVE DETAILS');
  expect(screen.getByRole('alert')).toHaveTextContent(`Press "Update" to change the ${title}`);
  expect(received).toEqual([]);
});

test.each([
  ['Phone Number', 'IN', '9876543210', '+919876543210', true, { mobile: '9876543210' }],
  ['Phone Number', 'IN', '+919876543210', '+919876543210', true, { mobile: '+919876543210' }],
  ['Whatsapp Number', 'GB', '7700900123', '+447700900123', false, { whatsaapNo: '+447700900123' }],
  ['Whatsapp Number', '??', '9876543210', '+919876543210', false, { whatsaapNo: '+919876543210' }],
])('a new %s in %s, typed as %s', async (title, country_code_id, typed, mobile, default_number, params) => {
  openEditor({ country_code_id });
  type(title, typed);
  press(`Update ${title}`);
  await waitFor(() => expect(replace).toHaveBeenCalledWith('OtpChangeEmailMobileScreen', params));
  expect(receivedAt(CONTACT)[0].body).toEqual({ default_number, mobile });
});

test.each([
  [{ email: 'a@b.co', mobile: '1' }, { email: 'a@b.co' }],
  [{ whatsaapNo: '+911' }, { mobile: '+911', default_number: false }],
  [{ mobile: '1' }, { mobile: '1', default_number: true }],
  [undefined, { mobile: '', default_number: true }],
])('the OTP screen opened with %j verifies %j', (params, body) => {
  const { change, value } = changeToVerify(params);
  expect(change.verify(value, '0123').requestData).toEqual({ ...body, otp: '0123' });
});

test('a new email address reaches the profile even if the OTP screen is left before the response', async () => {
  const respond = holdReply(VERIFY, ok());
  replies['app_login_api/get_profile'] = ok({ userid: 7, default_email: 'a@b.co' });
  renderRoute(OtpChangeEmailMobileScreen, { email: 'a@b.co' });
  for (const key of '1234') fireEvent(screen.getByLabelText(`Digit ${key}`), 'keyPress', { nativeEvent: { key } });
  press('Verify And Proceed');
  await waitFor(() => expect(receivedAt(VERIFY)).toHaveLength(1));
  screen.unmount();
  await act(respond);
  await waitFor(() => expect(appStore.getState().authReducer.profileData?.default_email).toBe('a@b.co'));
});

test('untouched fields follow the profile, so that a late response leaves no edit to save', async () => {
  const profile = { userid: 7, profile_id: 1, name: 'Asha Rao' };
  openEditor({ ...profile, default_email: 'old@b.co' });
  type('First Name*', 'Usha');
  act(() => void appStore.dispatch(setProfileData({ ...profile, default_email: 'new@b.co' })));
  expect(screen.getByLabelText('Email')).toHaveDisplayValue('new@b.co');
  expect(screen.getByLabelText('First Name*')).toHaveDisplayValue('Usha');
  expect(screen.queryByRole('button', { name: 'Update Email' })).toBeNull();
  press('SAVE DETAILS');
  await waitFor(() => expect(bodiesAt(NAME)).toMatchObject([{ fname: 'Usha', lname: 'Rao' }]));
});

test('a success code with `success: false` is a rejection', async () => {
  replies[NAME] = ok({}, { success: false, msg: 'Not allowed' });
  openEditor();
  press('SAVE DETAILS');
  await waitFor(() => expect(shownError()).toBe('Not allowed'));
  expect(replace).not.toHaveBeenCalled();
});

test('a response that outlives the editor does not close the next one', async () => {
  const respond = holdReply(NAME, ok());
  openEditor();
  press('SAVE DETAILS');
  await waitFor(() => expect(received).toHaveLength(1));
  screen.unmount();
  openEditor();
  await act(respond);
  await waitFor(() => expect(appStore.getState().accountReducer.profilePersonalNameData.msg).toBe('Done'));
  expect(replace).not.toHaveBeenCalled();
});

test('a wrong first name opens its closed section', () => {
  openEditor({ name: 'A' });
  press('Personal Details');
  press('SAVE DETAILS');
  expect(screen.getByRole('alert')).toHaveTextContent('First Name* should not be smaller than 2.');
});

const business = { co_name: 'Asha Pipes', address: '1 Mill Road', pincode: '411001', city: 'Pune', state: 'MH' };

test.each<[Partial<ProfileRecord>, string]>([
  [{ co_name: ' ', address: '' }, 'Company Name* should not be empty'],
  [{ gst_no: ' ', address: '' }, 'GST should be alphaNumeric'],
  [{ address: 'x'.repeat(101), pincode: '' }, 'Address Line 1* should not be larger than 100.'],
  [{ pincode: '12.5', city: '' }, 'Pin must be numeric value'],
  [{ city: '', state: '' }, 'City should not be empty'],
  [{ state: '' }, 'State should not be empty'],
])('business details with %j show "%s" in an open section', (changes, message) => {
  openEditor({ ...business, ...changes }, 'Business Details');
  press('SAVE DETAILS');
  expect(screen.getByRole('alert')).toHaveTextContent(message);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('without a profile response, a saved city has its own id in the profile', async () => {
  replies['app_login_api/get_profile'] = () => undefined;
  replies['component/locator_suggest_json.html'] = [
    { city_id: 31, city: 'Panaji', state: 'GA', optionLabel: 'Panaji' },
  ];
  openEditor({ ...business, city_id: 12 }, 'Business Details');
  press('Address Details');
  press('City: Pune');
  fireEvent.changeText(screen.getByPlaceholderText('Search City'), 'Pan');
  fireEvent.press(await screen.findByText('Panaji'));
  press('SAVE DETAILS');
  await waitFor(() => expect(replace).toHaveBeenCalled());
  expect(appStore.getState().authReducer.profileData).toMatchObject({ city: 'Panaji', city_id: 31, state: 'GA' });
  const [{ city, city_id, state }] = bodiesAt('restapi/update_user_document');
  expect([city, city_id, state]).toEqual(['Panaji', undefined, 'GA']);
});
