import { useState } from 'react';

import { CountryCodelist } from '@/components/inputs/CountryCodelist';
import { SearchHeader } from '@/components/inputs/SearchHeader';
import { Sheet } from '@/components/overlays/Sheet';
import { countryList, type CountryRecord } from '@/constants/countries';
import { NewLoginstaticNumbers as numbers } from '../styles';

interface CountrySheetProps {
  visible: boolean;
  onClose: () => void;
  onSelect: (country: CountryRecord) => void;
}

export const CountrySheet = ({ visible, onClose, onSelect }: CountrySheetProps) => (
  <Sheet
    label="Select Country"
    visible={visible}
    height={numbers.actionSheetHeight}
    duration={numbers.rbSheetOpenDuration}
    onClose={onClose}
  >
    <Countries onClose={onClose} onSelect={onSelect} />
  </Sheet>
);

/** Mounted only while the sheet is open, so the search resets each time. */
function Countries({ onClose, onSelect }: Omit<CountrySheetProps, 'visible'>) {
  const [found, setFound] = useState(countryList);
  return (
    <>
      <SearchHeader setFilterCountryList={setFound} />
      <CountryCodelist data={found} setCountry={onSelect} onCountrySelect={onClose} />
    </>
  );
}
