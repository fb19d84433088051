/*
 * Locators for a seller's product form and product list, which are looked up afresh whenever a
 * test acts on them or asserts something.
 */
import type { Page } from '@playwright/test';

import { button, shown } from './common';

export const productForm = (page: Page) => ({
  field: (name: string) => page.getByRole('textbox', { name, exact: true }),
  dropDown: (name: string) => page.getByRole('combobox', { name, exact: true }),
  suggestions: page.getByRole('list', { name: 'Suggestions' }).getByRole('button'),
  preview: page.locator('img[src^="blob:"], img[src^="data:image/jpeg"]'),
  next: button(page, 'Save & Next'),
  submit: button(page, 'Submit'),
});

export const myProductsPage = (page: Page) => ({
  rows: shown(page.getByRole('article')),
  count: shown(page.getByRole('group', { name: 'Products', exact: true })),
  // The product's name is part of the label, so `Lamp` gives `Options for Lamp` and picks that
  // product's menu.
  options: (name: string) => button(page, `Options for ${name}`),
  tab: (name: string) => page.getByRole('tab', { name, exact: true }),
});
