import { useState } from 'react';

import { useAppSelector } from '@/state';
import type { ListingFilter } from '@/state/product/fields';

/** Seller types, with their filter keys in the search and category listings. */
const sellerTypes = [
  { title: 'Ov Trusted', search: 'veriseal', category: 'isOvTrusted' },
  { title: 'Manufacturer', search: 'manufacturer', category: 'isManufacturer' },
  { title: 'Trader', search: 'traders', category: 'isTrader' },
  { title: 'Exporter', search: 'exporter', category: 'isExporter' },
  { title: 'Distributer', search: 'wholesaler_or_distributor', category: 'isDistributer' },
] as const;

export type FilterVocabulary = 'search' | 'category';

/** Draft state for a filter form's switches. Nothing changes until the form stores `record`. */
export function useSellerTypeSwitches(vocabulary: FilterVocabulary) {
  const filters = useAppSelector(state => state.productReducer.filters);
  const stored = sellerTypes.map(type => !!filters[type[vocabulary]]);
  const [isOn, setIsOn] = useState(stored);
  // Sync with outside changes; otherwise "Apply" would restore filters that were cleared.
  const [syncedFilters, setSyncedFilters] = useState(filters);
  if (syncedFilters !== filters) {
    setSyncedFilters(filters);
    setIsOn(stored);
  }

  return {
    /** Props of the kit's `Toggle`. */
    toggles: sellerTypes.map(({ title }, row) => ({
      title,
      isEnabled: isOn[row],
      setIsEnabled: (update: (value: boolean) => boolean) =>
        setIsOn(isOn.map((value, index) => (index === row ? update(value) : value))),
    })),
    isUnchanged: isOn.every((value, row) => value === stored[row]),
    isAllOff: !isOn.includes(true),
    onResetFilter: () => setIsOn(isOn.map(() => false)),
    /** Reverts to the stored filter. */
    cleanup: () => setIsOn(stored),
    record: Object.fromEntries(
      sellerTypes.filter((_, row) => isOn[row]).map(type => [type[vocabulary], true]),
    ) as ListingFilter,
  };
}
