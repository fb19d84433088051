/*
 * Drives the search screen and the product listing that a search leads to. The search screen is
 * entered from the buyer home, and a query is sent with Enter. On the listing, tests switch tabs,
 * change the city, set filters and scroll for more results.
 */
import { expect, type Page } from '@playwright/test';

import { button, coachMark, shown } from './common';
import { homePage } from './home';

export const searchPage = (page: Page) => {
  const field = shown(page.getByPlaceholder('Search Products & Suppliers'));
  return {
    field,
    /** The first visit from the buyer home, through the search bar's coach mark. */
    open: async () => {
      await homePage(page).search.click();
      await coachMark(page, 'Search for Anything, Anywhere').click();
    },
    clear: button(page, 'Clear'),
    speak: button(page, 'Speak'),
    recent: shown(page.getByRole('heading', { name: 'Recent Searches' })),
    /** A suggestion or an earlier search. */
    choice: (text: string) => button(page, text),
    search: async (text: string) => {
      await field.fill(text);
      await field.press('Enter');
    },
  };
};

export const listingPage = (page: Page) => {
  const cards = shown(page.getByRole('link'));
  return {
    title: (text: string) => shown(page.getByRole('heading', { name: text, exact: true })),
    cards,
    search: button(page, 'Search'),
    inquire: button(page, 'Send Inquiry'),
    // Without `exact`, part of the tab's label is enough, in any case.
    tab: (name: string) => shown(page.getByRole('tab', { name })),
    chip: (label: string) => button(page, `Remove ${label}`),
    empty: shown(page.getByRole('heading', { name: 'No Products/Supplier Found' })),
    chooseCity: async (from: string, to: string) => {
      await button(page, from).click();
      await page.getByPlaceholder('Search City').fill(to);
      // Anchored at the start and the comma: `Delhi` matches `Delhi, India` but not `New Delhi,
      // India`.
      await button(page, new RegExp(`^${to},`)).click();
    },
    filter: async (type: string) => {
      await button(page, 'Filter').click();
      await page.getByRole('switch', { name: type }).click();
      await button(page, 'Apply').click();
    },
    scrollUntil: async (isReached: () => boolean) => {
      // Wheel events go to whatever lies under the mouse, so it has to rest on the list.
      await cards.first().hover();
      await expect(async () => {
        // Scroll up first: onEndReached only fires again after leaving the end.
        await page.mouse.wheel(0, -1500);
        await page.mouse.wheel(0, 3000);
        // A failure here only starts another round, 100 ms later, until the condition holds.
        expect(isReached()).toBe(true);
      }).toPass({ intervals: [100] });
    },
  };
};
