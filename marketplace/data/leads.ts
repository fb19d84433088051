/*
 * Generates buyers' requirements from a nested table of groups, categories and pairs of example
 * products. The table also yields the lead categories, in the same order as the flattened pairs,
 * so one index links a pair to its category. Buyers, purposes and posting times are spread by
 * remainder arithmetic instead of chance, which gives the same pattern on each run. seedLeads
 * joins the posts of the past week with older ones, newest first.
 */
import { ancestry } from './categories';
import type { Product } from './products';
import { hoursAgo } from './time';

/** What a buyer has posted: a requirement to its owner, a lead to sellers. */
export interface Lead {
  lead_id: number;
  product_name: string;
  /**
   * An id from `leadCategories`, not from the product category tree. The numbers overlap: 301 is
   * Steel Pipes here and Processing Machines there.
   */
  category_id: number;
  buyer: number;
  quantity: string;
  purpose: string;
  urgency: string;
  /** In rupees; 0 if the buyer gave none. */
  value: number;
  posted: number;
  status: 'APPROVED' | 'FULFILLED' | 'DELETED';
  /** The sellers who have read it, and each seller's label. */
  readBy: number[];
  labels: Record<number, string>;
  /** The sellers whose plan has paid for it. */
  openedBy: number[];
}

/**
 * The value is for the whole quantity, not per unit: 12 tons at 780000 come to 65000 a ton.
 */
type LeadSeed = [product: string, quantity: number, unit: string, value: number];

/**
 * Two products for each category, because each round of recent leads takes one of them. Category
 * names must be unique across groups, since groups look up their categories by name, and must
 * begin a product category's name to match that category.
 */
const leadSeeds: Record<string, Record<string, [LeadSeed, LeadSeed]>> = {
  'Building & Construction': {
    'Steel Pipes': [
      ['MS Square Pipes', 12, 'Ton', 780000],
      ['GI Pipes', 24, 'Ton', 1560000],
    ],
    'Cement & Bricks': [
      ['Fly Ash Bricks', 40000, 'Piece', 240000],
      ['White Cement', 600, 'Bag', 480000],
    ],
    'Floor Tiles': [
      ['Vitrified Floor Tiles', 900, 'Square Meter', 405000],
      ['Parking Tiles', 1400, 'Square Meter', 560000],
    ],
  },
  'Industrial Supplies': {
    Fasteners: [
      ['Hex Bolts and Nuts', 15000, 'Piece', 68000],
      ['Foundation Bolts', 2400, 'Piece', 110000],
    ],
    Bearings: [
      ['Roller Bearings', 250, 'Piece', 142000],
      ['Ball Bearings', 1200, 'Piece', 192000],
    ],
    'Industrial Valves': [
      ['Gate Valves', 80, 'Piece', 152000],
      ['Brass Ball Valves', 300, 'Piece', 171000],
    ],
  },
  'Home Textiles': {
    'Bed Linen': [
      ['Cotton Bed Sheets', 500, 'Set', 375000],
      ['Pillow Covers', 2000, 'Piece', 190000],
    ],
    Towels: [
      ['Hand Towels', 3000, 'Piece', 195000],
      ['Bath Towels', 2400, 'Piece', 432000],
    ],
    Curtains: [
      ['Blackout Curtains', 300, 'Piece', 135000],
      ['Linen Window Curtains', 180, 'Piece', 126000],
    ],
  },
  Apparel: {
    Shirts: [
      ['Cotton Shirts', 800, 'Piece', 280000],
      ['Polo T Shirts', 1500, 'Piece', 390000],
    ],
    Uniforms: [
      ['Hotel Staff Uniforms', 250, 'Set', 225000],
      ['School Uniforms', 900, 'Set', 585000],
    ],
  },
  'Food & Agriculture': {
    Rice: [
      ['Basmati Rice', 20, 'Ton', 1640000],
      ['Sona Masoori Rice', 35, 'Ton', 1715000],
    ],
    Spices: [
      ['Turmeric Powder', 1500, 'Kilogram', 210000],
      ['Cumin Seeds', 800, 'Kilogram', 232000],
    ],
    'Edible Oil': [
      ['Cold Pressed Groundnut Oil', 900, 'Litre', 198000],
      ['Mustard Oil', 2000, 'Litre', 310000],
    ],
  },
  Packaging: {
    'Corrugated Boxes': [
      ['Corrugated Boxes', 10000, 'Piece', 145000],
      ['Pizza Boxes', 30000, 'Piece', 210000],
    ],
    'Paper Bags': [
      ['Kraft Paper Bags', 25000, 'Piece', 112000],
      ['Printed Carry Bags', 12000, 'Piece', 96000],
    ],
  },
  Electrical: {
    'LED Lights': [
      ['LED Panel Lights', 700, 'Piece', 245000],
      ['LED Flood Lights', 150, 'Piece', 262000],
    ],
    'Copper Wire': [
      ['Copper Winding Wire', 450, 'Kilogram', 405000],
      ['House Wire', 9000, 'Meter', 198000],
    ],
  },
  Machinery: {
    'Packing Machines': [
      ['Strapping Machines', 3, 'Piece', 390000],
      ['Pouch Packing Machine', 4, 'Piece', 1120000],
    ],
    'Air Compressors': [
      ['Screw Air Compressor', 1, 'Piece', 320000],
      ['Oil Free Air Compressors', 6, 'Piece', 348000],
    ],
  },
  'Chemicals & Paints': {
    'Cleaning Chemicals': [
      ['Floor Cleaner', 600, 'Litre', 54000],
      ['Hand Sanitizer', 1000, 'Litre', 140000],
    ],
    Paints: [
      ['Wood Primer', 300, 'Litre', 66000],
      ['Weatherproof Exterior Paint', 1600, 'Litre', 368000],
    ],
  },
  'Health & Safety': {
    'Safety Shoes': [
      ['Steel Toe Safety Shoes', 350, 'Pair', 262000],
      ['Safety Gumboots', 200, 'Pair', 84000],
    ],
    Gloves: [
      ['Nitrile Gloves', 20000, 'Piece', 90000],
      ['Leather Work Gloves', 1200, 'Pair', 108000],
    ],
  },
  Furniture: {
    'Office Chairs': [
      ['Ergonomic Office Chairs', 120, 'Piece', 540000],
      ['Visitor Chairs', 90, 'Piece', 198000],
    ],
    'Hotel Furniture': [
      ['Banquet Tables', 60, 'Piece', 210000],
      ['Double Beds', 40, 'Piece', 880000],
    ],
  },
  Handicrafts: {
    'Brass Decor': [
      ['Brass Table Lamps', 200, 'Piece', 170000],
      ['Brass Wall Plates', 350, 'Piece', 157000],
    ],
  },
};

const names = Object.values(leadSeeds).flatMap(Object.keys);

/**
 * Ids follow the position in the table: Steel Pipes is 301, Cement & Bricks 302, and Fasteners,
 * the first of the second group, 304. A category inserted earlier shifts the later ones.
 */
export const leadCategories = names.map((name, index) => ({ id: 301 + index, name }));
export const leadGroups = Object.entries(leadSeeds).map(([name, categories]) => ({
  name,
  categories: leadCategories.filter(category => category.name in categories),
}));

/** The lead categories that match what a seller offers. */
export function leadCategoriesOf(products: Product[], profile: number) {
  // Includes the ancestors, so a seller of Whole Spices matches the lead category Spices through
  // the parent. Names are compared by their beginning, which lets "Steel Pipes" match "Steel Pipes
  // & Tubes". A profile without products gets an empty list.
  const own = products.filter(({ seller }) => seller === profile).flatMap(({ category }) => ancestry(category));
  return leadCategories.filter(({ name }) => own.some(({ cat_name }) => cat_name.startsWith(name)));
}

const allLeadSeeds = Object.values(leadSeeds).flatMap(categories => Object.values(categories));
const purposes = ['Resale', 'Own use', 'A project'];
const urgencies = ['Within a week', 'Within a month', 'Getting quotations'];
const pipes = ['GI Pipes', 'Seamless Steel Pipes', 'MS Round Pipes', 'Scaffolding Pipes', 'Stainless Steel Pipes'];

/** Two recent leads per category, for different products. A multiplier of 10 keeps related ones apart. */
const recentLeads = (buyers: number[]): Lead[] =>
  [1, 2].flatMap(round =>
    allLeadSeeds.map((seeds, index) => {
      // Round 1 takes the first product of the pair and round 2 the second. Their lead ids start
      // at 70100 and 70200, clear of the older leads from 70300. The first category gets slot (10
      // + 18) % 27 = 1 in round 1, so its post is 1 * 6 + 2 = 8 hours old. With 27 categories each
      // gets a slot of its own, and the extra 2 or 4 hours keep the rounds apart. The oldest is 26
      // * 6 + 4 = 160 hours old, still within a week.
      const [product_name, quantity, unit, value] = seeds[round - 1];
      return {
        lead_id: 70000 + round * 100 + index,
        product_name,
        category_id: leadCategories[index].id,
        buyer: buyers[(index * 5 + round * 3) % buyers.length],
        quantity: `${quantity} ${unit}`,
        purpose: purposes[(index + round) % 3],
        urgency: urgencies[(index * 2 + round) % 3],
        value,
        posted: hoursAgo((((index + round) * 10 + 18) % 27) * 6 + round * 2),
        status: 'APPROVED' as const,
        readBy: [],
        labels: {},
        openedBy: [],
      };
    }),
  );

/** Posts of the past months: one more for each category, and three pages of steel pipes from every city. */
function olderLeads(buyers: number[]): Lead[] {
  // The 0 is the index of Steel Pipes, the first category. Quantities run from 3 to 24 tons at
  // 62000 rupees a ton, so the first is worth 186000.
  const morePipes = Array.from({ length: 22 }, (_, index): [LeadSeed, number] => [
    [pipes[index % pipes.length], index + 3, 'Ton', (index + 3) * 62000],
    0,
  ]);
  // Each seed carries its category's index because a row's own position no longer gives it once
  // the pipes are added.
  const rows = [...allLeadSeeds.map((seeds, index): [LeadSeed, number] => [seeds[index % 2], index]), ...morePipes];
  // Ages start at 8 days, beyond the recent leads, and move on by 17 days a row, wrapping at 150:
  // 8, 25, 42 and so on. The 49 rows all fall on different days.
  return rows.map(([[product_name, quantity, unit, value], category], index) => ({
    lead_id: 70300 + index,
    product_name,
    category_id: leadCategories[category].id,
    buyer: buyers[index % buyers.length],
    quantity: `${quantity} ${unit}`,
    purpose: purposes[index % 3],
    urgency: urgencies[(index + 1) % 3],
    value,
    posted: hoursAgo(24 * (8 + ((index * 17) % 150))),
    status: 'APPROVED',
    readBy: [],
    labels: {},
    openedBy: [],
  }));
}

/**
 * The demo users join only the buyers of the recent leads, so their own requirements are at most a
 * week old.
 */
export const seedLeads = (buyers: number[], demoUsers: number[]) =>
  [...recentLeads([...buyers, ...demoUsers]), ...olderLeads(buyers)].sort((a, b) => b.posted - a.posted);
