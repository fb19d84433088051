export { CategorystaticNumber, Categorystyles } from './Category';
export { CategorySubtitlestaticNumber, CategorySubtitlestyles } from './CategorySubtitle';
export { MicroCategorystaticNumber, MicroCategorystyle } from './MicroCategory';
