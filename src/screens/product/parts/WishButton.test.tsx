import { expect, test } from '@jest/globals';
import { screen, waitFor } from '@testing-library/react-native';

import { press, renderScreen } from '../../../../test/render';
import { ok, receivedAt, replies } from '../../../../test/server';
import { WishButton } from './WishButton';

test.each([
  ['a new product', false, 1],
  ['a saved one whose id failed to load', true, 2],
])('"Add to wishlist" saves %s', async (_, wasSaved, requests) => {
  const path = 'restapi/add_removed_wishlist';
  let isEnable = wasSaved;
  replies[path] = () => ok([], { isEnable: (isEnable = !isEnable) });
  renderScreen(<WishButton product_id={7} source="CATALOG" />);
  press('Add to wishlist');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Remove from wishlist' })).toBeTruthy());
  expect([isEnable, receivedAt(path).length]).toEqual([true, requests]);
});
