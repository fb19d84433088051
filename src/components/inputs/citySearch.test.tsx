import { expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { useCitySearch } from '@/hooks/useCitySearch';
import { renderWithStore } from '../../../test/render';
import { received, replies, settle } from '../../../test/server';
import { CityList } from './CityList';
import { SearchHeaderCity } from './SearchHeaderCity';

test('three letters search for cities; fewer clear the results and cancel the request', async () => {
  const path = 'component/locator_suggest_json.html';
  replies[path] = ({ query }) =>
    [{ city_id: 12, city: 'Pune', optionLabel: `Pune for ${query.city_initials}` }] as object;
  const chosen = jest.fn();
  const Search = () => (
    <>
      <SearchHeaderCity />
      <CityList
        data={useCitySearch().cities}
        setCity={city => chosen('set', city.city_id)}
        onCitySelect={city => chosen('select', city.city_id)}
      />
    </>
  );
  renderWithStore(<Search />);
  const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search City'), text);

  ['Pu', 'Pun', 'Pune'].forEach(type);
  fireEvent.press(await screen.findByText('Pune for Pune'));
  expect(chosen.mock.calls).toEqual([
    ['set', 12],
    ['select', 12],
  ]);
  type('Pu');
  expect(screen.queryByText(/Pune for/)).toBeNull();

  type('Pun');
  type('Pu');
  await waitFor(() => expect(received).toHaveLength(3));
  await act(() => settle(100));
  expect(received.at(-1)?.query).toEqual({ city_initials: 'Pun', limit: '10' });
  expect(screen.queryByText(/Pune for/)).toBeNull();
});
