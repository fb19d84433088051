const listed = (text: string) => text.trim().split(/,\s+/);

/** Quantities of inquiries and requirements. */
export const units = listed(`
  20 Container, 40 Container, Bags, Barrel, Boxes, Bushel, Bushels, Cartons, Dozens, Foot, Gallon, Grams, Hectare,
  Kilogram, Kilometer, Kilowatt, Litre, Long Ton, Meter, Metric Ton, Nos, Ounce, Packets, Packs, Pair, Pieces, Tons,
  Units, Kg, Km, gm, M, Kl, Kw, Ctr`).map((unit, index) => ({ _id: String(index + 1), label: unit, value: unit }));

const longLabels: Record<string, string> = {
  Kilogram: 'Kilogram (Kg)',
  Kilograms: 'Kilograms (Kgs)',
  mm: 'Mm',
  km: 'Km',
};

const firstIds = [2, 36, 37, 1, 4, 5, 3];
// The seven rows in front took their ids from further down, the others follow in order.
const idAt = (index: number) => firstIds[index] ?? (index < 37 ? index - 1 : index + 1);

/** Units that are suggested while a seller types the unit of a product. */
export const unites_data = listed(`
  Nos, Pieces, Number, Kg, No, Unit, Ton, Kilogram, Tons, Pcs, Numbers, Kgs, Piece, Approximate, Units, Box, Bags,
  Meter, Boxes, Machine, Quantity, Square, Bag, Liter, Litres, Carton, Metric, Pairs, Cartons, Truck, Litre, Liters,
  Tonne, Pair, Reams, 40’ Container, Quintal, Container, Bottles, Rolls, Cartoon, Kilograms, Sets, Lakh, Ltr, Grams,
  Cartoons, Packets, Sender, Foot, Packs, Roll, Tone, Ream, Meters, Sheets, Feet, Product, Packet, Barrel, Tin, Pc,
  Dozens, Kilo, Quintals, Bundle, Sheet, Miter, Sqft, Sqr, Bundles, 20’ Container, Bottle, Mtr, Each, Kuntal, Barrels,
  Tins, Cases, Squire, Mtrs, Gram, Ltrs, Num, St, Metre, Tun, Lac, Cubic, Kilometer, To200, Watt, Containers, Kilowatt,
  Dozen, Pices, Drum, Ml, Running, Matric, Plant, Litr, Lakhs, Hectare, Bucket, Bushel, Piecs, Drums, Long, Gallon,
  Lack, Racks, Quantal, Gm, Rim, Ounce, Cft, Mton, Bushels, Mitar, mm, Crates, Pound, Door, Cans, Sqrt, Pic, km, Setup,
  Pack, Buckets, Plus, Pipes, Can, Doors, Thousands, Litar, Pics, Bondle`).map((unit, index) => ({
  id: idAt(index),
  value: unit,
  label: longLabels[unit] ?? unit,
  checked: false,
}));
