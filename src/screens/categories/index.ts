export { CategoryScreen } from './CategoryScreen';
export { CategorySubtitleScreen } from './CategorySubtitleScreen';
export { MicroCategoryScreen } from './MicroCategoryScreen';
export { ProductListingForMicroCategoryScreen } from './ProductListingForMicroCategoryScreen';
