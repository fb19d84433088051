import { expect, test } from '@jest/globals';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { setBasicDetailsResponse, setPostCustomFieldResponse, setSellerCatalog } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { buyer, freeSeller, market, seller } from '../../../../test/market';
import { picker } from '../../../../test/picker';
import { press, pressText } from '../../../../test/render';
import {
  busy,
  choose,
  gone,
  idle,
  navigation,
  once,
  openScreen,
  sentTo,
  signInAs,
  type,
} from '../../../../test/sellerScreen';
import { renewTokens, shownError } from '../../../../test/store';
import { AddNewProductScreen } from './AddNewProductScreen';

const [detailPath, savePath, fieldsPath] = ['get_product_details', 'enhancement_product', 'get_product_custom_field'];
const categoriesPath = 'get_keyword_cat_data_test';
const catalogId = 50010;
const sheetTitle = 'Select Product Type';
const paidProduct = (name: string) => market.world.products.find(row => row.seller === 5001 && row.name === name)!;

async function signInWithCatalogs() {
  await signInAs(seller);
  appStore.dispatch(setSellerCatalog([0, 1].map(n => ({ catalog_id: catalogId + n, catalog_url: `site ${n}` }))));
}

async function edit(name: string) {
  await signInWithCatalogs();
  const { id: productId, source } = paidProduct(name);
  openScreen(AddNewProductScreen, { from: 'list', productId, source, catalogId, isCatalog: source === 'CATALOG' });
  await screen.findByDisplayValue(name);
  await idle();
}

async function saveAndReach(heading: string) {
  press('Save & Next');
  await screen.findByRole('heading', { name: heading });
}

function expectRefusal(message: string) {
  press('Save & Next');
  expect(screen.getByRole('alert')).toHaveTextContent(message);
}

test('checks the fields in order, then adds one product whatever an earlier opening left behind', async () => {
  await signInAs(freeSeller);
  appStore.dispatch(setBasicDetailsResponse({ status_code: 200, data: { product_id: 70001 } }));
  appStore.dispatch(setPostCustomFieldResponse({ success: true }));
  openScreen(AddNewProductScreen);

  expectRefusal('Please enter product name');
  type('Product Name *', 'towel ');
  expectRefusal('Product name should be 2 word');
  type('Product Name *', 'bath towel');
  fireEvent.press((await screen.findAllByText(/^bath towel/i))[0]);
  expectRefusal('Please enter description');
  type('Product Description *', 'Pile <5 mm or >2');
  expectRefusal('Please enter product code');
  type('Product Code *', 'T-1');
  expectRefusal('Please select category');
  await choose('Select Category', 'Towels');
  expectRefusal('Please add image');
  press('GALLERY');
  await gone('Please add image');

  press('Save & Next');
  await saveAndReach('Stock & Pricing');
  expect(sentTo(savePath)).toHaveLength(1);
  expect(sentTo(savePath)[0].query).toEqual({});
  expect(sentTo(savePath)[0].body).toMatchObject({ product_desc: 'Pile <5 mm or >2', image: picker.base64 });
  expect(navigation.replace).not.toHaveBeenCalled();
});

test('a typed name gets its categories too, and a picked suggestion replaces them', async () => {
  await signInAs(freeSeller);
  openScreen(AddNewProductScreen);
  type('Product Name *', 'Woollen Blanket');
  fireEvent(screen.getByLabelText('Product Name *'), 'blur');
  await waitFor(() => expect(sentTo(categoriesPath)).toHaveLength(1));

  type('Product Name *', 'Bath Towel');
  await choose('Select Category', 'Towels');
  fireEvent.press((await screen.findAllByText(/^bath towel/i))[0]);
  ['Product Description *', 'Product Code *'].forEach(label => type(label, 'T-1'));
  expectRefusal('Please select category');
  await choose('Select Category', 'Towels');
  expect(sentTo(categoriesPath).map(({ body }) => body.product_name)).toEqual([
    'Woollen Blanket',
    'Bath Towel',
    expect.stringMatching(/^bath towel/),
  ]);
});

test('a save without a catalogue reopens the sheet, and a changed choice empties what depends on it', async () => {
  await signInWithCatalogs();
  openScreen(AddNewProductScreen, { isCatalog: true });
  press('Close');
  await gone(sheetTitle);
  press('Save & Next');
  pressText('site 0');
  await gone(sheetTitle);
  ['Product Name *', 'Product Description *', 'Product Code *'].forEach(label => type(label, 'Steel bar'));

  await choose('Select Category', 'Bars & Sheets');
  await screen.findByText('Select Private Category *');
  await choose('Select Private Category', 'TMT Bars');
  await choose('Select Category', 'Copper & Brass');
  expectRefusal('Please select private category');

  press('Product type');
  pressText('site 1');
  await gone(sheetTitle);
  expectRefusal('Please select category');
  expect(sentTo(savePath)).toEqual([]);
});

test('a stored featured product offers no other kind, and its image URL and markup stay as they are', async () => {
  Object.assign(paidProduct('Slit Steel Coil'), { description: '<b>Slit</b> to width', image: 'http://host/a.png' });
  await edit('Slit Steel Coil');
  expect(screen.getByDisplayValue('Slit to width')).toBeTruthy();
  await gone(sheetTitle);
  await gone('Change');

  await saveAndReach('Stock & Pricing');
  expect(sentTo(savePath)[0].body).toStrictEqual({
    product_name: 'Slit Steel Coil',
    product_code: expect.any(String),
    product_desc: '<b>Slit</b> to width',
    category: 10202,
    brand_name: 'Deshpande',
    source: 'FEATUREDPRODUCT',
  });
});

test('a stored catalogue product is offered catalogues only', async () => {
  await edit('GI Round Pipe');
  press('Product type');
  expect(screen.getAllByText('Catalog Products')).toHaveLength(2);
  expect(screen.queryByText('Featured Products')).toBeNull();
});

test('the product type cannot change while a save is pending', async () => {
  await edit('GI Round Pipe');
  press('Save & Next');
  press('Product type');
  expect(screen.queryAllByText(sheetTitle)).toHaveLength(0);
  await screen.findByRole('heading', { name: 'Stock & Pricing' });
});

test('a category list that fails to load offers a retry', async () => {
  await signInWithCatalogs();
  once('GET', 'get_private_category', { drop: true });
  openScreen(AddNewProductScreen, { isCatalog: true, catalogId });
  fireEvent.press(await screen.findByText('Retry'));
  await waitFor(() => expect(appStore.getState().productReducer.sellerCategory).not.toEqual([]));

  once('GET', 'get_private_category', { drop: true });
  await choose('Select Category', 'Bars & Sheets');
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('Select Private Category *');
  await choose('Select Private Category', 'TMT Bars');
});

test('Pricing follows the chosen category, also back to the stored one', async () => {
  await edit('Fe 550 TMT Bar, 8 mm');
  for (const category of ['Steel Sheets', 'TMT Bars']) {
    await choose('Select Private Category', category);
    await saveAndReach('Stock & Pricing');
    press('Previous');
    await screen.findByText('Select Private Category *');
  }
  await saveAndReach('Stock & Pricing');
  await saveAndReach('Trade Information');
  press('Submit');

  await waitFor(() => expect(navigation.replace).toHaveBeenCalledWith('AddProductSucessScreen', { from: 'list' }));
  expect(sentTo(fieldsPath, 'GET').map(({ query }) => query.category_id)).toEqual(['10201', '10202', '10201']);
  const [{ query, body }] = sentTo(fieldsPath);
  expect(query.category_id).toBe('10201');
  expect(body.custom_fields).toHaveProperty('grade', 'Fe 500D');
  expect(body.custom_fields).not.toHaveProperty('thickness');
});

test('a product without a stored category moves on once one is chosen', async () => {
  once('GET', detailPath, {
    response: {
      body: {
        status_code: 200,
        data: [
          {
            product_id: paidProduct('Slit Steel Coil').id,
            source: 'FEATUREDPRODUCT',
            product_name: 'Slit Steel Coil',
            product_description: 'Slit',
            product_code: 'S-1',
            product_image: 'https://host/a.png',
            business_kws_id: 0,
          },
        ],
      },
    },
  });
  await edit('Slit Steel Coil');
  await choose('Select Category', 'Steel Sheets');
  await saveAndReach('Stock & Pricing');
});

test('without pricing fields only the stored category leads to Pricing, also once it is chosen again', async () => {
  market.control.addRule({
    match: { method: 'GET', path: fieldsPath },
    merge: { data: { Price_And_Quantity: null } },
  });
  await edit('Fe 550 TMT Bar, 8 mm');
  await saveAndReach('Stock & Pricing');
  press('Previous');

  await screen.findByText('Select Private Category *');
  await choose('Select Private Category', 'Steel Sheets');
  press('Save & Next');
  await waitFor(() => expect(sentTo(fieldsPath, 'GET')).toHaveLength(2));
  await idle();
  await choose('Select Private Category', 'TMT Bars');
  await saveAndReach('Stock & Pricing');
});

test('a stored category without any custom fields leads to Pricing, a newly chosen one shows the message', async () => {
  market.control.addRule({
    match: { method: 'GET', path: fieldsPath },
    response: { body: { status_code: 204, msg: 'No fields' } },
  });
  await edit('Fe 550 TMT Bar, 8 mm');
  expect(shownError()).toBeNull();
  await saveAndReach('Stock & Pricing');
  press('Previous');

  await screen.findByText('Select Private Category *');
  await choose('Select Private Category', 'Steel Sheets');
  press('Save & Next');
  await waitFor(() => expect(shownError()).toBe('No fields'));
});

test('a failed read shows the error popup and no form to save', async () => {
  await signInAs(seller);
  once('GET', detailPath, busy);
  openScreen(AddNewProductScreen, { from: 'list', productId: paidProduct('Slit Steel Coil').id });
  await screen.findByText('Service busy');
  press('OK');
  expect(screen.queryByText('Save & Next')).toBeNull();
  press('Retry');
  await screen.findByDisplayValue('Slit Steel Coil');
  await idle();
});

test.each([
  ['a refused save', 'POST', savePath, busy, 'Service busy'],
  ['a save without response', 'POST', savePath, { drop: true as const }, 'Something went wrong!'],
  ['missing fields', 'GET', fieldsPath, { response: { http: 500 } }, 'Something went wrong!'],
])('%s gives one message and keeps the input through new tokens', async (_, method, path, rule, message) => {
  await edit('Fe 550 TMT Bar, 8 mm');
  type('Brand Name', 'Tiscon');
  await choose('Select Private Category', 'Steel Sheets');
  once(method, path, rule);
  press('Save & Next');
  await waitFor(() => expect(shownError()).toBe(message));
  await idle();

  await renewTokens();
  await saveAndReach('Stock & Pricing');
  const [first, second] = sentTo(savePath);
  expect(second).toMatchObject({ query: first.query, body: { brand_name: 'Tiscon', private_category_id: 10202 } });
});

test('a post without `success` is a failure', async () => {
  await edit('GI Round Pipe');
  await saveAndReach('Stock & Pricing');
  await saveAndReach('Trade Information');
  once('POST', fieldsPath, { merge: { success: false, msg: '' } });
  press('Submit');
  await waitFor(() => expect(shownError()).toBe('Something went wrong!'));
  await idle();
  expect(navigation.replace).not.toHaveBeenCalled();
});

test('a buyer is asked to complete the profile and leaves', async () => {
  await signInAs(buyer);
  openScreen(AddNewProductScreen);
  press('Cancel');
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
