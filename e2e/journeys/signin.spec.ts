/*
 * Covers the ways into the app: the first-start slides, a code sent to a mobile number or an
 * e-mail address, and a password reset. Each journey checks the visible result together with the
 * request the marketplace recorded. Rejected input is tried before valid input, to show that the
 * form recovers in place and, for the mobile number and the permission, that no login request
 * leaves early.
 */
import { closeAlert } from '../pages/common';
import {
  accounts,
  code,
  codePage,
  homeTab,
  loginPage,
  newPasswordPage,
  onboardingPage,
  openLogin,
  passwordPage,
} from '../pages/signIn';
import { expectHandOffs, phone } from '../phone';
import { expect, test } from '../test';

test('the first start shows the slides once', async ({ page }) => {
  await page.goto('/');
  const onboarding = onboardingPage(page);
  await onboarding.swipeTo(3);
  await onboarding.skip.click();
  await expect(loginPage(page).next).toBeVisible();
  // The restarted app goes straight to the login page, so having seen the slides is remembered
  // without signing in.
  await page.reload();
  await expect(loginPage(page).next).toBeVisible();
});

test('a buyer signs in by mobile number and stays signed in', async ({ page, market }) => {
  // The method is taken off its object, so it must work without its this value.
  const sent = market.control.requestsTo;
  const login = loginPage(page);
  await openLogin(page);
  // Typed key by key so that the field can reject the letter. Nine digits remain, one short of the
  // ten required.
  await login.mobile.pressSequentially('90000x0000');
  await expect(login.mobile).toHaveValue('900000000');
  await login.next.click();
  await expect(page.getByText('Mobile should be equal to 10')).toBeVisible();
  expect(sent('login_app')).toEqual([]);

  await login.mobile.fill(accounts.buyer);
  await login.next.click();
  await expect(page.getByText(`+91${accounts.buyer}`)).toBeVisible();
  expect(sent('login_app')).toMatchObject([{ body: { mobile: `+91${accounts.buyer}` } }]);

  const otp = codePage(page);
  await otp.enter('9999');
  await closeAlert(page, 'Please enter a valid OTP');
  // A rejected code empties the cells, so the next one can be entered from the start.
  for (const cell of await otp.cells.all()) await expect(cell).toHaveValue('');

  await otp.enter(code);
  for (const name of ['Home', 'Message', 'Category', 'Account']) await expect(homeTab(page, name)).toBeVisible();
  // Takes the last request because the wrong code may have been sent as well.
  expect(sent('verify_otp').at(-1)?.body).toMatchObject({ otp: code, os_type: 'ANDROID', device_id: 'web' });
  await page.reload();
  await expect(homeTab(page, 'Message')).toBeVisible();
});

test('outside India the code goes to an e-mail address', async ({ page, market }) => {
  const login = loginPage(page);
  await openLogin(page);
  // Digits are entered before the country changes, so the empty e-mail field below proves that
  // they are not carried over.
  await login.mobile.fill('12');
  await login.chooseCountry('Canada');
  await expect(page.getByText('We will send one time password on this email id')).toBeVisible();
  await expect(login.email).toHaveValue('');
  await login.email.fill('Buyer@Shop.com');
  await login.next.click();
  await expect(page.getByText('Buyer@Shop.com')).toBeVisible();
  // The page shows the address as typed, while the request carries it in lower case.
  expect(market.control.requests.at(-1)).toMatchObject({
    path: 'app_login_api/login_from_email',
    body: { email: 'buyer@shop.com', country_code: '+1' },
  });
});

test('a user who forgot the password sets a new one', async ({ page, market }) => {
  const email = 'Rohan@deshpandetubes.example';
  await openLogin(page);
  await loginPage(page).withPassword.click();
  const login = passwordPage(page);
  await login.forgotten.click();
  await login.email.fill(email);
  await page.getByRole('button', { name: 'CONTINUE', exact: true }).click();
  await codePage(page).enter(code);

  const { password, confirmation, save } = newPasswordPage(page);
  // Seven characters, one below the minimum. The next attempt has eight and gets as far as the
  // comparison with the confirmation.
  await password.fill('steel12');
  await save.click();
  await expect(page.getByText('Please create password atleast 8 charector')).toBeVisible();
  await password.fill('steel123');
  await confirmation.fill('steel124');
  await save.click();
  await expect(page.getByText('Current password and Confirm password should be same')).toBeVisible();
  await confirmation.fill('steel123');
  await save.click();

  // Filling this field waits for the password page to return, so the reset has been sent by the
  // time the last request is read.
  await login.email.fill(email);
  expect(market.control.requests.at(-1)).toMatchObject({
    path: 'app_login_api/reset_password_action',
    body: { new_password: 'steel123', otp_verified: true, userid: 1001 },
  });
  await login.password.fill('steel123');
  await login.next.click();
  await expect(homeTab(page, 'Inquiry')).toBeVisible();
});

test('sign-in is blocked without the notification permission', async ({ page, market }) => {
  await openLogin(page);
  await loginPage(page).mobile.fill(accounts.buyer);
  // Refused after the login page has opened, so the app must look at the permission when Next is
  // pressed.
  await phone(page, 'push', 'refusePermission');
  await loginPage(page).next.click();
  await page.getByRole('alertdialog', { name: 'Permission Required' }).getByRole('button', { name: 'OK' }).click();
  // Accepting the dialog hands over to the phone's settings instead of continuing the sign-in.
  await expectHandOffs(page).toMatchObject([{ kind: 'settings' }]);
  expect(market.control.requestsTo('login_app')).toEqual([]);
});
