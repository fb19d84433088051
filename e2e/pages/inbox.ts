import type { Page } from '@playwright/test';

import { button, shown, tab } from './common';
import { homeTab } from './signIn';

export const inboxPage = (page: Page) => ({
  search: shown(page.getByPlaceholder('Search in Received Inquiries')),
  whatsappButtons: shown(page.getByRole('button', { name: 'Reply on whatsapp' })),
  /** The first visit, through the tab's coach mark. */
  open: async () => {
    await homeTab(page, 'Inquiry').click();
    await page.getByRole('button', { name: 'Keep a Track of Your Conversations' }).click();
  },
});

export const notificationsPage = (page: Page) => ({
  row: (text: string) => shown(page.getByRole('button', { name: text })),
  /** The first visit, through the bell's coach mark. */
  open: async () => {
    await button(page, 'Notifications').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Notifications' }).click();
    await tab(page, 'All Notifications').waitFor();
  },
});
