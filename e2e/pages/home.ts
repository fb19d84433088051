import type { Page } from '@playwright/test';

/** The buyer home. */
export const homePage = (page: Page) => ({
  search: page.getByRole('button', { name: 'Search Products & Suppliers' }),
  bell: page.getByRole('button', { name: 'Notifications', exact: true }),
  headings: page.getByRole('heading'),
  products: (rail: string) => page.getByRole('list', { name: rail }).getByRole('button'),
  viewAll: (rail: string) => page.getByRole('button', { name: `View All ${rail}` }),
  /** Waits for the last rail, so that no request of the home is still to come. */
  loaded: () => page.getByRole('list', { name: 'Featured Products' }).getByRole('button').first().waitFor(),
  /** How far the page is scrolled. */
  scrollOffset: () =>
    page.getByRole('list', { name: 'OV Trusted' }).evaluate(list => {
      let box = list.parentElement;
      while (box && !box.scrollTop) box = box.parentElement;
      return box?.scrollTop ?? 0;
    }),
});
