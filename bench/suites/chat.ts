/*
 * Counts the message bubbles that re-render in a chat of 200 messages while the seller types,
 * sends a message and plays a voice note. The conversation is filled before the page signs in. The
 * three actions then run in one open chat, against the same set of marked bubbles.
 */
import { inquiryAbout, openSellerChat } from '../../e2e/pages/chat';
import { accounts } from '../../e2e/pages/signIn';
import { seededFile } from '../../marketplace/data/attachments';
import { addMessage } from '../../marketplace/model/conversations';
import { countRerenders, markMounted } from '../measure';
import { signedInPage, type Suite } from '../suite';

/** The bubble inside each row. */
const bubble = '[data-testid="message"] > div:not([role]), [data-testid="message"] > button > div';

export default (async bench => {
  const { world } = bench.marketplace;
  const inquiry = inquiryAbout(bench.marketplace, 'GI Round Pipe');
  // Fills up to 199 messages, so the voice note below is the 200th and last. Odd counts come from
  // the seller and even ones from the buyer.
  for (let count = inquiry.messages.length; count < 199; count++) {
    addMessage(world, inquiry, count % 2 ? inquiry.seller : inquiry.buyer, { text: `Message number ${count + 1}` });
  }
  const file = seededFile('voiceNote');
  addMessage(world, inquiry, inquiry.buyer, { kind: 'ATTACHMENT', file });

  const page = await signedInPage(bench, accounts.paidSeller);
  const chat = await openSellerChat(page, inquiry.rfi_id);
  await chat.input.click();
  await page.waitForTimeout(5000); // the list mounts the rows around the viewport in batches

  // Only these are counted: a row that mounts later is new, not re-rendered.
  const held = await markMounted(page, bubble);
  const rerendered = (doing: () => Promise<void>) => countRerenders(page, held, doing).then(String);

  const byLetter = await rerendered(() => chat.input.press('a'));
  const bySend = await rerendered(async () => {
    await chat.send('Sent last');
    await chat.message('Sent last').waitFor();
  });
  // Waiting for 100 keeps the whole playback inside the count. The one bubble expected is the
  // voice note's own.
  const byPlayback = await rerendered(async () => {
    await chat.press(`Open ${file.name}`);
    await page.locator('[aria-label="Playback"][aria-valuenow="100"]').waitFor();
  });

  return [
    ['Bubbles re-rendered by a letter in the composer', byLetter, '0'],
    ['Held bubbles re-rendered by a sent message', bySend, '0'],
    ['Bubbles re-rendered by a playing voice note', byPlayback, '1'],
  ];
}) satisfies Suite;
