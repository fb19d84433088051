import type { Page } from '@playwright/test';

import { button, choose, shown } from './common';

export const requirementForm = (page: Page) => ({
  name: shown(page.getByPlaceholder('Product Name', { exact: true })),
  submit: button(page, 'Submit Your Requirement'),
  /** The quantity is one of the preset buttons. */
  chooseAmount: async (quantity: string, unit: string) => {
    await button(page, quantity).click();
    await choose(page, shown(page.getByRole('combobox', { name: 'Unit', exact: true })), unit);
  },
});

/** The rows of "My Requirements", newest first. */
export const requirementRows = (page: Page) => shown(page.getByRole('link'));
