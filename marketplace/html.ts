/*
 * Renders a simple HTML page for a path of the demo web site. The first segment of the path
 * selects a prepared title and text; for other paths a title is made from the last segment.
 */
import { Content } from './route';

/**
 * Replaces in a single pass, so the "&" of a new entity isn't escaped again. Undefined would come
 * out as the word "undefined", hence the fallback for the currency below.
 */
export const escaped = (text: unknown) =>
  String(text).replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);

const pages: Record<string, [title: string, text: string]> = {
  'trade-credit': [
    'Trade credit',
    'Buy today and pay within 90 days. Apply with your GST number and two bank statements.',
  ],
  'business-loan': ['Business loan', 'Up to ₹ 50 lakh for stock and machines, decided within two working days.'],
  'special-offers': ['Special offers', 'The Growth Plan for ₹ 3999 a year, with 60 buy trade leads.'],
  'business-summary': ['Monthly business summary', 'Your inquiries, calls and product views of the past month.'],
  'ov-lending': ['Orvanta Lending', 'Working capital for sellers, paid back from your orders.'],
  'ov-payments': ['Online payment', 'Check the amount and choose how you would like to pay.'],
  mattersheet: ['Catalogue sheet', 'The texts and pictures that we have prepared for your catalogue.'],
  app: ['Orvanta', 'The marketplace for wholesale trade. Find suppliers, post what you need, sell in bulk.'],
};

const style = `
body { font: 16px/1.5 system-ui, sans-serif; margin: 0; color: #2d3840; background: #f6f7f9 }
main { max-width: 32rem; margin: 0 auto; padding: 2.5rem 1.25rem }
h1 { font-size: 1.5rem; color: #265c81 }
th { text-align: left; padding: .25rem 1rem .25rem 0; font-weight: 500; color: #5e7384 }
`;

/** A placeholder for any web site page that the app opens: a title, a text and the amount from the query. */
export function sitePage(path: string, query: Record<string, string | undefined>): Content {
  const [first, ...rest] = path.split('/');
  // "help/terms_of-use.html" gives "terms of use". A trailing slash falls back to the first
  // segment, and the final default keeps name[0] defined for an empty path.
  const name = (rest.at(-1) || first).replace(/\.\w+$/, '').replace(/[-_]+/g, ' ') || 'Orvanta';
  // Checking own keys only keeps a path such as "constructor" from matching an inherited property.
  const [title, text] = Object.hasOwn(pages, first)
    ? pages[first]
    : [name[0].toUpperCase() + name.slice(1), 'This page belongs to the demo web site.'];
  // Already markup with its values escaped, so it goes into the page as it is. An amount of "0" is
  // still shown, because it is a non-empty string.
  const amount = query.amount
    ? `<table><tr><th>Amount</th><td>${escaped(query.currency ?? '')} ${escaped(query.amount)}</td></tr></table>
       <p>Nothing is charged in the demo.</p>`
    : '';
  return new Content(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>${escaped(title)}</title>
<style>${style}</style><main><h1>${escaped(title)}</h1><p>${escaped(text)}</p>${amount}</main></html>`,
  );
}
