import { picture } from './addresses';
import { categories, type Category, lineOf } from './categories';
import { type Seller, sellers } from './sellers';

export interface Product {
  id: number;
  /** Paid catalogues hold "CATALOG" products, free ones "FEATUREDPRODUCT". */
  source: 'CATALOG' | 'FEATUREDPRODUCT';
  /** The seller's profile id. */
  seller: number;
  name: string;
  category: number;
  /** As shown: "₹ 62,500 / Ton". */
  price: string;
  priceRange: string;
  /** Quantity first: "2.5 Ton". "None" where the seller has set none. */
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

/** The least that is sold; both are empty where the seller has set none. */
export function minimumOf({ moq }: Product) {
  const [, quantity = '', unit = ''] = moq.match(/^([\d.]+) (.*)/) ?? [];
  return { quantity, unit };
}

const rupees = (amount: number) => `₹ ${amount.toLocaleString('en-IN')}`;

/** Two or three digits that count, as people set prices. */
function rounded(amount: number) {
  const step = 10 ** Math.max(0, Math.floor(Math.log10(amount)) - 1);
  return Math.round(amount / step) * step;
}

/** "Stainless Steel Hex Bolt", but "MS Square Pipe, 40 mm". */
const named = (kind: string, variant: string) =>
  !variant ? kind : /^M?\d/.test(variant) ? `${kind}, ${variant}` : `${variant} ${kind}`;

export const isPaid = ({ standing }: Seller) => /[psxz]/.test(standing);

const sellersOf = ({ cat_id }: Category) => {
  const line = lineOf(cat_id).map(category => String(category.cat_id));
  return sellers.filter(({ sells }) => sells.some(id => line.includes(id)));
};

function productsOf(category: Category): Omit<Product, 'id'>[] {
  const { moq, lowest, highest, variants, kinds, particulars } = category.wares!;
  const offering = sellersOf(category);
  const unit = moq.replace(/^[\d.]+ /, '');
  return variants.flatMap((variant, row) =>
    kinds.map((kind, column) => {
      const number = row * kinds.length + column;
      const seller = offering[(row + (row ? column : 0)) % offering.length];
      const name = named(kind, variant);
      const share = (column + ((row * 37) % 10) / 20) / kinds.length;
      const price = rounded(lowest * (highest / lowest) ** share);
      return {
        source: isPaid(seller) ? 'CATALOG' : 'FEATUREDPRODUCT',
        seller: seller.profile_id,
        name,
        category: category.cat_id,
        price: `${rupees(price)} / ${unit}`,
        priceRange: `${rupees(price)} - ${rupees(rounded(price * 1.18))}`,
        moq: number % 11 === 5 ? 'None' : moq,
        image: picture('products', `${kind} ${number % 5}`),
        description: `${name} from ${seller.company}, ${seller.city}. ${particulars.map(([label, value]) => `${label}: ${value}`).join('. ')}. Samples on request, dispatch within a week.`,
        brand: seller.company.split(' ')[0],
        code: `${seller.company.slice(0, 2).toUpperCase()}-${category.cat_id}-${number + 1}`,
        particulars,
        status: seller.profile_id < 6000 && number % 9 === 7 ? 'Pending' : 'Approved',
        inactive: false,
      };
    }),
  );
}

/** The catalogue on the first day; every call makes its own. */
export const seedProducts = (): Product[] =>
  categories
    .filter(({ wares }) => wares)
    .flatMap(productsOf)
    .map((product, index) => ({ ...product, id: 70001 + index }));
