/*
 * Measures the paid seller's product screens with large stocks. The steps share one page and build
 * on each other: the product list is scrolled, its last row opens a sheet, and the sheet leads to
 * the form with 30 fields. The stock is then replaced for the screen of minimum quantities. Apart
 * from the scrolling work, each figure counts elements that should stay untouched by an action
 * elsewhere.
 */
import { myProductsPage, productForm } from '../../e2e/pages/catalog';
import { back, button, openRoute } from '../../e2e/pages/common';
import { accounts } from '../../e2e/pages/signIn';
import type { World } from '../../marketplace/model/world';
import { targets } from '../../src/navigation/targets';
import { countRerenders, workOf } from '../measure';
import { pager, signedInPage, type Suite, times } from '../suite';

/** Gives the paid seller `count` approved products, all in the first catalogue. */
function stock(world: World, count: number) {
  // The first product is both the template and the source of the seller. That seller's other
  // products are dropped and the copies go first, so a second call finds `Steel Pipe 0` as its
  // template and replaces the earlier stock instead of adding to it.
  const [model] = world.products;
  const copies = Array.from({ length: count }, (_, index) => ({
    ...model,
    id: 1e6 + index,
    name: `Steel Pipe ${index}`,
  }));
  world.products = [...copies, ...world.products.filter(({ seller }) => seller !== model.seller)];
}

const thirtyFields = Array.from({ length: 30 }, (_, index) => ({
  form_name: `field_${index}`,
  label: `Field ${index}`,
  form_field_type: 'TEXT',
}));

export default (async bench => {
  const { world, control } = bench.marketplace;
  stock(world, 300);
  const page = await signedInPage(bench, accounts.paidSeller);
  await openRoute(page, targets.myProducts);
  const products = myProductsPage(page);
  // The list starts on the featured products if it opens before the catalogues have arrived.
  await button(page, 'Product type').click();
  await button(page, /Catalog Products/).click();
  // The sheet must be gone before the list is used.
  await page.getByText('Select Product Type').waitFor({ state: 'detached' });
  await products.options('Steel Pipe 0').waitFor();

  // A span runs from one page's request to another's, so both cover three pages.
  const scrollToPage = pager(page, 'restapi/product_listing');
  await scrollToPage(2);
  const early = await workOf(page, () => scrollToPage(5));
  await scrollToPage(8);
  const late = await workOf(page, () => scrollToPage(11));

  // Names count from 0, so this is the last of the 300.
  const lastRow = products.options('Steel Pipe 299');
  await lastRow.scrollIntoViewIfNeeded();
  await page.waitForTimeout(2000);
  // A dispatched event moves no pointer and scrolls nothing, so the count holds only what the
  // click itself causes.
  const bySheet = await countRerenders(page, '[role="listitem"]', () => lastRow.dispatchEvent('click'));

  // The form takes its fields from this response, so the rule must be in place before the editor
  // opens.
  const data = { Price_And_Quantity: { fields_labels: thirtyFields } };
  control.addRule({ match: { path: 'get_product_custom_field' }, response: { body: { status_code: 200, data } } });
  await button(page, 'Edit Product Details').click();
  const form = productForm(page);
  await form.next.click();
  await form.field('Field 0').focus();
  // The field being typed in has to re-render and is left out.
  const otherFields = 'textarea:not([aria-label="Field 0"])';
  const byLetter = await countRerenders(page, otherFields, () => page.keyboard.press('a'));
  await back(page);

  // Changes only the marketplace; the screen opened next requests the smaller stock.
  stock(world, 200);
  await openRoute(page, { navigator: 'AccountStackNavigations', screen: 'ManageMoqsScreen' });
  await page.getByRole('group', { name: 'Steel Pipe 0' }).getByLabel('Quantity').focus();
  await page.waitForTimeout(2000);
  const otherRows = '[role="group"][aria-label^="Steel Pipe"]:not([aria-label="Steel Pipe 0"])';
  const byDigit = await countRerenders(page, otherRows, () => page.keyboard.press('5'));

  return [
    ['Work for pages 8 to 10 of 300 own products', `${times(late, early)} that for pages 2 to 4`, '1.0 times'],
    ["Rows re-rendered by opening a product's sheet", String(bySheet), '0'],
    ['Other fields re-rendered by a letter in a form of 30', String(byLetter), '0'],
    ['Other rows re-rendered by a digit among 200 minimum quantities', String(byDigit), '0'],
  ];
}) satisfies Suite;
