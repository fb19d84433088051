import { expect, test } from '@jest/globals';
import { screen } from '@testing-library/react-native';

import { navigation, renderScreen } from '../../../test/render';
import { busy, ok, replies } from '../../../test/server';
import { MyWishlistScreen } from './MyWishlistScreen';

test('each row shows as saved, even if the request for the saved ids fails', async () => {
  const rows = [7, 8].map(product_id => ({ product_uniq_id: `u${product_id}`, product_data: { product_id } }));
  replies['restapi/get_wishlist'] = ({ query }) => (query.details_type ? ok(rows) : busy);
  renderScreen(<MyWishlistScreen navigation={navigation} route={{} as never} />);
  expect(await screen.findAllByRole('button', { name: 'Remove from wishlist' })).toHaveLength(2);
});
