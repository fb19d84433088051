import { afterEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ProfileRecord } from '@/services/auth';
import { setProfileData } from '@/state/auth/slice';
import { appStore } from '@/state/store';
import { picker } from '../../../../test/picker';
import { navigation, press, pressText, renderScreen } from '../../../../test/render';
import { bodiesAt, ok, receivedAt, replies, settle } from '../../../../test/server';
import { resetStore, shownError } from '../../../../test/store';
import { SellerBusinessDetailScreen } from './SellerBusinessDetailScreen';
import { UpdateProfileScreen } from './UpdateProfileScreen';

const mockOpenSettings = jest.fn();
jest.mock('@/platform/otherApps', () => ({ openSettings: () => mockOpenSettings() }));

const SAVE = 'restapi/update_profile';
const forms = { profile: UpdateProfileScreen, business: SellerBusinessDetailScreen };
const stored = {
  name: 'Asha Rao',
  default_email: 'asha@pipes.example',
  default_mobile: '+919876543210',
  co_name: 'Asha Pipes',
  user_image: 'PHOTO',
  address: '1 Mill Road',
  pincode: '411001',
  cin_no: 'U27100MH2010PTC123456',
  gst_no: '27AAEFD4821K1Z6',
  udhyam_adhaar: 'UDYAM-MH-26-0104417',
};

function openForm(name: keyof typeof forms, changes: Partial<ProfileRecord> = {}) {
  const profile = { userid: 7, profile_id: 1, ...stored, ...changes };
  replies['app_login_api/get_profile'] = ok(profile);
  appStore.dispatch(setProfileData(profile));
  const Form = forms[name];
  renderScreen(<Form navigation={navigation} route={{} as never} />);
}

afterEach(resetStore);

test.each<[keyof typeof forms, Partial<ProfileRecord>, string]>([
  ['profile', { name: 'A', co_name: '' }, 'User Name* should not be smaller than 2.'],
  ['profile', { co_name: '', default_email: '' }, 'Company Name* should not be empty'],
  ['profile', { default_email: '', address: '' }, 'Email should not be empty'],
  ['profile', { cin_no: '', pan_no: ' ' }, 'PAN should be alphaNumeric'],
  ['business', { co_name: 'A' }, 'Company Name* should not be smaller than 2.'],
  ['business', { cin_no: '' }, 'CIN should be alphaNumeric'],
  ['business', {}, 'Udyam no should be equal to 19'],
])('the %s form with %j shows "%s"', (name, changes, message) => {
  openForm(name, changes);
  press('Save Details');
  expect(screen.getByRole('alert')).toHaveTextContent(message);
});

test('a bad value in a locked field does not stop a save, and each save shows the popup', async () => {
  openForm('profile', { default_email: 'broken', co_name: 'x'.repeat(51) });
  for (let save = 0; save < 2; save++) {
    press('Save Details');
    fireEvent.press(await screen.findByRole('button', { name: 'OK' }));
  }
  expect(receivedAt(SAVE)[1].body).toMatchObject({ email: 'broken', city_id: 0, phoneNumber: stored.default_mobile });
});

test('an email address that arrives after the form has opened is not wiped by a save', async () => {
  openForm('profile', { default_email: '' });
  replies['app_login_api/get_profile'] = ok({ userid: 7, profile_id: 1, ...stored });
  await screen.findByDisplayValue(stored.default_email);
  press('Save Details');
  await screen.findByRole('button', { name: 'OK' });
  expect(receivedAt(SAVE)[0].body).toMatchObject({ email: stored.default_email });
});

test('the business form sends a picked logo with the stored values, once, and shows a rejection', async () => {
  replies[SAVE] = { status_code: 400, msg: 'GST is in use' };
  openForm('business');
  fireEvent.changeText(screen.getByLabelText('Udhyam Number'), stored.udhyam_adhaar);
  press('Change company logo');
  picker.isCameraAllowed = false;
  await act(async () => pressText('Camera'));
  expect(mockOpenSettings).toHaveBeenCalledTimes(1);
  await act(async () => pressText('Gallary'));

  press('Save Details');
  press('Save Details');
  await waitFor(() => expect(shownError()).toBe('GST is in use'));
  const { default_mobile: mobile, default_email: email, address } = stored;
  expect(receivedAt(SAVE)).toMatchObject([
    { body: { co_logo: picker.base64, user_image: 'PHOTO', mobile, email, address } },
  ]);
});

test.each<[keyof typeof forms, string]>([
  ['profile', 'City: Pune'],
  ['business', 'City*: Pune'],
])('without a profile response, a city saved in the %s form has its own name in the profile', async (name, field) => {
  openForm(name, { city: 'Pune', city_id: 12, state: 'MH' });
  await act(() => settle());
  replies['app_login_api/get_profile'] = () => undefined;
  replies['component/locator_suggest_json.html'] = [
    { city_id: 31, city: 'Panaji', state: 'GA', optionLabel: 'Panaji' },
  ];
  if (name === 'business') fireEvent.changeText(screen.getByLabelText('Udhyam Number'), stored.udhyam_adhaar);
  press(field);
  fireEvent.changeText(screen.getByPlaceholderText('Search City'), 'Pan');
  fireEvent.press(await screen.findByText('Panaji'));
  press('Save Details');
  await waitFor(() => expect(appStore.getState().authReducer.profileData?.city_id).toBe(31));
  expect(appStore.getState().authReducer.profileData).toMatchObject({ city: 'Panaji', state: 'GA' });
  const [{ city, city_id, state }] = bodiesAt(SAVE);
  expect([city, city_id, state]).toEqual([undefined, 31, undefined]);
});
