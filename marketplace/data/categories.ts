/*
 * Turns an indented text table into a list of product categories, once, when the module loads.
 * Each row's depth comes from its indentation and its id from its parent's id, while the columns
 * after the name are parsed into a product seed. A second pass over the finished list then fills
 * in what depends on later rows: the child count and the image. The lookups at the end all read
 * this one shared array, climbing from a category to the top level through the parent ids.
 */
import type { CategoryNodeRecord } from '../../src/services/search';
import { picture } from './urls';

// Up to four levels. A product category lists: minimum order | unit price range in rupees | variants | kinds (cheapest
// first) | specifications. A sub-category may hold products itself; one marked "+" expands its children in place.
const table = `
Steel & Metals
  Steel Pipes & Tubes | 100 Piece | 380-4600 | -, 25 mm, 32 mm, 40 mm, 50 mm, 65 mm, 80 mm, 100 mm, 150 mm, 200 mm, 250 mm, 300 mm | MS Square Pipe, GI Round Pipe, Scaffolding Pipe, Stainless Steel Tube, ERW Black Pipe, Seamless Steel Pipe | Standard: IS 1239; Length: 6 m; Wall: 2 to 6 mm
  Bars & Sheets
    TMT Bars | 2.5 Ton | 48000-61000 | 8 mm, 12 mm | Fe 500D TMT Bar, Corrosion Resistant TMT Bar | Grade: Fe 500D; Length: 12 m
    Steel Sheets | 500 Kilogram | 62-240 | Cold Rolled, Galvanised | Steel Coil, Steel Sheet, Roofing Sheet | Thickness: 0.5 to 3 mm; Surface: Oiled
  Copper & Brass
    Copper Pipes | 50 Kilogram | 760-940 | Soft, Hard Drawn | Copper Pipe, Copper Tube Coil | Purity: 99.9 %; Use: Air conditioning
    Brass Rods | 100 Kilogram | 520-640 | Round, Hexagonal | Brass Rod, Brass Fittings | Grade: IS 319
Industrial Supplies
  Fasteners
    Nuts & Bolts | 500 Piece | 3-46 | -, Stainless Steel, High Tensile, M6, M8, M10, M12, M16, M20, M24 | Hex Nut, Lock Nut, Hex Bolt, Foundation Bolt | Size: M6 to M36; Finish: Zinc plated
    Screws & Washers | 1000 Piece | 1-9 | Stainless Steel, Brass | Spring Washer, Machine Screw | Size: M3 to M16; Packing: Box of 100
  Power Transmission
    Bearings | 50 Piece | 85-1450 | Deep Groove, Sealed | Ball Bearing, Roller Bearing, Pillow Block Bearing | Seal: Rubber; Clearance: C3
    Gears & Chains | 20 Piece | 320-4800 | Alloy Steel, Hardened | Spur Gear, Roller Chain, Chain Sprocket | Hardness: 48 HRC
  Valves & Pumps
    Industrial Valves | 10 Piece | 450-9200 | Brass, Cast Iron | Ball Valve, Gate Valve, Butterfly Valve | Pressure: PN 16; Size: 15 to 300 mm
    Water Pumps | 2 Piece | 4200-38000 | Monoblock, Self Priming | Centrifugal Pump, Submersible Pump | Power: 0.5 to 10 HP; Head: 30 m
Machinery
  Processing Machines +
    Packing Machines | 1 Piece | 95000-860000 | Automatic, Semi Automatic | Strapping Machine, Filling Machine, Pouch Packing Machine | Speed: 40 packs a minute; Power: 230 V
    Food Machines | 1 Piece | 38000-420000 | Commercial, Heavy Duty | Flour Mill Machine, Dough Mixing Machine | Material: Stainless steel 304
    Air Compressors | 1 Piece | 32000-390000 | Oil Free, Screw | Air Compressor | Pressure: 8 bar; Tank: 250 litre
  Motors & Drives
    Electric Motors | 2 Piece | 5200-64000 | Single Phase, Three Phase | Induction Motor, Gear Motor | Speed: 1440 rpm; Protection: IP55
  Farm Machinery
    Tractors | 1 Piece | 385000-920000 | 25 HP, 45 HP | Mini Tractor, Agricultural Tractor | Fuel: Diesel; Drive: 4 wheel
    Farm Tools | 10 Piece | 380-26000 | Compact, Heavy Duty | Spray Pump, Seed Drill, Power Tiller | Warranty: 1 year
Building & Construction
  Cement & Bricks
    Cement | 100 Bag | 340-820 | OPC 53 Grade, PPC | Cement, White Cement | Packing: 50 kg; Standard: IS 269
    Bricks & Blocks | 5000 Piece | 6-58 | Red Clay, Fly Ash | Brick, Paver Block | Strength: 7.5 N/mm2
  Flooring
    Tiles | 50 Square Meter | 38-160 | Glossy, Matt | Vitrified Floor Tile, Ceramic Wall Tile, Parking Tile | Size: 600 x 600 mm; Thickness: 9 mm
    Marble & Granite | 200 Square Feet | 65-420 | Polished, Leather Finish | Granite Slab, Makrana Marble | Origin: Rajasthan
  Doors & Boards
    Plywood | 25 Sheet | 980-3100 | 12 mm, 18 mm | Marine Plywood, Commercial Plywood | Size: 8 x 4 ft; Glue: BWP
    Windows & Glass | 10 Piece | 2400-14500 | Sliding, Casement | UPVC Window, Aluminium Window | Glass: 5 mm toughened
  Water Storage
    Water Tanks | 2 Piece | 3200-21000 | 500 Litre, 1000 Litre | Water Tank, Underground Tank | Layers: 3; Material: Polyethylene
Home Textiles
  Bed & Bath
    Bed Linen | 100 Set | 380-1650 | -, Printed, Jaipuri | Pillow Cover, Cotton Bed Sheet, Quilt Cover | Thread count: 210; Care: Machine wash
    Towels | 200 Piece | 65-420 | -, Hotel | Hand Towel, Bath Towel | Weight: 450 gsm; Material: Cotton
  Curtains & Fabrics
    Curtains | 50 Piece | 260-980 | -, Linen | Blackout Curtain, Window Curtain | Drop: 7 ft; Heading: Eyelet
    Furnishing Fabrics | 300 Meter | 110-640 | Printed, Plain | Velvet Fabric, Canvas Fabric, Polyester Fabric | Width: 54 inch
Apparel & Fashion
  Men's Wear
    Shirts | 100 Piece | 240-760 | Cotton, Linen | Formal Shirt, Polo T Shirt, Work Uniform | Sizes: S to XXL; Fit: Regular
    Jeans | 100 Piece | 420-990 | Slim Fit, Regular | Denim Jeans, Cargo Trouser | Fabric: 11 oz denim
  Women's Wear
    Sarees | 30 Piece | 480-6800 | Banarasi, Kanchipuram | Cotton Saree, Silk Saree | Length: 6.3 m with blouse
    Kurtis | 50 Piece | 280-890 | Embroidered, Printed | Cotton Kurti, Party Dress | Sizes: M to 3XL
  Footwear & Bags
    Footwear | 60 Pair | 210-1480 | Casual, Leather | Slipper, Sandal, Running Shoe | Sole: PU; Sizes: 6 to 11
    Bags | 40 Piece | 190-2300 | Canvas, Leather | Hand Bag, School Backpack, Trolley Luggage | Lining: Polyester
Food & Agriculture
  Rice & Grains
    Rice | 5 Ton | 32000-118000 | 1121, Golden Sella | Basmati Rice, Non Basmati Rice | Moisture: 12 %; Broken: under 2 %
    Pulses & Flour | 1 Ton | 38000-126000 | Unpolished, Organic | Toor Dal, Wheat Flour, Moong Dal | Shelf life: 9 months
  Spices
    Whole Spices | 100 Kilogram | 180-2600 | Guntur, Organic | Cumin Seeds, Red Chilli, Green Cardamom | Purity: 99 %; Packing: 25 kg bag
    Ground Spices | 50 Kilogram | 140-620 | Export Quality, Organic | Turmeric Powder, Coriander Powder, Garam Masala | Colour: Natural
  Fruits, Nuts & Oil
    Dry Fruits | 25 Kilogram | 420-1450 | W320, Roasted | Cashew Kernels, Almond Kernels | Origin: Goa
    Edible Oil | 200 Litre | 128-340 | Cold Pressed, Refined | Groundnut Oil, Mustard Oil | Packing: 15 litre tin
    Vegetables | 500 Kilogram | 14-85 | Nashik, Fresh | Potato, Red Onion, Green Chilli | Grade: A
  Tea & Coffee | 50 Kilogram | 210-1900 | Assam, Darjeeling | Black Tea, Green Tea, Filter Coffee | Crop: First flush
Packaging
  Boxes & Bags
    Corrugated Boxes | 1000 Piece | 7-62 | 3 Ply, 5 Ply | Corrugated Box, Pizza Box | Print: Up to 4 colours
    Paper Bags | 2000 Piece | 3-28 | Kraft, White | Paper Bag, Carry Bag | Strength: 5 kg
  Films & Tapes
    Packaging Film | 100 Kilogram | 118-260 | Stretch, Bubble | Packaging Film, Film Roll | Width: 500 mm
    Tapes | 200 Roll | 18-96 | Transparent, Brown | BOPP Tape, Masking Tape | Length: 65 m
Electrical & Electronics
  Lighting
    LED Lights | 100 Piece | 45-2900 | 9 W, 18 W | LED Bulb, LED Panel Light, LED Flood Light | Colour: 6500 K; Warranty: 2 years
  Wires & Power
    Cables | 500 Meter | 14-380 | Copper, Armoured | House Wire, Winding Wire, Power Cable | Voltage: 1100 V; Standard: IS 694
    Solar Power | 5 Piece | 3800-52000 | 335 W, 550 W | Solar Panel, Solar Battery, Solar Inverter | Warranty: 25 years
  Security & Office
    CCTV Cameras | 10 Piece | 1150-8900 | 2 MP, 5 MP | CCTV Camera, Dome Camera | Night view: 30 m
    Computers | 3 Piece | 9800-64000 | Refurbished, Business | Label Printer, Laptop | Warranty: 6 months
Chemicals & Paints
  Industrial Chemicals
    Cleaning Chemicals | 100 Litre | 38-240 | Concentrated, Herbal | Floor Cleaner, Hand Sanitizer, White Phenyl | Packing: 5 and 20 litre
    Acids & Solvents | 200 Kilogram | 22-180 | Industrial, Laboratory Grade | Sulphuric Acid, Thinner Solvent | Purity: 98 %
  Paints & Oils
    Paints | 40 Litre | 145-620 | Exterior, Interior | Emulsion Paint, Wood Primer | Coverage: 120 sq ft a litre
    Lubricants | 50 Litre | 180-520 | Synthetic, Heavy Duty | Gear Oil, Engine Oil | Packing: 20 litre pail
Health & Safety
  Protective Gear
    Safety Shoes & Helmets | 50 Piece | 95-1650 | Industrial, Certified | Safety Vest, Safety Helmet, Safety Shoe | Standard: IS 15298
    Gloves & Masks | 1000 Piece | 2-95 | Disposable, Washable | Face Mask, Hand Glove | Sizes: M and L
  Medical Supplies
    Hospital Supplies | 10 Piece | 140-38000 | Hospital, Home Care | Medical Thermometer, Stethoscope, Wheelchair | Certificate: CE
    Herbal Products | 100 Piece | 45-680 | Ayurvedic, Organic | Herbal Capsule, Aloe Body Lotion, Neem Soap | Licence: AYUSH
Furniture & Office
  Office
    Office Furniture | 5 Piece | 2100-28000 | Ergonomic, Revolving | Office Stool, Office Chair, Steel Cabinet | Frame: Powder coated
    Stationery | 500 Piece | 4-160 | Recycled, Branded | Ball Pen, Spiral Notebook | Ruling: Single line
  Home & Hotel
    Furniture | 2 Piece | 18000-64000 | Sheesham, Upholstered | Sofa Set, Double Bed | Finish: Natural
    Kitchenware | 50 Piece | 85-2400 | Stainless Steel, Copper | Cutlery Set, Frying Pan, Pressure Cooker | Gauge: 18
    Crockery | 120 Piece | 28-640 | -, Ivory, Matt Black, Hand Painted, Gold Rim, Blue Pottery, Terracotta, Stackable, Hotel Grade, Embossed, Speckled, Glazed | Ceramic Saucer, Ceramic Creamer, Ceramic Mug, Ceramic Soup Bowl, Ceramic Side Plate, Ceramic Dinner Plate, Ceramic Jug, Ceramic Platter, Ceramic Teapot | Care: Dishwasher safe; Packing: Box of 6
    Room Decor
      Wall Clocks | 20 Piece | 340-2600 | Wooden, Brass | Wall Clock, Pendulum Clock | Movement: Quartz
      Mirrors | 10 Piece | 900-7800 | Framed, Bevelled | Wall Mirror, Dressing Mirror | Glass: 5 mm
Jute & Coir | 100 Kilogram | 48-190 | Natural, Dyed | Coir Rope, Jute Twine, Jute Rope | Origin: Kerala
Other Products | 50 Piece | 85-320 | - | Folding Umbrella, Gift Set | Packing: Carton
`;

/**
 * A row's columns after the name, once parsed. The minimum order stays text with its unit, such as
 * "100 Piece", while the prices become numbers that can be calculated with. `kinds` keeps the
 * order of the table, and readTree takes its first entry for the category's image.
 */
interface ProductSeed {
  moq: string;
  lowest: number;
  highest: number;
  /**
   * Holds an empty string where the table has a lone dash, so the list has at least one entry even
   * for a row without named variants.
   */
  variants: string[];
  kinds: string[];
  particulars: [label: string, value: string][];
}

export interface Category extends CategoryNodeRecord {
  /**
   * The id of the category directly above, or 0 at the top level. No category has the id 0, so a
   * climb through the parents ends there.
   */
  parent: number;
  /** Absent for a category without products of its own. */
  products?: ProductSeed;
  /** The product shown in its image. */
  shows: string;
}

/**
 * Splits on a comma followed by a space, so a single variant or kind can't contain that pair. A
 * category name can, as in "Fruits, Nuts & Oil", because names don't pass through here.
 */
const listOf = (text: string) => text.split(', ');

/**
 * Takes the columns by position, so a row with products needs all five, with a dash where there
 * are no variants. If one is left out, the later ones move up and `particulars` is undefined,
 * which throws while the module loads.
 */
function readProductSeed([moq, prices, variants, kinds, particulars]: string[]): ProductSeed {
  // "380-4600" becomes 380 and 4600. The hyphen is the separator and Number does the conversion,
  // so prices are written without thousands commas: "4,600" would give NaN.
  const [lowest, highest] = prices.split('-').map(Number);
  return {
    moq,
    lowest,
    highest,
    variants: listOf(variants).map(variant => variant.replace(/^-$/, '')),
    kinds: listOf(kinds),
    particulars: particulars.split('; ').map(pair => pair.split(': ') as [string, string]),
  };
}

/** Ids grow by level: 3 has 301, 302 …, and 301 has 30101, 30102 … */
function readTree() {
  // Filled in table order, with a parent before its children. Both the numbering and the search
  // for an image rely on that order.
  const found: Category[] = [];
  const opensInPlace = new Set<number>();
  // The latest id at each depth, shifted by one: `above[level]` is the parent of a row at that
  // level, and the initial 0 is the parent of the top level. Entries for deeper levels go stale
  // when the walk returns upwards, but are overwritten before they are read, as long as no row
  // skips a level.
  const above = [0];
  for (const line of table.trim().split('\n')) {
    // Two spaces make one level: Machinery is at 0, Processing Machines at 1 and Packing Machines
    // at 2. An odd number of spaces gives a fraction, which finds no parent and turns the id into
    // NaN.
    const level = line.search(/\S/) / 2;
    const [name, ...rest] = line.trim().split(' | ');
    const parent = above[level];
    // Counts the siblings found so far. Packing Machines is the first child of 301, so 301 * 100 +
    // 0 + 1 gives 30101, and Food Machines after it gets 30102. Two digits per level suffice for
    // 99 children; the 101st child of 3 would get 401, the id of the first child of 4. A row
    // inserted in the middle renumbers the siblings after it and their descendants, so add new
    // ones last to keep existing ids.
    const cat_id = parent * 100 + found.filter(category => category.parent === parent).length + 1;
    above[level + 1] = cat_id;
    const cat_name = name.replace(' +', '');
    // The two names differ only if the marker was there, so this records "Processing Machines +"
    // under its id while the stored name loses the marker.
    if (name !== cat_name) opensInPlace.add(cat_id);
    // Having products depends on the columns, not on the depth: Jute & Coir has them at the top
    // level, Tea & Coffee one level down.
    const products = rest.length ? readProductSeed(rest) : undefined;
    // The count and the image name are placeholders here, since the rows they depend on haven't
    // been read yet.
    found.push({ cat_id, cat_name, parent, products, children_count: 0, shows: '' });
  }
  // Needs the complete list. A category without products must have a descendant with some, or the
  // search below would run on into the next branch and borrow its image, or throw at the end of
  // the table.
  for (const category of found) {
    const parts = found.filter(({ parent }) => parent === category.cat_id).length;
    // The real number of children is given only for a category that opens in place: Processing
    // Machines gets 3. Power Transmission has two children but gets 1, which merely says that
    // there are some, and a category without children gets 0.
    category.children_count = parts && (opensInPlace.has(category.cat_id) ? parts : 1);
    // The list is depth-first, so the next entry with products is this category or a descendant.
    category.shows = found.slice(found.indexOf(category)).find(({ products }) => products)!.products!.kinds[0];
    category.cat_img = picture('products', category.shows);
  }
  return found;
}

/**
 * Built once and shared, so a change to an entry is seen by all importers. The general category is
 * simply the last entry, which means "Other Products" has to stay the final row of the table.
 */
export const categories = readTree();

/** For products that fit nowhere else. */
export const generalCategory = categories.at(-1)!;

/**
 * Gives undefined for an unknown id, and for 0, the parent of the top level.
 */
export const findCategory = (id: number) => categories.find(({ cat_id }) => cat_id === id);

/** The category and its ancestors, nearest first. */
export function ancestry(id: number): Category[] {
  // Climbs by calling itself with the parent until the lookup fails at 0: 30101 gives the
  // categories 30101, 301 and 3. An unknown id gives an empty list, not an error.
  const category = findCategory(id);
  return category ? [category, ...ancestry(category.parent)] : [];
}
