const types = ['Exporter', 'Manufacturer', 'Service', 'Supplier', 'Distributer', 'Importer', 'Retail Order'];

/** Joins the names of the flags that are set. Pass the flags in the order of `types`. */
export const buisnessTypeString = (...flags: unknown[]) => types.filter((_, index) => flags[index]).join(',');

/** What the seller sign-up sends for the chosen business types. */
export const buisnessTypeList = (names: string[]) => ({
  ifimporter: names.includes('Importer'),
  ifexporter: names.includes('Exporter'),
  ifmanu: names.includes('Manufacture'),
  ifretailer: names.includes('Retail Order'),
  ifsupplier: names.includes('Supplier'),
  ifwholesaler: names.includes('Wholesaler'),
});

/** @public */
export type SellerTypeSelection = ReturnType<typeof buisnessTypeList>;
