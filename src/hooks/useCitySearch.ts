import { useAppDispatch, useAppSelector } from '@/state';
import { clearSearchCities, requestSearchCity } from '@/state/product/slice';

/** Three or more letters start a search; fewer clear the suggestions. */
const searchCity = (text: string) =>
  text.length > 2 ? requestSearchCity({ cityKeyword: text, limit: 10 }) : clearSearchCities();

/** All city fields share one list of suggestions, so call `clear` when done. */
export function useCitySearch() {
  const dispatch = useAppDispatch();
  const cities = useAppSelector(state => state.productReducer.searchCities);
  return {
    cities,
    search: (text: string) => void dispatch(searchCity(text)),
    clear: () => void dispatch(clearSearchCities()),
  };
}
