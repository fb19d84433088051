import { useState } from 'react';

import type { BusinessLocationUpdate, StateRecord } from '@/services/inquiry';
import type { CityRecord } from '@/services/product';
import { useAppSelector } from '@/state';
import { rowsOf } from '@/utils/records';

export type LocationList = 'states' | 'include' | 'exclude';

/** A state or a city. */
export interface Place {
  id: number | string;
  name: string;
  /** Shown in the suggestions. */
  label: string;
}

export const placeOfState = ({ state_id, state }: StateRecord): Place => ({ id: state_id, name: state, label: state });
export const placeOfCity = (row: CityRecord): Place => ({ id: row.city_id, name: row.city, label: row.optionLabel });

export interface LocationChoice {
  lists: Record<LocationList, Place[]>;
  setList: (list: LocationList, places: Place[]) => void;
  /** The ids to post. */
  request: BusinessLocationUpdate;
}

/** The seller's location preferences. A list follows the profile until it is edited, so a refetch loses no edit. */
export function useLocationChoice(): LocationChoice {
  const states = useAppSelector(state => state.authReducer.profileData?.business_states);
  const include = useAppSelector(state => state.authReducer.profileData?.include_business_cities);
  const exclude = useAppSelector(state => state.authReducer.profileData?.exclude_business_cities);
  const [edits, setEdits] = useState<Partial<LocationChoice['lists']>>({});

  const lists = {
    states: rowsOf<StateRecord>(states).map(placeOfState),
    include: rowsOf<CityRecord>(include).map(placeOfCity),
    exclude: rowsOf<CityRecord>(exclude).map(placeOfCity),
    ...edits,
  };
  const idsOf = (list: LocationList) => lists[list].map(({ id }) => id);

  return {
    lists,
    setList: (list, places) => setEdits(current => ({ ...current, [list]: places })),
    request: { business_states: idsOf('states'), include_cities: idsOf('include'), exclude_cities: idsOf('exclude') },
  };
}
