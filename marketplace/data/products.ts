import { picture } from './urls';
import { ancestry, categories, type Category, findCategory } from './categories';
import { paidSellerRanges } from './paidSellerRanges';
import { type Seller, sellers } from './sellers';

export interface Product {
  id: number;
  /** Only paid sellers have "CATALOG" products. */
  source: 'CATALOG' | 'FEATUREDPRODUCT';
  /** The index of the seller's catalogue that holds it; the first by default. */
  catalogue?: number;
  /** The seller's profile id. */
  seller: number;
  name: string;
  category: number;
  /** As shown: "₹ 62,500 / Ton". */
  price: string;
  priceRange: string;
  /** Quantity first: "2.5 Ton". Empty where the seller has set none. */
  moq: string;
  image: string;
  description: string;
  brand: string;
  code: string;
  particulars: [label: string, value: string][];
  /** As the seller's own list shows it. */
  status: 'Approved' | 'Pending' | 'Deleted';
  inactive: boolean;
}

/** The minimum order; both parts are empty if the seller has set none. */
export function minimumOf({ moq }: Product) {
  const [, quantity = '', unit = ''] = moq.match(/^([\d.]+) (.*)/) ?? [];
  return { quantity, unit };
}

const rupees = (amount: number) => `₹ ${amount.toLocaleString('en-IN')}`;

/** Rounds to two significant digits, for realistic prices. */
function rounded(amount: number) {
  const step = 10 ** Math.max(0, Math.floor(Math.log10(amount)) - 1);
  return Math.round(amount / step) * step;
}

/** "Stainless Steel Hex Bolt", but "MS Square Pipe, 40 mm". */
const named = (kind: string, variant: string) =>
  !variant ? kind : /^M?\d/.test(variant) ? `${kind}, ${variant}` : `${variant} ${kind}`;

export const isPaid = ({ flags }: Seller) => /[psxz]/.test(flags);

const sellersOf = ({ cat_id }: Category) => {
  const line = ancestry(cat_id).map(category => String(category.cat_id));
  return sellers.filter(({ sells }) => sells.some(id => line.includes(id)));
};

interface Offer {
  category: Category;
  seller: Seller;
  kind: string;
  variant: string;
  /** Its position among the category's products. */
  number: number;
  /** Where its price lies in the category's range, from 0 to 1. */
  share: number;
}

function productOf({ category, seller, kind, variant, number, share }: Offer): Omit<Product, 'id'> {
  const { moq, lowest, highest, particulars } = category.products!;
  const name = named(kind, variant);
  const price = rounded(lowest * (highest / lowest) ** share);
  return {
    source: isPaid(seller) ? 'CATALOG' : 'FEATUREDPRODUCT',
    seller: seller.profile_id,
    name,
    category: category.cat_id,
    price: `${rupees(price)} / ${moq.replace(/^[\d.]+ /, '')}`,
    priceRange: `${rupees(price)} - ${rupees(rounded(price * 1.18))}`,
    moq: number % 11 === 5 ? '' : moq,
    image: picture('products', name),
    description: `${name} from ${seller.company}, ${seller.city}. ${particulars.map(([label, value]) => `${label}: ${value}`).join('. ')}. Samples on request, dispatch within a week.`,
    brand: seller.company.split(' ')[0],
    code: `${seller.company.slice(0, 2).toUpperCase()}-${category.cat_id}-${number + 1}`,
    particulars,
    status: seller.profile_id < 6000 && number % 9 === 7 ? 'Pending' : 'Approved',
    inactive: false,
  };
}

function productsOf(category: Category) {
  const { variants, kinds } = category.products!;
  const offering = sellersOf(category);
  return variants.flatMap((variant, row) =>
    kinds.map((kind, column) =>
      productOf({
        category,
        seller: offering[(row + (row ? column : 0)) % offering.length],
        kind,
        variant,
        number: row * kinds.length + column,
        share: (column + ((row * 37) % 10) / 20) / kinds.length,
      }),
    ),
  );
}

const paidSellerProducts = () =>
  paidSellerRanges.flatMap(({ categoryId, kind, variants, ...filing }, range) =>
    variants.map((variant, index) => ({
      ...productOf({
        category: findCategory(categoryId)!,
        seller: sellers[0],
        kind,
        variant,
        number: 200 + range * 10 + index,
        share: (index + 1) / (variants.length + 1),
      }),
      ...filing,
    })),
  );

/** The initial catalogue; every call returns a fresh copy. */
export const seedProducts = (): Product[] =>
  [...categories.filter(({ products }) => products).flatMap(productsOf), ...paidSellerProducts()].map(
    (product, index) => ({
      ...product,
      id: 70001 + index,
    }),
  );
