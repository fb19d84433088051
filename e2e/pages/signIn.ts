/*
 * Takes a test from a fresh start to a signed-in home, and holds the demo accounts it signs in
 * with. The helpers build on each other: `signIn` calls `verifyNumber`, which calls `openLogin`.
 * Onboarding, password login and the new password have their own page objects for tests that go
 * those ways.
 */
import { expect, type Page } from '@playwright/test';

import { demoAccounts, demoCode } from '../../marketplace/data/accounts';
import { shown } from './common';

/**
 * Roles go by position, so a new order in `demoAccounts` would silently swap them.
 */
const [paidSeller, freeSeller, buyer, newSeller] = demoAccounts.map(({ mobile }) => mobile);
export const accounts = { paidSeller, freeSeller, buyer, newSeller };
export const code = demoCode;

/** Start-up can be slow on a busy machine. */
export const firstRender = { timeout: 40_000 };

export const onboardingPage = (page: Page) => ({
  skip: page.getByRole('button', { name: 'Skip' }),
  /** Swipes to the given page, counted from 1. */
  swipeTo: async (number: number) => {
    // A swipe before the first page has rendered would be lost.
    await page.getByRole('img', { name: 'Page 1 of 4' }).waitFor(firstRender);
    await page.mouse.move(180, 400);
    // One page is 360 pixels wide, so page 3 needs (3 - 1) * 360 = 720.
    await page.mouse.wheel((number - 1) * 360, 0);
    await expect(page.getByRole('img', { name: `Page ${number} of 4` })).toBeVisible();
  },
});

export const loginPage = (page: Page) => ({
  mobile: page.getByLabel('Mobile Number'),
  email: page.getByLabel('E-mail'),
  next: page.getByRole('button', { name: 'Continue to Sign In' }),
  withPassword: page.getByRole('button', { name: 'LOGIN WITH E-MAIL' }),
  chooseCountry: async (name: string) => {
    await page.getByRole('button', { name: /^Country: / }).click();
    await page.getByPlaceholder('Search Country').fill(name);
    // The button that opened the list may contain the same name, as in `Country: India`. The last
    // match is the entry in the list.
    await page.getByRole('button', { name }).last().click();
  },
});

export const codePage = (page: Page) => ({
  cells: page.getByLabel(/^Digit \d$/),
  enter: async (digits: string) => {
    // Typing goes to the focused element, so the first cell is clicked and the app moves the focus
    // on from there.
    await page.getByLabel('Digit 1').click();
    await page.keyboard.type(digits);
    await page.getByRole('button', { name: 'Verify And Proceed' }).click();
  },
});

export const passwordPage = (page: Page) => ({
  email: shown(page.getByPlaceholder('Enter Email')),
  password: shown(page.getByPlaceholder('Password', { exact: true })),
  next: page.getByRole('button', { name: 'Continue to Sign In' }),
  forgotten: page.getByRole('button', { name: 'Forgot password?' }),
});

export const newPasswordPage = (page: Page) => ({
  password: shown(page.getByPlaceholder('Password', { exact: true })),
  confirmation: page.getByPlaceholder('Confirm Password'),
  save: page.getByRole('button', { name: 'SET PASSWORD' }),
});

export const homeTab = (page: Page, name: string) => page.getByRole('tablist').getByText(name, { exact: true });

/** Opens the app with the onboarding already seen. */
export async function openLogin(page: Page) {
  // Has to come before `goto`: the script runs ahead of the app's own code on each load, so the
  // app finds the flag at start-up.
  await page.addInitScript(() => localStorage.setItem('@hasSeenGetStarted', 'true'));
  await page.goto('/');
  await loginPage(page).next.waitFor(firstRender);
}

/** Enters a number and its code. An unknown number leads to the welcome screen. */
export async function verifyNumber(page: Page, mobile: string) {
  await openLogin(page);
  await loginPage(page).mobile.fill(mobile);
  await loginPage(page).next.click();
  await codePage(page).enter(code);
}

/** Signs in through the UI and waits for the home. */
export async function signIn(page: Page, mobile = accounts.buyer) {
  await verifyNumber(page, mobile);
  // The tab bar's Home entry is the sign that the login went through.
  await expect(homeTab(page, 'Home')).toBeVisible();
}
