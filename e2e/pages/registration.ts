/*
 * Fills in the steps of a new account's registration: the choice to buy or sell, the first
 * products, and the statutory details. Each step has its own helper, and the test itself presses
 * the button that leads on.
 */
import type { Page } from '@playwright/test';

import { pickPhoto } from './common';

/**
 * Only the name is required. `describe` leaves the field of a missing part untouched.
 */
interface StarterProduct {
  name: string;
  price?: string;
  /** What is typed, and the suggestion that is then pressed. */
  unit?: [typed: string, chosen: string];
  hasPhoto?: boolean;
}

export const welcomePage = (page: Page) => ({
  buy: page.getByRole('button', { name: 'Want to Buy' }),
  sell: page.getByRole('button', { name: 'Want to Sell' }),
});

export const firstProductsPage = (page: Page) => ({
  next: page.getByRole('button', { name: 'Continue' }),
  describe: async (number: number, { name, price, unit, hasPhoto }: StarterProduct) => {
    const card = page.getByRole('group', { name: `Product ${number}` });
    await card.getByPlaceholder('Product Name').fill(name);
    if (price) await card.getByPlaceholder('Price').fill(price);
    if (unit) {
      // With `['kilo', 'Kilogram']`, `kilo` is typed and the suggestion `Kilogram` is pressed.
      await card.getByPlaceholder('Unit').fill(unit[0]);
      await card.getByRole('button', { name: unit[1] }).click();
    }
    if (hasPhoto) {
      await card.getByRole('button', { name: 'Choose a picture' }).click();
      const gallery = page.getByRole('button', { name: 'Gallery' });
      await pickPhoto(page, gallery);
      // The picker must be gone before the next step, or it could still cover the form.
      await gallery.waitFor({ state: 'detached' });
    }
  },
});

export const statutoryPage = (page: Page) => ({
  hasNoGst: page.getByRole('switch', { name: 'I don’t have it' }),
  pan: page.getByPlaceholder('Enter PAN number'),
  terms: page.getByRole('checkbox'),
  start: page.getByRole('button', { name: 'Start Selling Now' }),
});
