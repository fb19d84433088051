import { images } from '@/constants/images';
import { isYes } from '@/services/envelope';
import type { ProductDataItem } from '@/services/home';
import type { IlclItem, ListingItem, MicroCatRecord } from '@/services/product';
import { dialNumber } from '@/utils/dialNumber';
import type { ProductCardRecord, RibbonFlag } from './records';

const fixedTexts = { readyWrite: 'Ready to ship', inquiry: 'Send Inquiry', rating: '' };

/** Caches the card per row, so that loading another page doesn't re-render existing cards. */
export function oncePerRow<Row extends object>(toCard: (row: Row) => ProductCardRecord) {
  const cards = new WeakMap<Row, ProductCardRecord>();
  return (row: Row) => {
    const card = cards.get(row) ?? toCard(row);
    cards.set(row, card);
    return card;
  };
}

const quantityWithUnit = ({ moq, unit }: ProductDataItem['product_data']) => (moq && unit ? `${moq} ${unit}` : moq);

/** The default mapping for lists, rails and showcases. `overrides` holds what a screen shows differently. */
export function productDataToCard(item: ProductDataItem, overrides?: ProductCardRecord): ProductCardRecord {
  const row = item.product_data;
  return {
    ...fixedTexts,
    _id: item.product_uniq_id,
    isProductRecord: true,
    profileId: '',
    productID: row.product_id ?? '',
    source: row.source ?? '',
    productImageUrl: row.product_image ?? '',
    description: row.product_name ?? '',
    companyName: row.co_name ?? '',
    mumbaiWrite: row.city ?? '',
    rupess: row.price ?? '',
    mText: row.moq ?? '',
    mobileNumber: row.default_mobile ?? '',
    default_mobile: row.default_mobile ?? '',
    buyerFeedback: row.ua_buyer_feedback ?? '',
    memberSince: row.member_since ?? '',
    isTrustedSeller: !!row.has_veriseal,
    isPremiumSeller: !!row.premium_seller,
    isSuperSeller: !!row.super_seller,
    isSuperPremiumSeller: !!row.super_premium_seller,
    isSuperPravellaSeller: !!row.super_pravella_seller_b,
    ...overrides,
  };
}

/** A product of the rail "More Products from this Supplier". */
export const moreFromSellerToCard = (item: ProductDataItem) =>
  productDataToCard(item, { rating: 4.5, default_mobile: dialNumber(item.product_data) });

/** A product of the rail "Same Products from other suppliers". */
export const similarToCard = (item: ProductDataItem) => ({
  ...moreFromSellerToCard(item),
  description: item.product_data.long_tail_prod_name ?? '',
});

/** A wishlist product, which shows only three of the five badges. */
export const wishToCard = (item: ProductDataItem) =>
  productDataToCard(item, {
    productID: item.product_data.product_id,
    description: item.product_data.long_tail_prod_name,
    mText: quantityWithUnit(item.product_data),
    isSuperSeller: false,
    isSuperPremiumSeller: false,
  });

/** A product of the buyer home's rails. */
export const homeProductToCard = (item: ProductDataItem) =>
  productDataToCard(item, { mText: quantityWithUnit(item.product_data) });

/** A product on its seller's page, where all cards dial the company's number. */
export const sellerProductToCard = (item: ProductDataItem, mobileNumber: string) =>
  productDataToCard(item, {
    profileId: item.product_data.profile_id ?? '',
    description: item.product_data.long_tail_prod_name,
    mobileNumber,
  });

/** A category listing row: a product or a supplier. */
export function categoryRowToCard(item: ProductDataItem) {
  const row = item.product_data;
  const isProductRecord = row.is_product_record === 1;
  return productDataToCard(item, {
    _id: row.product_id,
    isProductRecord,
    profileId: row.profile_id ? String(row.profile_id) : '',
    mobileNumber: dialNumber(row),
    ...(!isProductRecord && { productImageUrl: images.suplierImage }),
  });
}

/** Price and minimum order from a row's custom fields. */
const customFieldTexts = (fields: IlclItem['custom_field_dict']) => ({
  rupess: String(fields?.price_range?.value ?? ''),
  mText: [fields?.minimum_quantity?.value, fields?.unit_measure?.value]
    .map(text => text ?? '')
    .join(' ')
    .trimEnd(),
});

/** A leader or sponsored product. Screens differ in which field they use as the source. */
export const leaderToCard = (row: IlclItem, ribbon: RibbonFlag, source = row.source): ProductCardRecord => ({
  ...fixedTexts,
  ...customFieldTexts(row.custom_field_dict),
  _id: row.id,
  isProductRecord: true,
  profileId: '',
  productID: row.prod_data.product_id ?? '',
  source: source ?? '',
  productImageUrl: row.prod_data.full_img_path ?? '',
  description: row.prod_data.prod_desc ?? '',
  companyName: row.co_name ?? '',
  mumbaiWrite: row.city ?? '',
  mobileNumber: row.default_mobile ?? '',
  buyerFeedback: Number.isNaN(Number(row.buyer_feedback ?? '?')) ? '' : row.buyer_feedback,
  memberSince: String(row.member_since_year || ''),
  isTrustedSeller: isYes(row.veriseal),
  isPremiumSeller: isYes(row.premium_seller),
  isSuperSeller: isYes(row.super_seller),
  isSuperPremiumSeller: isYes(row.super_premium_seller),
  isSuperPravellaSeller: isYes(row.super_pravella_seller),
  [ribbon]: true,
});

/** The showcase of a micro-category takes the minimum order from the custom fields. */
export const microShowcaseToCard = (item: ProductDataItem) =>
  productDataToCard(item, { mText: customFieldTexts(item.product_data.custom_field_dict).mText });

const microRowToCard = (row: MicroCatRecord, isSet: (flag: unknown) => boolean): ProductCardRecord => ({
  ...fixedTexts,
  ...customFieldTexts(row.custom_field_dict),
  _id: String(row.product_id ?? ''),
  productID: String(row.product_id ?? ''),
  source: row.source ?? '',
  productImageUrl: row.full_img_path ?? '',
  description: row.long_tail_prod_name ?? '',
  companyName: row.co_name ?? '',
  mumbaiWrite: row.es_city ?? '',
  mobileNumber: String(row.contact_number ?? ''),
  buyerFeedback: String(row.buyer_feedback ?? ''),
  memberSince: String(row.member_since_year || ''),
  isTrustedSeller: isSet(row.has_veriseal),
  isPremiumSeller: isSet(row.premium_seller),
  isSuperSeller: isSet(row.super_seller),
  isSuperPremiumSeller: isSet(row.super_premium_seller),
  isSuperPravellaSeller: isSet(row.super_pravella_seller),
});

/** A product of a micro-category's paid seller tiers. */
export const tierRecordToCard = (row: MicroCatRecord): ProductCardRecord => ({
  ...microRowToCard(row, isYes),
  isProductRecord: true,
  profileId: '',
});

/** A plain row of a micro-category: a product or a supplier. */
export const microRecordToCard = (row: MicroCatRecord): ProductCardRecord => ({
  ...microRowToCard(row, Boolean),
  isProductRecord: row.is_product_record === 1,
  profileId: String(row.profile_id || ''),
});

const ribbonPositions: [RibbonFlag, number[]][] = [
  ['isIndustrialLeader', [11, 16]],
  ['isCategoryLeader', [15]],
  ['isSponsoredListing', [7, 8, 9, 10]],
];

/** A search result. Its paid position determines the ribbon. */
export const listingItemToCard = (row: ListingItem): ProductCardRecord => ({
  productID: row.product_id,
  isProductRecord: row.is_product_record ? 1 : 0,
  profileId: row.profile_id,
  productImageUrl: row.product_image,
  description: row.product_name,
  companyName: row.co_name,
  mumbaiWrite: row.city,
  rupess: row.price,
  rupessRange: row.price_range,
  mText: row.moq,
  mobileNumber: dialNumber(row),
  memberSince: row.member_since,
  source: row.source,
  madeIndia: !!row.made_in_india,
  isTrustedSeller: row.veriseal_url,
  isPremiumSeller: row.premium_seller ?? false,
  isSuperSeller: row.super_seller ?? false,
  isSuperPremiumSeller: row.super_premium_seller ?? false,
  isSuperPravellaSeller: row.super_pravella_seller ?? false,
  isF: row.inq_orig_pref,
  businessType: row.business_type,
  mCatalogDomain: row.catalog_mobile_url,
  catalogDomain: row.catalog_private_domain,
  ...Object.fromEntries(
    ribbonPositions.map(([ribbon, positions]) => [ribbon, positions.includes(Number(row.position_id))]),
  ),
});
