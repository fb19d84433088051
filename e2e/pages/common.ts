import { expect, type Locator, type Page } from '@playwright/test';

import type { Target } from '../../src/navigation/open';
import { phone } from '../phone';

/** Screens lower in the stack stay mounted and may contain the same elements. */
export const shown = (locator: Locator) => locator.filter({ visible: true });

export const titled = (page: Page, title: string | RegExp) => shown(page.getByRole('heading', { name: title }));

export const button = (page: Page, name: string | RegExp) => shown(page.getByRole('button', { name, exact: true }));

export const tab = (page: Page, name: string) => shown(page.getByRole('tab', { name, exact: true }));

export const field = (page: Page, name: string) => shown(page.getByRole('textbox', { name, exact: true }));

export const text = (page: Page, words: string | RegExp) => shown(page.getByText(words));

export const toast = (page: Page) => shown(page.getByRole('status'));

export const back = (page: Page) => button(page, 'Back').click();

/** Checks that an alert shows this text, and closes it. */
export const closeAlert = (page: Page, hasText: string) =>
  page.getByRole('alertdialog').filter({ hasText }).getByRole('button').click();

/** The hint that covers a control on its first use. A click on it goes on to the control. */
export const coachMark = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true });

/** Picks an option, and waits until the list has closed. */
export async function choose(page: Page, dropDown: Locator, option: string) {
  await dropDown.click();
  await page.getByRole('option', { name: option, exact: true }).click();
  await expect(page.getByRole('option')).toHaveCount(0);
}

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

/** Closes the tabs that the app opens for other apps. */
export const closeNewTabs = (page: Page) => void page.context().on('page', opened => void opened.close());

/** Opens a route directly, above the current screen. */
export const openRoute = (page: Page, target: Target) => phone<void>(page, 'navigation', 'open', target);

/** The focused route's name and params. */
const currentRoute = (page: Page) => phone<{ name: string; params?: object }>(page, 'navigation', 'current');

/** Waits for a route to have the focus, with at least these params. */
export const expectRoute = (page: Page, name: string, params?: object) =>
  expect.poll(() => currentRoute(page)).toMatchObject({ name, ...(params && { params }) });
