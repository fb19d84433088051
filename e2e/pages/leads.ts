/*
 * Drives the trade leads tab: it opens the tab through its coach mark and finds visible cards,
 * buttons and texts there.
 */
import type { Page } from '@playwright/test';

import { button, coachMark, shown, tab } from './common';
import { homeTab } from './signIn';

export const leadsPage = (page: Page) => {
  const cards = shown(page.getByRole('article'));
  return {
    cards,
    /** The first visit, through the tab's coach mark. */
    open: async () => {
      await homeTab(page, 'Buy Trade Leads').click();
      await coachMark(page, 'Consume Leads, Close More Deals').click();
    },
    button: (name: string | RegExp) => button(page, name),
    // A string must match the element's whole text; for a regular expression `exact` has no
    // effect.
    text: (text: string | RegExp) => shown(page.getByText(text, { exact: true })),
    tab: (name: string) => tab(page, name),
    keyword: shown(page.getByLabel('Keyword')),
    prompt: page.getByText(/^Sorry, this lead cannot be accessed/),
  };
};
