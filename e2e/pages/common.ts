import { expect, type Locator, type Page } from '@playwright/test';

import type { Target } from '../../src/navigation/open';
import { phone } from '../phone';

/** Screens lower in the stack stay mounted and may contain the same elements. */
export const shown = (locator: Locator) => locator.filter({ visible: true });

export const titled = (page: Page, title: string | RegExp) => shown(page.getByRole('heading', { name: title }));

export const button = (page: Page, name: string | RegExp) => shown(page.getByRole('button', { name, exact: true }));

export const tab = (page: Page, name: string) => shown(page.getByRole('tab', { name, exact: true }));

export const field = (page: Page, name: string) => shown(page.getByRole('textbox', { name, exact: true }));

export const back = (page: Page) => button(page, 'Back').click();

/** Checks that an alert shows this text, and closes it. */
export const closeAlert = (page: Page, text: string) =>
  page.getByRole('alertdialog').filter({ hasText: text }).getByRole('button').click();

/** Presses a button that opens the gallery, and picks a photo there. */
export async function pickPhoto(page: Page, gallery: Locator) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), gallery.click()]);
  await chooser.setFiles('assets/icon.png');
}

/** Scrolls down in steps until `check` passes. */
export async function scrollUntil(page: Page, check: () => void | Promise<void>, step = 2000) {
  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, step);
    await check();
  }).toPass({ intervals: [100] });
}

/** Opens a route directly, above the current screen. */
export const openRoute = (page: Page, target: Target) => phone<void>(page, 'navigation', 'open', target);

/** The focused route's name and params. */
export const currentRoute = (page: Page) => phone<{ name: string; params?: object }>(page, 'navigation', 'current');

export const expectRoute = (page: Page, name: string) =>
  expect.poll(async () => (await currentRoute(page)).name).toBe(name);
