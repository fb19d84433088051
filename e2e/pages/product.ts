/*
 * Locators for a product's page, the wishlist and the sheet shown around an inquiry. The same
 * heart button appears under its two names, so a test can tell from the name whether a product is
 * saved.
 */
import type { Page } from '@playwright/test';

import { shown } from './common';

export const productPage = (page: Page) => {
  // Looks only in the visible toolbar, so that a button of the same name elsewhere on the page
  // doesn't match.
  const contact = (name: string) => shown(page.getByRole('toolbar')).getByRole('button', { name, exact: true });
  return {
    call: contact('Call'),
    inquire: contact('Send Inquiry'),
    whatsapp: contact('WhatsApp'),
    save: shown(page.getByRole('button', { name: 'Add to wishlist' })),
    remove: shown(page.getByRole('button', { name: 'Remove from wishlist' })),
    /** A card of one of the rails below the product. */
    other: (rail: string, number: number) =>
      page.getByRole('list', { name: rail }).getByRole('button').filter({ hasText: '₹' }).nth(number),
  };
};

export const wishlistPage = (page: Page) => ({
  products: shown(page.getByRole('link')),
  hearts: shown(page.getByRole('button', { name: 'Remove from wishlist' })),
  empty: page.getByRole('heading', { name: 'Your Wishlist is Empty' }),
});

export const inquirySheet = (page: Page) => ({
  submit: page.getByRole('button', { name: 'Submit Requirement' }),
  exploreSeller: page.getByRole('button', { name: 'Explore more products from this seller' }),
});
