import { back } from '../pages/common';
import { firstProductsPage, statutoryPage, welcomePage } from '../pages/registration';
import { homeTab, verifyNumber } from '../pages/signIn';
import { bodiesAt, expect, test } from '../test';

test('a new user registers as a buyer, even after trying the seller path and restarting', async ({ page, market }) => {
  const { buy, sell } = welcomePage(page);
  await verifyNumber(page, '9123456780');
  await sell.click();
  await back(page);
  await expect(buy).toBeVisible();
  await page.reload();

  const response = { body: { status_code: 500, msg: 'Please try later' } };
  market.control.addRule({ match: { path: 'update_profile' }, response, times: 1 });
  await buy.click();
  await expect(page.getByText('Please try later')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await buy.click();
  await expect(homeTab(page, 'Message')).toBeVisible();
  await page.reload();
  await expect(homeTab(page, 'Message')).toBeVisible();
});

test('a new user registers as a seller: three products, statutory numbers, then the seller home', async ({
  page,
  market,
}) => {
  const sent = (path: string) => bodiesAt(market, path);
  await verifyNumber(page, '9123456781');
  await welcomePage(page).sell.click();

  const products = firstProductsPage(page);
  await products.describe(1, { name: 'Steel pipe', price: '12.50', unit: ['kilog', 'Kilogram (Kg)'], hasPhoto: true });
  await products.describe(2, { name: 'Basmati rice' });
  await products.describe(3, { name: 'Cotton towels' });
  await products.next.click();

  const { hasNoGst, pan, terms, start } = statutoryPage(page);
  await start.click();
  await expect(page.getByText('Please accept the Terms and Conditions before proceeding.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await hasNoGst.click();
  await pan.fill('AAEFD4821K');
  await terms.click();
  await start.click();
  await expect(homeTab(page, 'Buy Trade Leads')).toBeVisible();

  expect(sent('profile/upload_product')).toMatchObject([
    { prod_name: 'Steel pipe', price: '12.50', unit: 'Kilogram', image: { name: 'Steel pipe', type: 'image/jpeg' } },
    { prod_name: 'Basmati rice' },
    { prod_name: 'Cotton towels' },
  ]);
  expect(sent('profile/update_profile')).toEqual([
    { is_seller: true },
    { cin_no: '', gst_no: '', pan_no: 'AAEFD4821K' },
  ]);
});

test("a starter product's photo that can't be read is reported", async ({ page }) => {
  await verifyNumber(page, '9123456782');
  await welcomePage(page).sell.click();
  await page.getByRole('button', { name: 'Choose a picture' }).first().click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Gallery' }).click();
  await (await chooser).setFiles({ name: 'pipe.png', mimeType: 'image/png', buffer: Buffer.from('not an image') });
  await expect(page.getByRole('alertdialog', { name: 'Permission Denied' })).toBeVisible();
});
