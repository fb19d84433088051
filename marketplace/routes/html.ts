/*
 * Builds the web pages that the app opens and returns them as `Content`. `sitePage` first tries
 * the path as a product or catalogue record, then as a key of `pages`, and at last makes a title
 * from the path itself, so an unknown path still gets a page. Each way ends in `htmlPage`, which
 * escapes the title and text but inserts `details` unchanged. That argument must therefore be
 * finished HTML, such as the output of `table`.
 */
import { plans } from '../../src/constants/plans';
import { planLabel } from '../../src/utils/planLabel';
import { findProduct, findSeller } from '../model/catalogue';
import type { World } from '../model/world';
import { Content } from './route';

/**
 * Turns markup characters into numeric references, for example `<` into `&#60;`. A single pass
 * does it, so the `&` of a new reference isn't escaped again. Both kinds of quote are covered,
 * which makes the result fit for quoted attributes as well.
 */
export const escaped = (text: unknown) =>
  String(text).replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);

/**
 * Keyed by the first path segment without `.html`; the banners in `home.ts` link to
 * `trade-credit`, for instance. The entries are plain text, because `htmlPage` escapes them.
 */
const pages: Record<string, [title: string, text: string]> = {
  'trade-credit': [
    'Trade credit',
    'Buy today and pay within 90 days. Apply with your GST number and two bank statements.',
  ],
  'business-loan': ['Business loan', 'Up to ₹ 50 lakh for stock and machines, decided within two working days.'],
  'special-offers': ['Subscription plans', 'To buy a plan, open a buy trade lead and press "BUY NOW".'],
  'business-summary': ['Monthly business summary', 'Your inquiries, calls and product views of the past month.'],
  'ov-lending': ['Orvanta Lending', 'Working capital for sellers, paid back from your orders.'],
  mattersheet: ['Catalogue sheet', 'The texts and pictures that we have prepared for your catalogue.'],
  'my-orvanta': ['Google Business Listing', 'Put your company on the map, with its opening hours and photos.'],
  app: ['Orvanta', 'The marketplace for wholesale trade. Find suppliers, post what you need, sell in bulk.'],
};

const style = `
body { font: 16px/1.5 system-ui, sans-serif; margin: 0; color: #2d3840; background: #f6f7f9 }
main { max-width: 32rem; margin: 0 auto; padding: 2.5rem 1.25rem }
h1 { font-size: 1.5rem; color: #265c81 }
th { text-align: left; padding: .25rem 1rem .25rem 0; font-weight: 500; white-space: nowrap; color: #5e7384 }
button { width: 100%; margin-top: 1.5rem; padding: .75rem; border: 0; border-radius: .5rem; font: inherit; font-weight: 600; color: #fff; background: #265c81 }
`;

/**
 * The result is HTML and belongs in the `details` argument. Passed as `text`, it would be escaped
 * and its tags would show on the page.
 */
export const table = (rows: [label: string, value: string][]) =>
  `<table>${rows.map(([label, value]) => `<tr><th>${escaped(label)}</th><td>${escaped(value)}</td></tr>`).join('')}</table>`;

/** A page of the web site. `details` is HTML. */
export const htmlPage = (title: string, text: string, details = '') =>
  new Content(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>${escaped(title)}</title>
<style>${style}</style><main><h1>${escaped(title)}</h1><p>${escaped(text)}</p>${details}</main></html>`,
  );

const planTable = () => table(plans.map(plan => [planLabel(plan), `₹ ${plan.planRupess} a year, ${plan.planBuyLead}`]));

/** The public page of a product or of a seller's catalogue. */
function recordPage(kind: string, id: string, world: World) {
  // The kind is tested before the lookup, so an id under any other first segment never reaches the
  // catalogue.
  const product = kind === 'product' && findProduct(world, id);
  if (product) return htmlPage(product.name, product.description);
  const seller = kind === 'catalogue' && findSeller(world, id);
  // Without a match the result is falsy, and `sitePage` tests only for that before it falls back
  // to the fixed pages.
  return seller && htmlPage(seller.company, `Products from ${seller.city}, to order in bulk.`);
}

/** A placeholder for any web site page that the app opens. */
export function sitePage(path: string, world: World): Content {
  const parts = path.split('/');
  const [first, id] = parts;
  const found = recordPage(first, id, world);
  if (found) return found;

  // The last segment with a non-digit supplies the name, which skips a trailing id:
  // `help/contact-us.html/42` gives "contact us" and then the title "Contact us". The final
  // fallback keeps the name non-empty, since `name[0].toUpperCase()` would throw on an empty one.
  const lastName = parts.findLast(part => /\D/.test(part)) ?? '';
  const name = lastName.replace(/\.\w+$/, '').replace(/[-_]+/g, ' ') || 'Orvanta';
  const page = first.replace('.html', '');
  // `Object.hasOwn` keeps a segment such as `constructor` from finding an inherited property,
  // which couldn't be destructured as a title and text.
  const [title, text] = Object.hasOwn(pages, page)
    ? pages[page]
    : [name[0].toUpperCase() + name.slice(1), 'This page belongs to the demo web site.'];
  return htmlPage(title, text, page === 'special-offers' ? planTable() : '');
}
