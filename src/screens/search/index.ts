export { FilterScreen } from './FilterScreen';
export { ProductListingScreen } from './ProductListingScreen';
export { SearchScreen } from './SearchScreen';
export { SortByScreen } from './SortByScreen';
