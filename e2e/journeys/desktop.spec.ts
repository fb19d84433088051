/*
 * Checks that a mouse can do the work of a finger in a wide window, where the app sits inside an
 * iframe. Parts are located through the frame that openOnDesktop returns, but the mouse belongs to
 * the outer page. The tests therefore take a part's box, drag from its centre and compare its left
 * edge before and after.
 */
import type { Locator, Page } from '@playwright/test';

import { firstRender, signIn } from '../pages/signIn';
import { expect, test } from '../test';

test.use({ hasTouch: false, isMobile: false });

/** In a wide window the app runs in a phone frame. */
async function openOnDesktop(page: Page) {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto('/');
  return page.frameLocator('iframe');
}

async function drag(page: Page, part: Locator, dx: number, dy = 0) {
  // boundingBox gives null for a part that is not rendered, and the assertion then makes the
  // destructuring throw. The box is measured from the main viewport even for parts inside the
  // iframe, so it fits page.mouse directly.
  const { x, y, width, height } = (await part.boundingBox())!;
  const from = { x: x + width / 2, y: y + height / 2 };
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  // Eight steps send intermediate moves, so a drag of -120 arrives as moves of 15 pixels rather
  // than one jump.
  await page.mouse.move(from.x + dx, from.y + dy, { steps: 8 });
  await page.mouse.up();
}

const leftOf = async (part: Locator) => (await part.boundingBox())!.x;

test('a mouse drag pages through the onboarding', async ({ page }) => {
  const app = await openOnDesktop(page);
  await app.getByRole('img', { name: 'Page 1 of 4' }).waitFor(firstRender);
  await drag(page, page.locator('iframe'), -120);
  await expect(app.getByRole('img', { name: 'Page 2 of 4' })).toBeVisible();
});

test('a mouse drag moves a carousel and a rail, without clicking them', async ({ page, market }) => {
  await signIn(page);
  const app = await openOnDesktop(page);
  const search = app.getByRole('button', { name: 'Search Products & Suppliers' });

  const banner = app.getByRole('button', { name: 'Banner 1' });
  const bannerLeft = await leftOf(banner);
  await drag(page, banner, -140);
  expect(await leftOf(banner)).toBeLessThan(bannerLeft - 50);
  await expect(search).toBeVisible();

  const card = app.getByRole('list', { name: 'OV Trusted' }).getByRole('button').nth(1);
  await card.scrollIntoViewIfNeeded();
  const cardLeft = await leftOf(card);
  await drag(page, card, -120);
  expect(await leftOf(card)).toBeLessThan(cardLeft - 100);
  // The drag ends with the button released over the page, so an empty list here shows that it was
  // not taken for a press. The real click below then proves that the same card does respond.
  expect(market.control.requestsTo('product_detail_page')).toEqual([]);

  await card.click();
  await expect(app.getByRole('toolbar')).toBeVisible();
});
