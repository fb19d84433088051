/*
 * Tests the support page as a buyer, who can report an issue, and as a seller, who can also book
 * and delete calls. Each test signs in, opens the page by its route and works through a form,
 * including its refusals. Failures are injected midway to show that entered values survive until a
 * second attempt, whose recorded body is then compared in full.
 */
import type { Page } from '@playwright/test';

import { dayText } from '../../marketplace/data/time';
import { back, button, choose, closeAlert, field, openRoute, titled, toast } from '../pages/common';
import { accounts, signIn } from '../pages/signIn';
import { bodiesAt, expect, test } from '../test';

async function openSupport(page: Page, account: string) {
  await signIn(page, account);
  await openRoute(page, { navigator: 'AccountStackNavigations', screen: 'NewServiceRequestSupportScreen' });
}

test('a buyer reports an issue', async ({ page, market }) => {
  const description = field(page, 'Description(Min 75 and max 400 character)');
  await openSupport(page, accounts.buyer);
  await expect(button(page, 'Report an Issue')).toBeVisible();
  // Follows a check that the page has rendered, since a count of zero would also hold on a blank
  // page.
  await expect(button(page, /Appointment/)).toHaveCount(0);
  await button(page, 'Report an Issue').click();

  await button(page, 'Submit').click();
  await expect(page.getByRole('alert')).toHaveText('Issue Type should not be empty');
  await choose(page, page.getByRole('combobox', { name: 'Issue Type' }), 'Listing');
  // The counter includes the trailing space and reads 75, yet submitting is refused: the length
  // check does not count that space, leaving 74.
  await description.fill(`${'x'.repeat(74)} `);
  await expect(page.getByText('75/400')).toBeVisible();
  await button(page, 'Submit').click();
  await expect(page.getByRole('alert')).toContainText('should not be smaller than 75.');

  await description.fill('x'.repeat(75));
  // Fails one submission only. The second press sends the form again without anything being
  // refilled.
  market.control.addRule({ match: { path: 'ov_assistance_new', method: 'POST' }, response: { http: 500 }, times: 1 });
  await button(page, 'Submit').click();
  await closeAlert(page, 'Something went wrong!');
  await button(page, 'Submit').click();
  await closeAlert(page, 'Our team will call you');
  await expect(button(page, 'Report an Issue')).toBeVisible();
  // Index 0 is the attempt that failed, so index 1 is the repeat that was accepted.
  expect(bodiesAt(market, 'ov_assistance_new')[1]).toEqual({
    profile_id: 5003,
    name: 'Kavita Rao',
    mobile: '+919000000003',
    email: 'kavita.rao@mail.example',
    co_name: '',
    message: 'x'.repeat(75),
    issue_type: 'Listing',
  });
});

test('a seller books a call, and keeps the choices through a token refresh', async ({ page, market }) => {
  // Days are counted from zero, in step with dayText: choosing day(2) gives the meeting date
  // dayText(2) below.
  const day = (index: number) => page.getByRole('radiogroup', { name: 'Day' }).getByRole('radio').nth(index);
  const option = (name: string) => page.getByRole('radio', { name });
  const book = button(page, 'Book an Appointment');
  await openSupport(page, accounts.paidSeller);
  // The pattern matches a name that starts with "Report an Issue" or ends with "Appointment",
  // which makes three buttons for a seller.
  await expect(button(page, /^Report an Issue|Appointment$/)).toHaveCount(3);
  await book.click();

  await expect(option('Neha Kapoor')).toBeChecked();
  await option('Sales Team').click();
  await day(1).click();
  await expect(option('03 PM-05 PM')).toBeDisabled();
  await option('12 PM-02 PM').click();
  await day(2).click(); // that slot is taken on this day
  // Changing to a day on which the chosen slot is taken drops the choice, and the booking button
  // stays hidden until a free slot is picked.
  await expect(book).toBeHidden();
  await option('10 AM-12 PM').click();
  await book.click();
  await expect(toast(page)).toHaveText('Please add description');

  await field(page, 'Add more description').fill('Upgrade my plan');
  // Expired just before booking, so the first press fails with an alert while the form is already
  // filled in.
  market.control.expireTokens();
  await book.click();
  await closeAlert(page, 'Something went wrong!');
  // The account managers are requested a second time after the failure. Waiting for that makes
  // sure the choices are tested against the reloaded list.
  await expect.poll(() => market.control.requestsTo('sales-account-manager').length).toBe(2);
  await expect(option('Neha Kapoor')).toBeVisible();
  await book.click();
  await expect(page.getByText(/successfully booked on \w+ \d\d, \d{4} at 10 AM-12 PM/)).toBeVisible();
  // The choices made before the failure must all arrive: "10 AM-12 PM" becomes the hours 10 and
  // 12, and "Sales Team" becomes SALES with its own user id.
  expect(bodiesAt(market, 'create_slot_bookings').at(-1)).toEqual({
    profile_id: 5001,
    start_time_slot: 10,
    end_time_slot: 12,
    call_purpose: 'Upgrade my plan',
    call_medium: 'Call',
    meeting_date: dayText(2),
    appointment_for: 'SALES',
    user_id: 77,
  });

  await button(page, 'Go to My Appointment').click();
  await expect(page.getByText('Upgrade my plan')).toBeVisible();
  // Going back skips the finished booking form and returns to the support page.
  await back(page);
  await expect(titled(page, 'Service Request & Support')).toBeVisible();
});

test('a seller deletes the last completed call', async ({ page, market }) => {
  const { appointments } = market.world;
  // Changes the array in place, because the marketplace holds this same array and would not see a
  // new one. The arguments are evaluated before splice removes anything, so appointments[1] can
  // still be read.
  appointments.splice(0, appointments.length, { ...appointments[1], sno: '502' });
  const deletions = () => market.control.requestsTo('update_slot_booking_status');
  await openSupport(page, accounts.paidSeller);
  await button(page, 'My Appointment').click();

  await button(page, /^Delete Questions/).click();
  await button(page, 'No').click();
  await button(page, /^Delete Questions/).click();
  // Answering "No" and then opening the question again must not have sent anything.
  expect(deletions()).toEqual([]);
  await button(page, 'Yes,Delete').click();
  await expect(toast(page)).toHaveText('Appointment deleted');
  // The string '502' given to the record above is sent as a number.
  expect(deletions()).toMatchObject([
    { body: { slot_booking_sno: 502, slot_booking_status: 'DELETE', user_id: 1001 } },
  ]);

  // The deleted call was the sole appointment, so the list gives way to its empty state.
  await expect(titled(page, 'No Appointment Available')).toBeVisible();
  await button(page, 'Book an Appointment').click();
  await expect(titled(page, 'Why you need a meeting')).toBeVisible();
});
