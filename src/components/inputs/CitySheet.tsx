import { type Ref, useImperativeHandle, useState } from 'react';

import { useCitySearch } from '@/hooks/useCitySearch';
import type { CityRecord } from '@/services/product';
import { useAppDispatch } from '@/state';
import { clearSearchCities } from '@/state/product/slice';
import { screenHeight } from '@/theme/scaling';
import { Sheet, type SheetHandle } from '../overlays/Sheet';
import { CityList } from './CityList';
import { SearchHeaderCity } from './SearchHeaderCity';

interface CitySheetProps {
  ref: Ref<SheetHandle>;
  onCitySelect: (city: CityRecord) => void;
}

/** The city search in a sheet. Opening it clears the suggestions of an earlier search. */
export function CitySheet({ ref, onCitySelect }: CitySheetProps) {
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const open = () => {
    dispatch(clearSearchCities());
    setIsOpen(true);
  };
  useImperativeHandle(ref, () => ({ open, close }));

  return (
    <Sheet label="Select City" visible={isOpen} height={screenHeight / 2} onClose={close}>
      <CityChoice onCitySelect={onCitySelect} close={close} />
    </Sheet>
  );
}

/** A component of its own, so that new suggestions re-render nothing else. */
function CityChoice({ onCitySelect, close }: Pick<CitySheetProps, 'onCitySelect'> & { close: () => void }) {
  const { cities, clear } = useCitySearch();
  const leave = () => {
    close();
    clear();
  };
  return (
    <>
      <SearchHeaderCity />
      <CityList data={cities} setCity={onCitySelect} onCitySelect={leave} />
    </>
  );
}
