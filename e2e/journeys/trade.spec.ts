/*
 * Runs journeys between two users, each in an app of their own, against one marketplace. What one
 * side sends, be it an inquiry, a requirement, a message, a file or a product, must turn up on the
 * other side. The order of steps matters: the receiving user signs in or opens the list after the
 * sender's step is confirmed, so the data is there when it loads.
 */
import type { Page } from '@playwright/test';

import { myProductsPage, productForm } from '../pages/catalog';
import { chatPage } from '../pages/chat';
import { back, button, choose, coachMark, pickPhoto, scrollUntil, tab, text, titled } from '../pages/common';
import { exploreAsBuyer, openFromDrawer } from '../pages/drawer';
import { homePage } from '../pages/home';
import { inboxPage } from '../pages/inbox';
import { leadsPage } from '../pages/leads';
import { inquirySheet, productPage } from '../pages/product';
import { requirementForm, requirementRows } from '../pages/requirements';
import { listingPage, searchPage } from '../pages/search';
import { accounts, homeTab, signIn } from '../pages/signIn';
import { expect, test } from '../test';

// Two apps start in each journey.
test.slow();

/**
 * Relies on the list putting the latest conversation first. The locator is resolved again at each
 * use, so it follows changes in the list.
 */
const newestConversation = (page: Page) => requirementRows(page).first();

test("an inquiry reaches the product's seller, and the reply with its file reaches the sender", async ({
  page: sender,
  otherPage: seller,
}) => {
  await signIn(sender, accounts.paidSeller);
  // A seller's account sends this inquiry, so it first switches to the buyer view, where the
  // Message tab used later exists.
  await exploreAsBuyer(sender);
  await searchPage(sender).open();
  await searchPage(sender).search('jaipuri quilt cover');
  // The exact match passes over cards whose longer names merely contain these words.
  await listingPage(sender).cards.getByText('Jaipuri Quilt Cover', { exact: true }).first().click();
  await productPage(sender).inquire.click();
  await sender.getByLabel('Quantity*').fill('750');
  await inquirySheet(sender).submit.click();
  // Confirms that the inquiry is stored before the other app signs in and loads its inbox.
  await expect(sender.getByText('Inquiry Submitted successfully!')).toBeVisible();

  await signIn(seller, accounts.freeSeller);
  await inboxPage(seller).open();
  // The row's accessible name starts with the sender and goes on to mention the product, which
  // ties this conversation to the inquiry just sent.
  await seller.getByRole('button', { name: /^Rohan Deshpande.*Jaipuri Quilt Cover/ }).click();
  const sellersChat = chatPage(seller);
  await expect(titled(seller, 'Rohan Deshpande')).toBeVisible();
  // The inquiry's quantity arrives as a chat message, without the sender having opened a chat.
  await expect(sellersChat.message('Quantity: 750')).toBeVisible();
  await sellersChat.send('Our offer is attached.');
  await expect(sellersChat.message('Our offer is attached.')).toBeVisible();
  await sellersChat.attach('offer.txt', 'text/plain', 'Rs 640 a piece');
  await expect(sellersChat.message('offer.txt')).toBeVisible();

  // The sheet has stayed open in the sender's app since the inquiry was submitted.
  await inquirySheet(sender).exploreSeller.click();
  await expect(titled(sender, 'Top Products & Services')).toBeVisible();
  // One landmark for each step back, in the reverse order of the way in: product, results, search,
  // home.
  const wayBack = [
    productPage(sender).inquire,
    listingPage(sender).search,
    searchPage(sender).field,
    homePage(sender).search,
  ];
  for (const landmark of wayBack) {
    await back(sender);
    await expect(landmark).toBeVisible();
  }
  await homeTab(sender, 'Message').click();
  await coachMark(sender, 'Keep a Track of Your Conversations').click();
  await expect(newestConversation(sender)).toContainText('Shaikh Home Textiles');
  await newestConversation(sender).click();
  const sendersChat = chatPage(sender);
  await expect(titled(sender, 'Farida Shaikh')).toBeVisible();
  await expect(sendersChat.message('Our offer is attached.')).toBeVisible();
  // The wait starts before the press and is awaited afterwards. Starting it later could miss a
  // popup that opens at once.
  const popup = sender.waitForEvent('popup');
  await sendersChat.press('Open offer.txt');
  // The text given to attach comes back unchanged, so the content has made the trip as well as the
  // file name.
  await expect((await popup).locator('pre')).toHaveText('Rs 640 a piece');
});

test("a requirement reaches a paid seller's buy leads, and the seller's message reaches the poster", async ({
  page: poster,
  otherPage: seller,
}) => {
  await signIn(poster, accounts.freeSeller);
  await poster.getByRole('button', { name: 'OV Services', disabled: false }).click();
  await coachMark(poster, 'OV Services Launch').click();
  await poster.getByRole('dialog').getByRole('button', { name: 'Post Buy Requirement' }).click();
  const form = requirementForm(poster);
  await form.name.fill('Curtain Pipes');
  await form.chooseAmount('500', 'Bags');
  await form.submit.click();
  await expect(poster.getByText('Your requirement has been posted')).toBeVisible();

  await signIn(seller, accounts.paidSeller);
  await leadsPage(seller).open();
  // Filtered by the requirement's name, since other leads may be listed. The same locator is used
  // again after the seller returns to this page.
  const lead = leadsPage(seller).cards.filter({ hasText: 'Curtain Pipes' });
  await expect(lead).toContainText('500 Bags');
  await lead.getByRole('button', { name: 'Chat with Buyer' }).click();
  await expect(titled(seller, 'Farida Shaikh')).toBeVisible();
  await chatPage(seller).send('We can deliver next week.');
  await expect(chatPage(seller).message('We can deliver next week.')).toBeVisible();

  await poster.goBack();
  await openFromDrawer(poster, 'Leads & Inquiries', 'My Requirements');
  // The poster sees the seller's company name in the list, but the contact's own name as the title
  // of the chat.
  await expect(newestConversation(poster)).toContainText('Deshpande Steel Tubes');
  await expect(newestConversation(poster)).toContainText('We can deliver next week.');
  await newestConversation(poster).click();
  await expect(titled(poster, 'Rohan Deshpande')).toBeVisible();
  await expect(chatPage(poster).button('Call')).toBeHidden();
  await chatPage(poster).send('Please send a sample first.');
  // An array must match in page order, so this also checks that the newest message comes first in
  // the document.
  await expect(chatPage(poster).messages).toContainText(['Please send a sample first.', 'We can deliver next week.']);

  // Leaves the chat and opens it again from the lead, which must lead to the same conversation,
  // now with the poster's reply.
  await back(seller);
  await lead.getByRole('button', { name: 'Chat with Buyer' }).click();
  await expect(chatPage(seller).message('Please send a sample first.')).toBeVisible();
});

test("a new product is listed in My Products and on its seller's page, and a buyer's search finds it", async ({
  page: seller,
  otherPage: buyer,
}) => {
  const name = 'bath towel';
  await signIn(seller, accounts.freeSeller);
  await openFromDrawer(seller, 'Manage Product', 'Add New Product');
  const form = productForm(seller);
  await form.field('Product Name *').fill(name);
  // The typed text brings up suggestions, and one is picked before the rest of the step is filled
  // in.
  await form.suggestions.first().click();
  await form.field('Product Description *').fill('Dries quickly');
  await form.field('Product Code *').fill('WW-1');
  await choose(seller, form.dropDown('Select Category'), 'Towels');
  await pickPhoto(seller, button(seller, 'GALLERY'));
  // Waits until the chosen photo is shown before leaving this step of the form.
  await expect(form.preview).toBeVisible();
  // The form has three steps, and the price, quantity and unit fields are filled in on the second.
  await form.next.click();
  await form.field('Price*').fill('437');
  await form.field('Minimum Order Quantity*').fill('60');
  await choose(seller, form.dropDown('Unit'), 'Piece');
  await form.next.click();
  await choose(seller, form.dropDown('Condition*'), 'New');
  await form.submit.click();

  // The entered 437 as the app displays it. The price, rather than the name, identifies the new
  // product in the three places checked below.
  const price = '₹ 437';
  await button(seller, 'Go to my Products').click();
  const row = myProductsPage(seller).rows.filter({ hasText: price });
  await expect(row).toContainText(name);
  // The product is already approved when the list opens, so no separate step is needed before a
  // buyer searches for it.
  await expect(row).toContainText('Approved');

  await back(seller);
  await openFromDrawer(seller, 'My Orvanta Profile', 'My Business Details');
  await tab(seller, 'Product').click();
  await expect(titled(seller, 'Top Products & Services')).toBeVisible();
  await expect(text(seller, price)).toBeVisible();

  await signIn(buyer, accounts.buyer);
  await searchPage(buyer).open();
  await searchPage(buyer).search(name);
  await expect(listingPage(buyer).cards.first()).toBeVisible();
  const offer = text(buyer, price).first();
  // The offer may lie further down the results. The short timeout makes a failed check give up
  // quickly, so that scrolling can continue.
  await scrollUntil(buyer, () => expect(offer).toBeVisible({ timeout: 200 }), 400);
  await offer.click();
  // Combines the 60 and the unit "Piece" entered on the form's second step, showing that the buyer
  // has opened the same product.
  await expect(text(buyer, 'Minimum order quantity - 60 Piece')).toBeVisible();
});
