/*
 * Finds the seller home's sections by role and label, and buttons anywhere on that screen.
 */
import type { Page } from '@playwright/test';

import { button } from './common';

export const sections = '[role="region"], [role="form"]';

export const sellerHomePage = (page: Page) => {
  const section = (name: string) => page.locator(sections).and(page.getByLabel(name, { exact: true }));
  return {
    section,
    // Gives the labels in document order, so a test can check how the sections are arranged.
    sectionNames: () => page.locator(sections).evaluateAll(all => all.map(one => one.getAttribute('aria-label'))),
    button: (name: string | RegExp) => button(page, name),
    leads: section('Latest Buy Trade Leads').getByRole('article'),
    form: section('Post Buy Requirement'),
  };
};
