/*
 * Walks through what users do with their account: open menu entries, edit personal and business
 * details, ask for the account to be closed and log out. The tests drive the screens through page
 * helpers and compare what is shown with what reached the marketplace, either as recorded requests
 * or as the changed account itself. Rules added to market.control make chosen requests fail.
 * Within a test the order matters, as later steps rely on screens, stored data or coach marks left
 * by earlier ones.
 */
import type { Locator } from '@playwright/test';

import { openAccountTab, openProfileEditor, pressMenuEntry } from '../pages/account';
import { back, button, closeAlert, coachMark, field, openRoute, titled, toast } from '../pages/common';
import { drawer } from '../pages/drawer';
import { accounts, code, codePage, homeTab, loginPage, signIn } from '../pages/signIn';
import { recordEvents, storage } from '../phone';
import { bodiesAt, expect, test } from '../test';

const profileMark = 'View & Edit Your Profile';

test('a menu entry shows its coach mark on the first press only', async ({ page }) => {
  await signIn(page);
  await openAccountTab(page);
  // Recording starts after the tab is open, so the exact comparison below sees the event of the
  // press alone.
  const events = await recordEvents(page);
  await pressMenuEntry(page, 'My Orvanta Profile', 'My Profile');
  await expect(coachMark(page, profileMark)).toBeVisible();
  expect(await events()).toEqual(['clicked_on_my_profile']);
  // The first press shows the mark in place of the profile; pressing the mark is what opens the
  // profile.
  await expect(titled(page, 'My Profile')).toBeHidden();

  await coachMark(page, profileMark).click();
  await expect(field(page, 'First Name*')).toHaveValue('Kavita');
  await back(page);
  // The second press has to reach the profile with no mark in between.
  await button(page, 'My Profile').click();
  await expect(field(page, 'First Name*')).toBeVisible();
});

test('an email address changes with a code', async ({ page }) => {
  await signIn(page);
  await openProfileEditor(page);
  // These are locators, looked up afresh at each use, so email still works after the editor has
  // been closed and opened again.
  const [email, update] = [field(page, 'Email'), button(page, 'Update Email')];
  await expect(email).toHaveValue('kavita.rao@mail.example');
  // The button is offered once the address differs from the saved one.
  await expect(update).toBeHidden();
  await email.fill('abc');
  await update.click();
  await expect(page.getByRole('alert')).toHaveText('Email should be valid');
  await email.fill('Kavita@New.example');
  await expect(page.getByRole('alert')).toBeHidden();
  await update.click();

  // The address was typed with capitals, and the message shows it in lower case.
  await expect(page.getByText('We have sent an OTP to kavita@new.example')).toBeVisible();
  await codePage(page).enter('9999');
  await closeAlert(page, 'Please enter a valid OTP');
  // A refused code must leave the cells empty, so that the next one can be entered from the first
  // cell.
  for (const cell of await codePage(page).cells.all()) await expect(cell).toHaveValue('');
  await codePage(page).enter(code);
  await expect(titled(page, 'Well Done!')).toBeVisible();
  await button(page, 'Back to Profile').click();
  await expect(homeTab(page, 'Home')).toBeVisible();

  // The editor reads the profile only when it opens, so wait for the reloaded one.
  await expect.poll(async () => JSON.stringify(await storage(page))).toMatch(/default_email\W+kavita@new/);
  await openProfileEditor(page);
  await expect(email).toHaveValue('kavita@new.example');
});

test("after a failed save, the browser's back button closes only the error alert", async ({ page, market }) => {
  await signIn(page);
  await openProfileEditor(page);
  const firstName = field(page, 'First Name*');
  await firstName.fill('Kavitha');
  // The rule is added once the editor is open and makes the save come back as refused.
  market.control.addRule({ match: { path: 'get_update_user_detail' }, merge: { status_code: 400, msg: 'Not saved' } });
  await button(page, 'SAVE DETAILS').click();
  await expect(page.getByRole('alertdialog')).toContainText('Not saved');
  await page.goBack();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // The typed name is still there, which shows that the first step back closed the alert and left
  // the form alone. The second step back leaves the editor.
  await expect(firstName).toHaveValue('Kavitha');
  await page.goBack();
  await expect(firstName).toBeHidden();
});

test('business details survive a failed check and are saved with a picked city', async ({ page, market }) => {
  await signIn(page);
  await openProfileEditor(page, 'Business Details');
  await button(page, 'Address Details').click();
  await field(page, 'Address Line 1*').fill('7 Market Road');
  await field(page, 'Pincode*').fill('411001');
  await button(page, 'SAVE DETAILS').click();
  // The address is filled in but the company name is not, so the check stops the save.
  await expect(page.getByRole('alert')).toHaveText('Company Name* should not be empty');
  await field(page, 'Company Name*').fill('Rao Traders');

  // The section is opened again to see that the failed check kept the values typed into it.
  await button(page, 'Address Details').click();
  await expect(field(page, 'Address Line 1*')).toHaveValue('7 Market Road');
  await expect(field(page, 'Pincode*')).toHaveValue('411001');
  await button(page, 'City: Bengaluru').click();
  await page.getByPlaceholder('Search City').fill('Pun');
  await button(page, /^Pune/).click();
  // The state is not typed in: it follows from the picked city.
  await expect(field(page, 'State')).toHaveValue('Maharashtra');
  await button(page, 'SAVE DETAILS').click();
  await expect(titled(page, 'Well Done!')).toBeVisible();
  // Given an array, toMatchObject also compares its length, so exactly one request may have been
  // sent and the failed check sent none. Fields beyond those listed are allowed.
  expect(market.control.requestsTo('update_user_document')).toMatchObject([
    { body: { co_name: 'Rao Traders', address: '7 Market Road', pincode: '411001', city: 'Pune', country: 'IN' } },
  ]);

  await button(page, 'Back to Profile').click();
  await openAccountTab(page);
  // The account tab has to show the new city without a reload.
  await expect(button(page, /^Kavita Rao.*Pune/)).toBeVisible();
});

test('a user asks to close the account', async ({ page, market }) => {
  const reason = (name: string) => page.getByRole('checkbox', { name });
  // The clock is replaced before the app starts, so that the countdown for a new code can be moved
  // on by hand later.
  await page.clock.install();
  await signIn(page);
  await openAccountTab(page);
  await pressMenuEntry(page, 'Settings', 'Delete Your Account');
  await button(page, 'Delete Account').click();

  await expect(reason('Others')).toBeVisible();
  await expect(button(page, 'Submit')).toBeHidden();
  await reason('Others').click();
  await reason('Company Closed').click();
  await button(page, 'Submit').click();
  // "Others" needs a text of its own. This first press of Submit sends nothing, as the list of
  // requests below begins with the code being asked for.
  await expect(page.getByText('Specify other reason to deactivate account')).toBeVisible();
  await button(page, 'Ok').click();
  await field(page, 'Please Specify').fill('Moving abroad');
  await button(page, 'Submit').click();

  await expect(page.getByText(/Resend Code in 0:\d\d/)).toBeVisible();
  await expect(page.getByLabel('Enter Otp')).toBeFocused();
  // The keys go to whatever has the focus, so this works because the code field takes it by
  // itself.
  await page.keyboard.type('9999');
  // The countdown is shown as 0 minutes and some seconds, so a minute is enough to end it.
  await page.clock.fastForward(60_000);
  await button(page, 'Resend Code').click();
  // Asking for a new code keeps the digits already typed: the next request still carries 9999.
  await button(page, 'Submit').click();
  await closeAlert(page, 'Please enter a valid OTP');
  await page.getByLabel('Enter Otp').fill(code);
  await button(page, 'Submit').click();

  await expect(titled(page, 'OTP Verified')).toBeVisible();
  const request = { verify_otp: true, reason: ['Others', 'Company Closed'], extra_details: 'Moving abroad' };
  // The four requests in order are the first code, the resent code, the wrong answer and the right
  // one. Both answers repeat the reasons and the text.
  expect(bodiesAt(market, 'deactivate_account')).toMatchObject([
    { send_otp: true },
    { send_otp: true },
    { ...request, otp: '9999' },
    { ...request, otp: code, device_type: 'android' },
  ]);
  await button(page, 'Ok').click();
  await expect(titled(page, /^Your account deactivation request/)).toBeVisible();
  await button(page, 'Ok').click();

  // The drawer and the account tab each have their own way to find a button, so the caller passes
  // it in. "Log Out" is awaited first because toBeHidden would also pass while the menu is still
  // closed.
  const expectNoEntry = async (menuButton: (name: string) => Locator) => {
    await menuButton('Settings').click();
    await expect(menuButton('Log Out')).toBeVisible();
    await expect(menuButton('Delete Your Account')).toBeHidden();
  };
  await drawer(page).open();
  await expectNoEntry(drawer(page).button);
  // After a reload the entry must still be missing, so the app has to remember the request or
  // learn of it again.
  await page.reload();
  await homeTab(page, 'Account').click();
  await expectNoEntry(name => button(page, name));
});

test('after a logout from the account tab the next user starts with a clean state', async ({ page }) => {
  await signIn(page);
  await openAccountTab(page);
  await pressMenuEntry(page, 'My Orvanta Profile', 'My Profile');
  // The first user uses up the coach mark, so its return for the next user at the end shows that
  // the logout cleared that memory.
  await coachMark(page, profileMark).click();
  await back(page);
  await pressMenuEntry(page, 'Settings', 'Log Out');
  await button(page, 'Yes').click();
  await expect(loginPage(page).next).toBeVisible();

  await signIn(page, accounts.freeSeller);
  await openRoute(page, { navigator: 'AccountStackNavigations', screen: 'AccountSettingScreen' });
  await expect(button(page, /^Farida Shaikh/)).toBeVisible();
  // A count of zero also rules out the name on screens that are mounted but hidden.
  await expect(page.getByText('Kavita')).toHaveCount(0);
  await pressMenuEntry(page, 'My Orvanta Profile', 'My Profile');
  await expect(coachMark(page, profileMark)).toBeVisible();
});

test('the older forms save a profile without wiping any of it', async ({ page, market }) => {
  const [account] = market.world.accounts;
  // The copy keeps the values from before, while account remains the marketplace's own object and
  // changes with each save.
  const before = { ...account };
  await signIn(page, accounts.paidSeller);
  await openRoute(page, { navigator: 'AccountStackNavigations', screen: 'UpdateProfileScreen' });
  await field(page, 'PAN Number').fill('X');
  // Clicking the other field moves the wrong PAN out of view, so seeing its message in the
  // viewport shows that the form scrolled back to it.
  await field(page, 'User Name*').click();
  await expect(field(page, 'PAN Number')).not.toBeInViewport();
  await button(page, 'Save Details').click();
  await expect(page.getByText('PAN should be alphaNumeric')).toBeInViewport();
  // The original number is put back, so that the address is the one change this form makes.
  await field(page, 'PAN Number').fill(before.pan_no);
  await field(page, 'Address*').fill('Plot 15, MIDC Bhosari');
  await button(page, 'Save Details').click();
  await expect(page.getByText('Your profile has been updated successfully')).toBeVisible();
  await button(page, 'OK').click();
  await titled(page, 'My Profile').click();
  await expect(field(page, 'First Name*')).toBeVisible();

  await openRoute(page, { navigator: 'AccountStackNavigations', screen: 'SellerBusinessDetailScreen' });
  await field(page, 'CIN').fill('U27100MH2010PTC123456');
  await field(page, 'Udhyam Number').fill(before.udhyam_adhaar);
  await button(page, 'Save Details').click();
  await expect(toast(page)).toHaveText('Profile updated successfully');
  // The whole account is compared, so a field that either form emptied or altered along the way
  // would fail the test, not just the two that were edited.
  expect(account).toEqual({ ...before, address: 'Plot 15, MIDC Bhosari', cin_no: 'U27100MH2010PTC123456' });
});
