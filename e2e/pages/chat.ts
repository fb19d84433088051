/*
 * Finds a conversation in the marketplace's own data and drives the chat screen. A test can look
 * up an inquiry without the UI, then open a seller chat by its id. Opening waits for the message
 * box, so the returned helpers meet a rendered screen.
 */
import { expect, type Page } from '@playwright/test';

import type { Marketplace } from '../../marketplace/server';
import { sellerChat } from '../../src/navigation/targets';
import { openRoute, shown } from './common';
import { accounts } from './signIn';

/** The newest inquiry about a product in which the account takes part. */
export function inquiryAbout({ world }: Marketplace, product: string, mobile = accounts.paidSeller) {
  // Compares endings, so the stored number may carry a prefix that the short one lacks. An unknown
  // mobile throws here.
  const { userid } = world.accounts.find(account => account.default_mobile.endsWith(mobile))!;
  // Takes the first match in the list's order, and passes over chats that belong to a lead.
  return world.conversations.find(
    chat => chat.product.name === product && !chat.lead_id && [chat.buyer, chat.seller].includes(userid),
  )!;
}

export function chatPage(page: Page) {
  // Several visible buttons may share a name, and a click on more than one match fails, so the
  // last one is taken.
  const button = (name: string) => shown(page.getByRole('button', { name, exact: true })).last();
  const input = shown(page.getByRole('textbox', { name: 'Message' }));
  const press = async (...names: string[]) => {
    for (const name of names) await button(name).click();
  };
  return {
    button,
    input,
    messages: page.getByTestId('message'),
    message: (text: string) => page.getByTestId('message').filter({ hasText: text }),
    press,
    attach: async (name: string, mimeType: string, content: string) => {
      // The wait has to begin before the presses, or the chooser could open unnoticed.
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('Attach', 'Document')]);
      await chooser.setFiles({ name, mimeType, buffer: Buffer.from(content) });
    },
    choose: (name: string | RegExp) => page.getByRole('radio', { name }).click(),
    send: async (text: string) => {
      await input.fill(text);
      await button('Send').click();
    },
  };
}

export async function openSellerChat(page: Page, rfId: number) {
  await openRoute(page, sellerChat(rfId));
  await expect(chatPage(page).input).toBeVisible();
  return chatPage(page);
}
