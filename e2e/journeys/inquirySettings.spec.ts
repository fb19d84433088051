/*
 * Changes a paid seller's inquiry settings: keywords, minimum quantities and locations. Each test
 * starts on the settings screen, opens one of its banners and checks the result twice, in the body
 * posted to the service and in what the screen shows afterwards. Screens are left and reopened, or
 * their lists filtered and restored, to tell saved values from those merely typed.
 */
import { targets } from '../../src/navigation/targets';
import { back, button, choose, closeAlert, openRoute, titled, toast } from '../pages/common';
import { accounts, signIn } from '../pages/signIn';
import { bodiesAt, expect, test } from '../test';

test.beforeEach(async ({ page }) => {
  await signIn(page, accounts.paidSeller);
  await openRoute(page, targets.inquirySettings);
});

test('each banner opens its screen and is logged', async ({ page, market }) => {
  // Maps a banner's label to the title of the screen it opens. The label is also what the log
  // records as the button, so the keys serve again in the expected log.
  const banners = {
    'Manage Keyword': 'Manage Keywords',
    'Manage MOQ': 'Manage MOQs',
    'Manage Location': 'Manage Location',
  };
  for (const [banner, title] of Object.entries(banners)) {
    await button(page, banner).click();
    await expect(titled(page, title)).toBeVisible();
    await back(page);
  }
  const logged = () => bodiesAt(market, 'events/log').map(body => body.button as string);
  // Three banner presses give three labels, and "Inquiry setting" comes four times, which fits the
  // first opening plus three returns. Both sides are sorted, so the order in which the entries
  // arrive does not matter.
  await expect
    .poll(() => logged().sort())
    .toEqual([...Array(4).fill('Inquiry setting'), ...Object.keys(banners).sort()]);
});

test('a keyword is switched off after a confirmation, unless the service refuses', async ({ page, market }) => {
  const toggle = (name: string) => page.getByRole('switch', { name });
  const search = page.getByPlaceholder('Search keyword');
  await button(page, 'Manage Keyword').click();
  await search.fill('pipes');
  await expect(page.getByText('No Keywords')).toBeVisible();
  // Capitals are typed on purpose: "STEEL S" must still find "Steel Sheets", and the heading
  // counts the one match.
  await search.fill('STEEL S');
  await expect(titled(page, 'All Keywords (1)')).toBeVisible();

  await toggle('Steel Sheets').click();
  // Declining must leave the switch on. The next press then asks again, and the confirmation posts
  // the change.
  await button(page, 'No').click();
  await expect(toggle('Steel Sheets')).toBeChecked();
  await toggle('Steel Sheets').click();
  await button(page, 'Yes, Deactivate').click();
  await expect(toast(page)).toHaveText('Keyword deactivated successfully');
  expect(bodiesAt(market, 'manage_keyword').at(-1)).toEqual({ keyword: 'Steel Sheets', status: 'disable' });
  // Filtering the row away and bringing it back shows that the new state belongs to the list and
  // not just to the switch that was pressed.
  await search.fill('tmt');
  await search.fill('');
  await expect(toggle('Steel Sheets')).not.toBeChecked();

  const refusal = { status_code: 400, msg: 'Keep at least this keyword' };
  // Limited to POST so that other requests to this path are answered as usual. The refusal is a
  // status_code inside the body, and the switch has to stay on after its message is closed.
  market.control.addRule({ match: { method: 'POST', path: 'manage_keyword' }, response: { body: refusal } });
  await toggle('TMT Bars').click();
  await button(page, 'Yes, Deactivate').click();
  await closeAlert(page, refusal.msg);
  await expect(toggle('TMT Bars')).toBeChecked();
});

test('a minimum quantity is changed and shows on the next visit', async ({ page }) => {
  const row = page.getByRole('group', { name: 'GI Round Pipe', exact: true });
  await button(page, 'Manage MOQ').click();
  // Pressed with nothing changed, this brings up a hint, and the form stays open for the entries
  // that follow.
  await button(page, 'Update MOQs').click();
  await expect(toast(page)).toHaveText('Please update any MOQ');
  await row.getByLabel('Quantity').fill('12');
  await choose(page, row.getByRole('combobox'), 'Ton');
  await button(page, 'Update MOQs').click();

  // The banner is pressed straight after saving, so a successful update has to lead back to the
  // settings by itself.
  await button(page, 'Manage MOQ').click();
  await expect(row.getByLabel('Quantity')).toHaveValue('12');
  await expect(row.getByRole('combobox')).toHaveText('Ton');
});

test('locations are chosen, saved and shown again', async ({ page, market }) => {
  const pick = async (placeholder: string, typed: string, suggestion: string) => {
    await page.getByPlaceholder(placeholder).fill(typed);
    await button(page, suggestion).click();
  };
  const tags = button(page, /^Remove /);
  await button(page, 'Manage Location').click();
  // Two letters are too few to search. The recorded terms below are therefore "pun" twice, with no
  // "pu" before them.
  await page.getByPlaceholder('Include City Name').fill('pu');
  await pick('Include City Name', 'pun', 'Pune, Maharashtra');
  // The same city is picked a second time to show that a duplicate adds no tag.
  await pick('Include City Name', 'pun', 'Pune, Maharashtra');
  // Requests without city_initials contribute an empty list, so flatMap leaves just the search
  // terms.
  const searched = market.control.requests.flatMap(({ query }) => query.city_initials ?? []);
  expect(searched).toEqual(['pun', 'pun']);
  await pick('Exclude City Name', 'sur', 'Surat, Gujarat');
  await pick('Business State', 'guj', 'Gujarat');
  await pick('Business State', 'mah', 'Maharashtra');
  await button(page, 'Remove Gujarat').click();
  // Pune counts once, Surat is excluded, and Maharashtra is the state left after Gujarat is
  // removed, which makes three tags.
  await expect(tags).toHaveCount(3);

  await button(page, 'Update Location').click();
  await expect(toast(page)).toHaveText('Your locations have been saved');
  // Comparing the whole list proves that one update was posted. The cities go out as ids, while
  // for the state it matters only that there is exactly one entry.
  expect(bodiesAt(market, 'business-location-details-and-update')).toEqual([
    { business_states: [expect.anything()], include_cities: [12], exclude_cities: [15], profile_id: 5001 },
  ]);
  await button(page, 'Manage Location').click();
  for (const place of ['Maharashtra', 'Pune', 'Surat']) await expect(button(page, `Remove ${place}`)).toBeVisible();
});
