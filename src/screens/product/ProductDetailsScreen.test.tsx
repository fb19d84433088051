import { afterEach, expect, test } from '@jest/globals';
import { screen } from '@testing-library/react-native';

import { renderRoute } from '../../../test/render';
import { busy, replies, type Reply } from '../../../test/server';
import { resetStore } from '../../../test/store';
import { ProductDetailsScreen } from './ProductDetailsScreen';

afterEach(resetStore);

test.each<[string, string, Reply]>([
  ['a server error', 'Something went wrong!', busy],
  ['no response', 'Something went wrong!', () => undefined],
  ['a missing product', 'No Products/Supplier Found', { status_code: 204, msg: 'None' }],
])('%s shows "%s"', async (_, title, reply) => {
  replies['product_detail_page/'] = reply;
  renderRoute(ProductDetailsScreen, { productId: 7, source: 'CATALOG' });
  expect(await screen.findByRole('heading', { name: title })).toBeTruthy();
});
