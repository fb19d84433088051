/*
 * Drives the account tab in browser tests: it gets in past the coach mark, presses an entry after
 * its section, or skips the menu altogether by opening the profile editor's route with a category
 * name.
 */
import type { Page } from '@playwright/test';

import { button, coachMark, openRoute } from './common';
import { homeTab } from './signIn';

/** A buyer's first visit of the account tab, past the tab's coach mark. */
export async function openAccountTab(page: Page) {
  await homeTab(page, 'Account').click();
  await coachMark(page, 'Monitor Your Daily Activity').click();
}

export async function pressMenuEntry(page: Page, section: string, entry: string) {
  await button(page, section).click();
  await button(page, entry).click();
}

export const openProfileEditor = (page: Page, categoryName = '') =>
  openRoute(page, { navigator: 'AccountStackNavigations', screen: 'NewUpdateProfileScreen', params: { categoryName } });
