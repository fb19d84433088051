export { HomeScreenstaticNumbers, HomeScreenstyles } from './Home';
/** @public */
export { HomeBuyerAddProductstaticNumbers, HomeBuyerAddProductstyles } from './HomeBuyerAddProduct';
export { SuccessStorystaticNumbers, SuccessStorystyles } from './SuccessStory';
export { ViewAllstaticNumber, ViewAllstyles } from './ViewAll';
