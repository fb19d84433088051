import { expect, type Page } from '@playwright/test';

import { shown } from './common';

export const leadsPage = (page: Page) => {
  const cards = shown(page.getByRole('listitem'));
  return {
    cards,
    button: (name: string | RegExp) => shown(page.getByRole('button', { name, exact: true })),
    text: (text: string | RegExp) => shown(page.getByText(text, { exact: true })),
    tab: (name: string) => shown(page.getByRole('tab', { name, exact: true })),
    keyword: shown(page.getByLabel('Keyword')),
    prompt: page.getByText(/^Sorry, this lead cannot be accessed/),
    scrollUntil: async (isReached: () => boolean | Promise<boolean>) => {
      await page.mouse.move(180, 600);
      await expect(async () => {
        await page.mouse.wheel(0, 1500);
        expect(await isReached()).toBe(true);
      }).toPass({ intervals: [100] });
    },
  };
};
