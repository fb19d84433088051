import type { InquiryRequest } from '@/services/product';
import type { PictureSource } from '../base/Picture';

export type Id = string | number;
type Text = string | number | null;

export type BadgeFlag =
  'isTrustedSeller' | 'isPremiumSeller' | 'isSuperSeller' | 'isSuperPremiumSeller' | 'isSuperPravellaSeller';
export type RibbonFlag = 'isIndustrialLeader' | 'isCategoryLeader' | 'isSponsoredListing';

/** A product, or a supplier, as the cards draw it. */
export interface ProductCardRecord extends Partial<Record<BadgeFlag | RibbonFlag, unknown>> {
  /** Key of the row in its list. */
  _id?: Id;
  /** Not set for a supplier. */
  isProductRecord?: boolean | number;
  profileId?: Id;
  productID?: Id | null;
  /** Goes back with every request about the product. */
  source?: string;
  /** An address, or a picture of the app's own. */
  productImageUrl?: string | PictureSource | null;
  /** The product's name. */
  description?: string | null;
  companyName?: string | null;
  /** The seller's city. */
  mumbaiWrite?: string | null;
  /** The price. */
  rupess?: Text;
  /** Stands in for a missing price. */
  rupessRange?: Text;
  /** The minimum order: a quantity, a blank and a unit. */
  mText?: Text;
  readyWrite?: string;
  inquiry?: string;
  rating?: Text;
  /** The number as it is dialled. The small card reads `default_mobile`. */
  mobileNumber?: Text;
  default_mobile?: Text;
  buyerFeedback?: Text;
  memberSince?: Text;
  madeIndia?: boolean;
  businessType?: string | null;
  /** 1 takes domestic inquiries only, 2 foreign ones only. */
  isF?: Text;
  mCatalogDomain?: string | null;
  catalogDomain?: string | null;
}

/** Whom the last inquiry of a screen went to. */
export interface SellerDataRecord {
  _id: string;
  profileName: string;
  location: string;
  mobileNumber: string;
  canMarkIrrelevant: boolean;
  chatTitle: string;
  quantity: string;
  price: string;
  image: string | PictureSource;
  source: string;
  default_mobile?: string;
}

const textOf = (value: unknown) => String(value ?? '');

export const sellerDataOf = (
  card: ProductCardRecord,
  { Quantity, Quantity_unit }: InquiryRequest,
): SellerDataRecord => ({
  _id: textOf(card.productID),
  profileName: textOf(card.companyName),
  location: textOf(card.mumbaiWrite),
  mobileNumber: textOf(card.mobileNumber),
  canMarkIrrelevant: false,
  chatTitle: textOf(card.description),
  quantity: `${textOf(Quantity)}${textOf(Quantity_unit)}`,
  price: textOf(card.rupess),
  image: card.productImageUrl ?? '',
  source: textOf(card.source),
});
