import type { InquiryRequest } from '@/services/product';
import type { PictureSource } from '../base/Picture';

export type Id = string | number;
type Text = string | number | null;

export type BadgeFlag =
  'isTrustedSeller' | 'isPremiumSeller' | 'isSuperSeller' | 'isSuperPremiumSeller' | 'isSuperPravellaSeller';
export type RibbonFlag = 'isIndustrialLeader' | 'isCategoryLeader' | 'isSponsoredListing';

/** The view model of a product or supplier card. */
export interface ProductCardRecord extends Partial<Record<BadgeFlag | RibbonFlag, unknown>> {
  /** Key of the row in its list. */
  _id?: Id;
  /** False or 0 for a supplier. */
  isProductRecord?: boolean | number;
  profileId?: Id;
  productID?: Id | null;
  /** Sent back with every request about the product. */
  source?: string;
  /** A URL, or one of the app's `images`. */
  productImageUrl?: string | PictureSource | null;
  /** The product's name. */
  description?: string | null;
  companyName?: string | null;
  /** The seller's city. */
  mumbaiWrite?: string | null;
  /** The price. */
  rupess?: Text;
  /** Shown when there is no price. */
  rupessRange?: Text;
  /** The minimum order, such as "100 Piece". */
  mText?: Text;
  readyWrite?: string;
  inquiry?: string;
  rating?: Text;
  /** The number to dial. The small card uses `default_mobile` instead. */
  mobileNumber?: Text;
  default_mobile?: Text;
  buyerFeedback?: Text;
  memberSince?: Text;
  madeIndia?: boolean;
  businessType?: string | null;
  /** 1 accepts only domestic inquiries, 2 only foreign ones. */
  isF?: Text;
  mCatalogDomain?: string | null;
  catalogDomain?: string | null;
}

/** The recipient of a screen's last inquiry. */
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
