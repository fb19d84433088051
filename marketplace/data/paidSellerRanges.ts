/**
 * Describes product ranges that data/products.ts expands into one product per variant, all for the
 * first seller. The optional fields are spread over the finished product, so a source, status or
 * catalogue given here replaces the computed one. Product numbers advance by ten per range, so a
 * range should have no more than ten variants.
 */
interface Range {
  categoryId: number;
  kind: string;
  variants: string[];
  catalogue?: number;
  source?: 'FEATUREDPRODUCT';
  status?: 'Deleted';
}

/**
 * A leading digit makes the size follow the kind in the product name, as in "Brass Rod, 10 mm".
 */
const mm = (...sizes: number[]) => sizes.map(size => `${size} mm`);

/** The paid demo seller's further products: more than a page, a second catalogue, featured and deleted ones. */
export const paidSellerRanges: Range[] = [
  { categoryId: 10201, kind: 'Fe 550 TMT Bar', variants: mm(8, 10, 12, 16, 20, 25) },
  { categoryId: 10202, kind: 'Chequered Steel Sheet', variants: mm(2, 3, 4, 5, 6, 8, 10, 12, 16) },
  { categoryId: 10301, kind: 'Copper Pipe', variants: mm(6, 10, 15, 22, 28) },
  { categoryId: 10302, kind: 'Brass Rod', variants: mm(10, 16, 25) },
  { categoryId: 10202, kind: 'Roofing Sheet', variants: ['Colour Coated', 'Corrugated'], status: 'Deleted' },
  { categoryId: 20101, kind: 'Pipe Flange Bolt', variants: ['M12', 'M16', 'M20'], catalogue: 1 },
  { categoryId: 20301, kind: 'Gate Valve', variants: mm(25, 50, 80), catalogue: 1 },
  {
    categoryId: 10202,
    kind: 'Steel Coil',
    variants: ['Hot Rolled', 'Slit', 'Pre Painted', 'Pickled', 'Annealed'],
    source: 'FEATUREDPRODUCT',
  },
];
