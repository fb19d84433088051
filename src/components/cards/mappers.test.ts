import { expect, test } from '@jest/globals';

import { images } from '@/constants/images';
import type { ProductDataItem } from '@/services/home';
import type { IlclItem, ListingItem } from '@/services/product';
import * as to from './mappers';
import type { ProductCardRecord } from './records';

const item = (changed?: Partial<ProductDataItem['product_data']>): ProductDataItem => ({
  product_uniq_id: 'u7',
  product_data: {
    product_id: 7,
    product_name: 'Pipe',
    long_tail_prod_name: 'Steel pipe of any length',
    product_image: 'https://pictures/7',
    moq: 100,
    default_mobile: '900',
    mask_number: '1800',
    pin: 42,
    has_veriseal: 1,
    super_seller: 1,
    ...changed,
  },
});
const leader = (changed?: Partial<IlclItem>): IlclItem => ({ id: 1, prod_data: { product_id: 7 }, ...changed });
const found = (changed?: Partial<ListingItem>): ListingItem => ({ product_id: 7, ...changed });
const unit = (minimum_quantity?: string, unit_measure?: string) => ({
  custom_field_dict: {
    minimum_quantity: minimum_quantity ? { value: minimum_quantity } : undefined,
    unit_measure: unit_measure ? { value: unit_measure } : undefined,
  },
});

test.each<[string, ProductCardRecord, Record<string, unknown>]>([
  [
    'a saved product shows its long name and its minimum with the unit',
    to.wishToCard(item({ unit: 'Piece' })),
    { _id: 'u7', description: 'Steel pipe of any length', mText: '100 Piece', mobileNumber: '900' },
  ],
  ['a saved product may lack the unit', to.wishToCard(item()), { mText: 100, isSuperSeller: false }],
  [
    'a saved product may lack the minimum',
    to.wishToCard(item({ moq: undefined, unit: 'Piece' })),
    { mText: undefined },
  ],
  [
    'a product beside the opened one is called by the masked number',
    to.similarToCard(item()),
    { description: 'Steel pipe of any length', default_mobile: '1800,42' },
  ],
  ['more from the seller', to.moreFromSellerToCard(item()), { description: 'Pipe', default_mobile: '1800,42' }],
  [
    "a category's product",
    to.categoryRowToCard(item({ is_product_record: 1, profile_id: 3 })),
    { _id: 7, isProductRecord: true, profileId: '3', mobileNumber: '1800,42', productImageUrl: 'https://pictures/7' },
  ],
  [
    "a category's supplier",
    to.categoryRowToCard(item({ is_product_record: '1' as never })),
    { isProductRecord: false, profileId: '', productImageUrl: images.suplierImage },
  ],
  [
    'a leader',
    to.leaderToCard(leader({ ...unit('5', 'Kg'), buyer_feedback: 'new', veriseal: '1' as never }), 'isCategoryLeader'),
    { mText: '5 Kg', buyerFeedback: '', isTrustedSeller: true, isPremiumSeller: false, isCategoryLeader: true },
  ],
  ['a leader without a minimum', to.leaderToCard(leader(unit()), 'isIndustrialLeader'), { mText: '', rupess: '' }],
  [
    'an industry leader of the search',
    to.listingItemToCard(found({ position_id: '16' as never, is_product_record: 1 })),
    { isProductRecord: 1, isIndustrialLeader: true, isCategoryLeader: false, isSponsoredListing: false },
  ],
  [
    'a sponsored row',
    to.listingItemToCard(found({ position_id: 9, pin: 42, mask_number: '1800' })),
    { isProductRecord: 0, isSponsoredListing: true, mobileNumber: '1800,42' },
  ],
  ['another paid row', to.listingItemToCard(found({ position_id: 12 })), { isSponsoredListing: false }],
])('%s', (_, card, expected) => expect(card).toMatchObject(expected));
