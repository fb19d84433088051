import type { Page } from '@playwright/test';

import { openRoute, shown } from './common';
import { homeTab } from './signIn';

export const button = (page: Page, name: string | RegExp) => shown(page.getByRole('button', { name, exact: true }));

export const field = (page: Page, name: string) => shown(page.getByRole('textbox', { name, exact: true }));

/** Checks that an alert shows this text, and closes it. */
export const closeAlert = (page: Page, text: string) =>
  page.getByRole('alertdialog').filter({ hasText: text }).getByRole('button').click();

/** A buyer's first visit of the account tab, past the tab's coach mark. */
export async function openAccountTab(page: Page) {
  await homeTab(page, 'Account').click();
  await button(page, 'Monitor Your Daily Activity').click();
}

export async function pressMenuEntry(page: Page, section: string, entry: string) {
  await button(page, section).click();
  await button(page, entry).click();
}

export const openProfileEditor = (page: Page, categoryName = '') =>
  openRoute(page, { navigator: 'AccountStackNavigations', screen: 'NewUpdateProfileScreen', params: { categoryName } });
