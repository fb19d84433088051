import { hoursAgo } from './time';

/** What a buyer has posted: a requirement to its owner, a lead to sellers. */
export interface Lead {
  lead_id: number;
  product_name: string;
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

type LeadSeed = [product: string, quantity: number, unit: string, value: number];

const leadSeeds: Record<string, Record<string, LeadSeed>> = {
  'Building & Construction': {
    'Steel Pipes': ['MS Square Pipes', 12, 'Ton', 780000],
    'Cement & Bricks': ['Fly Ash Bricks', 40000, 'Piece', 240000],
    'Floor Tiles': ['Vitrified Floor Tiles', 900, 'Square Meter', 405000],
  },
  'Industrial Supplies': {
    Fasteners: ['Hex Bolts and Nuts', 15000, 'Piece', 68000],
    Bearings: ['Ball Bearings', 600, 'Piece', 96000],
    'Industrial Valves': ['Gate Valves', 80, 'Piece', 152000],
  },
  'Home Textiles': {
    'Bed Linen': ['Cotton Bed Sheets', 500, 'Set', 375000],
    Towels: ['Bath Towels', 1200, 'Piece', 216000],
    Curtains: ['Blackout Curtains', 300, 'Piece', 135000],
  },
  Apparel: {
    Shirts: ['Cotton Shirts', 800, 'Piece', 280000],
    Uniforms: ['Hotel Staff Uniforms', 250, 'Set', 225000],
  },
  'Food & Agriculture': {
    Rice: ['Basmati Rice', 20, 'Ton', 1640000],
    Spices: ['Turmeric Powder', 1500, 'Kilogram', 210000],
    'Edible Oil': ['Cold Pressed Groundnut Oil', 900, 'Litre', 198000],
  },
  Packaging: {
    'Corrugated Boxes': ['Corrugated Boxes', 10000, 'Piece', 145000],
    'Paper Bags': ['Kraft Paper Bags', 25000, 'Piece', 112000],
  },
  Electrical: {
    'LED Lights': ['LED Panel Lights', 700, 'Piece', 245000],
    'Copper Wire': ['Copper Winding Wire', 450, 'Kilogram', 405000],
  },
  Machinery: {
    'Packing Machines': ['Pouch Packing Machine', 2, 'Piece', 560000],
    'Air Compressors': ['Screw Air Compressor', 1, 'Piece', 320000],
  },
  'Chemicals & Paints': {
    'Cleaning Chemicals': ['Floor Cleaner', 600, 'Litre', 54000],
    Paints: ['Weatherproof Exterior Paint', 800, 'Litre', 184000],
  },
  'Health & Safety': {
    'Safety Shoes': ['Steel Toe Safety Shoes', 350, 'Pair', 262000],
    Gloves: ['Nitrile Gloves', 20000, 'Piece', 90000],
  },
  Furniture: {
    'Office Chairs': ['Ergonomic Office Chairs', 120, 'Piece', 540000],
    'Hotel Furniture': ['Banquet Tables', 60, 'Piece', 210000],
  },
  Handicrafts: {
    'Brass Decor': ['Brass Table Lamps', 200, 'Piece', 170000],
  },
};

const names = Object.values(leadSeeds).flatMap(Object.keys);

export const leadCategories = names.map((name, index) => ({ id: 301 + index, name }));
export const leadGroups = Object.entries(leadSeeds).map(([name, categories]) => ({
  name,
  categories: leadCategories.filter(category => category.name in categories),
}));

const allLeadSeeds = Object.values(leadSeeds).flatMap(categories => Object.values(categories));
const purposes = ['Resale', 'Own use', 'A project'];
const urgencies = ['Within a week', 'Within a month', 'Getting quotations'];
const pipes = ['GI Pipes', 'Seamless Steel Pipes', 'MS Round Pipes', 'Scaffolding Pipes', 'Stainless Steel Pipes'];

/** Two recent leads per category, from different buyers and of different sizes. */
const recentLeads = (buyers: number[]): Lead[] =>
  [1, 2].flatMap(round =>
    allLeadSeeds.map(([product_name, quantity, unit, value], index) => ({
      lead_id: 70000 + round * 100 + index,
      // The two newest leads are shown together on the seller homes.
      product_name: index === 0 && round === 2 ? pipes[0] : product_name,
      category_id: leadCategories[index].id,
      buyer: buyers[(index * 5 + round * 3) % buyers.length],
      quantity: `${quantity * round} ${unit}`,
      purpose: purposes[(index + round) % 3],
      urgency: urgencies[(index * 2 + round) % 3],
      value: value * round,
      posted: hoursAgo(((index * 11) % 27) * 6 + round * 2),
      status: 'APPROVED' as const,
      readBy: [],
      labels: {},
      openedBy: [],
    })),
  );

/** Posts of the past months: one more for each category, and three pages of steel pipes from every city. */
function olderLeads(buyers: number[]): Lead[] {
  const morePipes = Array.from({ length: 22 }, (_, index): [LeadSeed, number] => [
    [pipes[index % pipes.length], index + 3, 'Ton', (index + 3) * 62000],
    0,
  ]);
  const rows = [...allLeadSeeds.map((seed, category): [LeadSeed, number] => [seed, category]), ...morePipes];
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

export const seedLeads = (buyers: number[], demoUsers: number[]) =>
  [...recentLeads([...buyers, ...demoUsers]), ...olderLeads(buyers)].sort((a, b) => b.posted - a.posted);
