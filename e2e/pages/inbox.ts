/*
 * Opens the inquiries and the notifications for the first time, and locates what they show. Both
 * ways in expect a coach mark, so on a later visit, without one, `open` would wait for it in vain.
 */
import type { Page } from '@playwright/test';

import { button, coachMark, shown, tab } from './common';
import { homeTab } from './signIn';

export const inboxPage = (page: Page) => ({
  search: shown(page.getByPlaceholder('Search in Received Inquiries')),
  whatsappButtons: shown(page.getByRole('button', { name: 'Reply on whatsapp' })),
  /** The first visit, through the tab's coach mark. */
  open: async () => {
    await homeTab(page, 'Inquiry').click();
    await coachMark(page, 'Keep a Track of Your Conversations').click();
  },
});

export const notificationsPage = (page: Page) => ({
  row: (text: string) => shown(page.getByRole('button', { name: text })),
  /** The first visit, through the bell's coach mark. */
  open: async () => {
    await button(page, 'Notifications').click();
    await coachMark(page, 'Notifications').click();
    // The tab's appearance shows that the click reached the bell's screen.
    await tab(page, 'All Notifications').waitFor();
  },
});
