/*
 * Drives the account menu. Both exported actions open it first and then press inside the panel,
 * because its buttons are looked up there and not on the whole page.
 */
import type { Page } from '@playwright/test';

import { button as screenButton } from './common';

/** The account menu, which slides in over a home. */
export const drawer = (page: Page) => {
  // Coach marks are dialogs too, so the Account heading tells this one apart.
  const panel = page.getByRole('dialog').filter({ has: page.getByRole('heading', { name: 'Account' }) });
  const button = (name: string) => panel.getByRole('button', { name, exact: true });
  const choose = async (section: string, entry: string) => {
    // The section comes first, as its entries are out of reach while it is collapsed.
    await button(section).click();
    await button(entry).click();
  };
  return {
    button,
    choose,
    /** The collapsed sections' headings. */
    headings: panel
      .getByRole('button')
      .filter({ has: page.getByRole('img') })
      .filter({ hasText: /./ }),
    open: async () => {
      await screenButton(page, 'Menu').click();
      // Waits until the panel is visible before a caller presses anything in it.
      await panel.waitFor();
    },
    pressLogOut: () => choose('Settings', 'Log Out'),
  };
};

export async function openFromDrawer(page: Page, section: string, entry: string) {
  const menu = drawer(page);
  await menu.open();
  await menu.choose(section, entry);
}

/** Switches a seller to the buyer view. */
export async function exploreAsBuyer(page: Page) {
  const menu = drawer(page);
  await menu.open();
  await menu.button('Explore as Buyer').click();
}
