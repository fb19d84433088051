import type { Locator, Page } from '@playwright/test';

/** The pages beneath hold parts of the same names. */
export const shown = (part: Locator) => part.filter({ visible: true });

export const titled = (page: Page, title: string | RegExp) => shown(page.getByRole('heading', { name: title }));

export const back = (page: Page) => shown(page.getByRole('button', { name: 'Back', exact: true })).click();
