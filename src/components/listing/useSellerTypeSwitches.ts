import { useState } from 'react';

import { useAppSelector } from '@/state';
import type { ListingFilter } from '@/state/product/fields';

/** The kinds of sellers, and the names under which the search and the category listings filter by them. */
const sellerTypes = [
  { title: 'Ov Trusted', search: 'veriseal', category: 'isOvTrusted' },
  { title: 'Manufacturer', search: 'manufacturer', category: 'isManufacturer' },
  { title: 'Trader', search: 'traders', category: 'isTrader' },
  { title: 'Exporter', search: 'exporter', category: 'isExporter' },
  { title: 'Distributer', search: 'wholesaler_or_distributor', category: 'isDistributer' },
] as const;

export type FilterVocabulary = 'search' | 'category';

/** The switches of a filter form, which change nothing in the listing until the form stores their `record`. */
export function useSellerTypeSwitches(vocabulary: FilterVocabulary) {
  const filters = useAppSelector(state => state.productReducer.filters);
  const stored = sellerTypes.map(type => !!filters[type[vocabulary]]);
  const [isOn, setIsOn] = useState(stored);
  // Follows changes made elsewhere; otherwise "Apply" would bring dropped filters back.
  const [followed, setFollowed] = useState(filters);
  if (followed !== filters) {
    setFollowed(filters);
    setIsOn(stored);
  }

  return {
    /** Props of the kit's `Toggle`. */
    toggles: sellerTypes.map(({ title }, row) => ({
      title,
      isEnabled: isOn[row],
      setIsEnabled: (turn: (value: boolean) => boolean) =>
        setIsOn(isOn.map((value, index) => (index === row ? turn(value) : value))),
    })),
    isUnchanged: isOn.every((value, row) => value === stored[row]),
    isAllOff: !isOn.includes(true),
    onResetFilter: () => setIsOn(isOn.map(() => false)),
    /** Goes back to the stored filter. */
    cleanup: () => setIsOn(stored),
    record: Object.fromEntries(
      sellerTypes.filter((_, row) => isOn[row]).map(type => [type[vocabulary], true]),
    ) as ListingFilter,
  };
}
