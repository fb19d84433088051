import { expect, type Locator, type Page } from '@playwright/test';

import type { Target } from '../../src/navigation/open';
import { phone } from '../phone';

/** Screens lower in the stack stay mounted and may contain the same elements. */
export const shown = (locator: Locator) => locator.filter({ visible: true });

export const titled = (page: Page, title: string | RegExp) => shown(page.getByRole('heading', { name: title }));

export const button = (page: Page, name: string | RegExp) => shown(page.getByRole('button', { name, exact: true }));

export const back = (page: Page) => shown(page.getByRole('button', { name: 'Back', exact: true })).click();

/** Opens a route directly, above the current screen. */
export const openRoute = (page: Page, target: Target) => phone<void>(page, 'navigation', 'open', target);

/** The focused route's name and params. */
export const currentRoute = (page: Page) => phone<{ name: string; params?: object }>(page, 'navigation', 'current');

export const expectRoute = (page: Page, name: string) =>
  expect.poll(async () => (await currentRoute(page)).name).toBe(name);
