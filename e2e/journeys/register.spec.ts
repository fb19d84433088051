/*
 * Registration journeys for new mobile numbers, a different one in each test. `verifyNumber` leads
 * to the welcome page, where the choice to buy or to sell decides the path: buyers go straight to
 * the home, sellers first describe three products and give their statutory numbers. The seller
 * journey is also checked by the bodies it posted.
 */
import { back, closeAlert } from '../pages/common';
import { firstProductsPage, statutoryPage, welcomePage } from '../pages/registration';
import { homeTab, verifyNumber } from '../pages/signIn';
import { bodiesAt, expect, test } from '../test';

test('a new user registers as a buyer, even after trying the seller path and restarting', async ({ page, market }) => {
  const { buy, sell } = welcomePage(page);
  await verifyNumber(page, '9123456780');
  await sell.click();
  await back(page);
  await expect(buy).toBeVisible();
  // Neither the abandoned seller path nor the reload may settle the choice: `buy` must still be
  // there to press.
  await page.reload();

  // The failure is in the body's `status_code`, and `msg` is the text the alert shows. The rule
  // serves once, so the second press succeeds.
  const response = { body: { status_code: 500, msg: 'Please try later' } };
  market.control.addRule({ match: { path: 'update_profile' }, response, times: 1 });
  await buy.click();
  await closeAlert(page, 'Please try later');
  await buy.click();
  await expect(homeTab(page, 'Message')).toBeVisible();
  await page.reload();
  await expect(homeTab(page, 'Message')).toBeVisible();
});

test('a new user registers as a seller: three products, statutory numbers, then the seller home', async ({
  page,
  market,
}) => {
  await verifyNumber(page, '9123456781');
  await welcomePage(page).sell.click();

  const products = firstProductsPage(page);
  await products.describe(1, { name: 'Steel pipe', price: '12.50', unit: ['kilog', 'Kilogram (Kg)'], hasPhoto: true });
  await products.describe(2, { name: 'Basmati rice' });
  await products.describe(3, { name: 'Cotton towels' });
  await products.next.click();

  const { hasNoGst, pan, terms, start } = statutoryPage(page);
  // Pressed too early on purpose. The exact list of profile updates below has one entry with the
  // numbers, so this press must post nothing.
  await start.click();
  await closeAlert(page, 'Please accept the Terms and Conditions before proceeding.');
  await hasNoGst.click();
  await pan.fill('AAEFD4821K');
  await terms.click();
  await start.click();
  await expect(homeTab(page, 'Buy Trade Leads')).toBeVisible();

  // The unit chosen as "Kilogram (Kg)" is posted as "Kilogram".
  expect(bodiesAt(market, 'profile/upload_product')).toMatchObject([
    { prod_name: 'Steel pipe', price: '12.50', unit: 'Kilogram', image: { name: 'Steel pipe', type: 'image/jpeg' } },
    { prod_name: 'Basmati rice' },
    { prod_name: 'Cotton towels' },
  ]);
  // Order and content are exact: the seller choice comes first, then the numbers, with empty
  // strings for those not given.
  expect(bodiesAt(market, 'profile/update_profile')).toEqual([
    { is_seller: true },
    { cin_no: '', gst_no: '', pan_no: 'AAEFD4821K' },
  ]);
});

test("a starter product's photo that can't be read is only logged, and the sheet stays open", async ({ page }) => {
  await verifyNumber(page, '9123456782');
  await welcomePage(page).sell.click();
  await page.getByRole('button', { name: 'Choose a picture' }).first().click();
  const chooser = page.waitForEvent('filechooser');
  const gallery = page.getByRole('button', { name: 'Gallery' });
  await gallery.click();
  const logged = page.waitForEvent('console', message => message.text().startsWith('picture picker'));
  // The name and type say PNG but the bytes are plain text, so decoding fails after the file has
  // been accepted by the chooser.
  await (await chooser).setFiles({ name: 'pipe.png', mimeType: 'image/png', buffer: Buffer.from('not an image') });
  await logged;
  // Checked only after the log entry has arrived, when the failure has been dealt with.
  await expect(gallery).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});
