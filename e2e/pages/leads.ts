import { type Page } from '@playwright/test';

import { button, shown, tab } from './common';

export const leadsPage = (page: Page) => {
  const cards = shown(page.getByRole('listitem'));
  return {
    cards,
    button: (name: string | RegExp) => button(page, name),
    text: (text: string | RegExp) => shown(page.getByText(text, { exact: true })),
    tab: (name: string) => tab(page, name),
    keyword: shown(page.getByLabel('Keyword')),
    prompt: page.getByText(/^Sorry, this lead cannot be accessed/),
  };
};
