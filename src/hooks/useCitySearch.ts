import { useAppDispatch, useAppSelector } from '@/state';
import { clearSearchCities, requestSearchCity } from '@/state/product/slice';

/** Three letters start a search; fewer take the last suggestions away. */
const searchCity = (text: string) =>
  text.length > 2 ? requestSearchCity({ cityKeyword: text, limit: 10 }) : clearSearchCities();

/** The suggestions of all city fields are the same ones: who is done with them clears them. */
export function useCitySearch() {
  const dispatch = useAppDispatch();
  const cities = useAppSelector(state => state.productReducer.searchCities);
  return {
    cities,
    search: (text: string) => void dispatch(searchCity(text)),
    clear: () => void dispatch(clearSearchCities()),
  };
}
