import { expect, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { setAnalyticsSinks } from '@/platform/analytics';
import { setProfileData } from '@/state/auth/slice';
import { appStore } from '@/state/store';
import { toasts } from '../../../test/alerts';
import { seller } from '../../../test/market';
import { press } from '../../../test/render';
import { busy, gone, idle, navigation, once, openScreen, sentTo, signInAs } from '../../../test/sellerScreen';
import { renewTokens, shownError } from '../../../test/store';
import { ManageKeywordsScreen, ManageLocationScreen, ManageMoqsScreen } from '.';

const noResponse = { drop: true as const };
const empty = { merge: { data: null } };

test.each([
  ['no keywords', ManageKeywordsScreen, 'manage_keyword', empty, 'No Keywords'],
  ['failed keywords', ManageKeywordsScreen, 'manage_keyword', noResponse, 'Retry'],
  ['no quantities', ManageMoqsScreen, 'list_get_moq_ccf', empty, 'No Products Found'],
  ['failed quantities', ManageMoqsScreen, 'list_get_moq_ccf', busy, 'Retry'],
])('%s end the loading', async (_, Screen, path, rule, text) => {
  await signInAs(seller);
  once('GET', path, rule);
  openScreen(Screen);
  await screen.findByText(text);
});

test.each([
  ['no response', noResponse, true],
  ['a success without a message', { merge: { msg: '' } }, false],
])('after %s a switch shows what the service has', async (_, rule, isOn) => {
  const events: string[] = [];
  setAnalyticsSinks([{ event: name => events.push(name) }]);
  await signInAs(seller);
  openScreen(ManageKeywordsScreen);
  const toggle = () => screen.getByRole('switch', { name: 'TMT Bars' });
  fireEvent.press(await waitFor(toggle));
  once('POST', 'manage_keyword', rule);
  press('Yes, Deactivate');
  await idle();
  expect(screen.getByRole('switch', { name: 'TMT Bars', checked: isOn })).toBeTruthy();
  expect(toasts).toEqual([]);

  fireEvent.press(toggle());
  expect(events).toEqual(isOn ? [] : ['Manage_Keyword_clicked_Deactivate']);
});

test('edited quantities survive a refused update and new tokens; only a success closes the screen', async () => {
  await signInAs(seller);
  openScreen(ManageMoqsScreen);
  fireEvent.changeText((await screen.findAllByLabelText('Quantity'))[1], '1,250');
  once('POST', 'post_list_moq_ccf', busy);
  press('Update MOQs');
  await idle();
  expect([shownError(), toasts, navigation.goBack.mock.calls]).toEqual(['Service busy', [], []]);

  await renewTokens();
  await screen.findByDisplayValue('1250');
  press('Update MOQs');
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalledTimes(1));
  expect(toasts).toEqual(['Minimum order quantities have been saved']);
  const [first, second] = sentTo('post_list_moq_ccf');
  expect(second.body).toEqual(first.body);
});

test('unsaved locations survive a profile refetch, and a search without a match is silent', async () => {
  await signInAs(seller);
  openScreen(ManageLocationScreen);
  const search = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Business State'), text);
  search('guj');
  fireEvent.press(await screen.findByText('Gujarat'));
  const profile = appStore.getState().authReducer.profileData!;
  act(() => void appStore.dispatch(setProfileData({ ...profile, business_states: [] })));
  expect(screen.getByLabelText('Remove Gujarat')).toBeTruthy();

  search('ker');
  await screen.findByText('Kerala');
  search('kerx');
  await gone('Kerala');
  expect(shownError()).toBeFalsy();
});
