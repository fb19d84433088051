import { beforeEach, expect, jest, test } from '@jest/globals';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { navigationRef, open, type Target } from '@/navigation';
import { removeAllFilter, setAppliedFilters } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { pressText } from '../../../test/render';
import { FilterScreen } from './FilterScreen';
import { SortByScreen } from './SortByScreen';

const Root = createNativeStackNavigator();
const Products = createNativeStackNavigator();
const Blank = () => null;
const navigator = 'ProductStackNavigations';

const ProductStack = () => (
  <Products.Navigator>
    <Products.Screen name="MyWishlistScreen" component={Blank} />
    <Products.Screen name="FilterScreen" component={FilterScreen as never} />
    <Products.Screen name="SortByScreen" component={SortByScreen as never} />
    <Products.Screen name="ProductListingScreen" component={Blank} />
  </Products.Navigator>
);

function openForm(form: Target) {
  render(
    <Provider store={appStore}>
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator>
          <Root.Screen name={navigator} component={ProductStack} />
        </Root.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => open(form));
}
const currentRoute = () => navigationRef.getCurrentRoute();

beforeEach(() => {
  jest.useFakeTimers();
  appStore.dispatch(removeAllFilter());
});

test('the filter screen keeps filters that it has no switch for, in chip order', () => {
  const city = 'Pune,12';
  appStore.dispatch(
    setAppliedFilters({ isTrader: true, manufacturer: true, isAssisted: true, minimumRating: '4', city }),
  );
  openForm({ navigator, screen: 'FilterScreen' });
  expect(screen.getByText('Pune')).toBeTruthy();
  fireEvent.press(screen.getByRole('switch', { name: 'Manufacturer' }));
  pressText('Apply Filters');
  expect(Object.entries(appStore.getState().productReducer.filters)).toEqual([
    ['city', city],
    ['minimumRating', '4'],
    ['isAssisted', true],
    ['isManufacturer', true],
    ['isTrader', true],
  ]);
  expect(currentRoute()?.name).toBe('MyWishlistScreen');
});

test('resetting the filter screen clears the filter', () => {
  appStore.dispatch(setAppliedFilters({ city: 'Pune', isTrader: true }));
  openForm({ navigator, screen: 'FilterScreen' });
  pressText('Reset');
  expect(appStore.getState().productReducer.filters).toEqual({});
  expect(currentRoute()?.name).toBe('MyWishlistScreen');
});

test('sorting passes the selection to the listing, and goes back without one', () => {
  openForm({ navigator, screen: 'SortByScreen', params: { title: 'pipes' } });
  pressText('Relevance', 'Latest Arrivals', 'SORT');
  expect(currentRoute()).toMatchObject({
    name: 'ProductListingScreen',
    params: { title: 'pipes', sorting: 'Latest Arrivals' },
  });
  act(() => navigationRef.goBack());
  pressText('RESET', 'SORT');
  expect(currentRoute()?.name).toBe('MyWishlistScreen');
});
