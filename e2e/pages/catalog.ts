import { expect, type Locator, type Page } from '@playwright/test';

import { button, shown } from './common';

export async function choose(page: Page, dropDown: Locator, option: string) {
  await dropDown.click();
  await page.getByRole('option', { name: option, exact: true }).click();
  await expect(page.getByRole('option')).toHaveCount(0);
}

export const productForm = (page: Page) => ({
  field: (name: string) => page.getByRole('textbox', { name, exact: true }),
  dropDown: (name: string) => page.getByRole('combobox', { name, exact: true }),
  suggestions: page.getByRole('list', { name: 'Suggestions' }).getByRole('button'),
  preview: page.locator('img[src^="blob:"], img[src^="data:image/jpeg"]'),
  next: button(page, 'Save & Next'),
  submit: button(page, 'Submit'),
});

export const myProductsPage = (page: Page) => ({
  rows: shown(page.getByRole('listitem')),
  count: shown(page.getByRole('group', { name: 'Products', exact: true })),
  options: (name: string) => button(page, `Options for ${name}`),
  tab: (name: string) => page.getByRole('tab', { name, exact: true }),
});
