export { AddProductstaticNumbers, AddProductstyles } from './AddProduct';
export { MoreDetailsstaticNumbers, MoreDetailsstyles } from './MoreDetails';
export { NewLoginstaticNumbers, NewLoginstyles } from './NewLogin';
export { OnBoardingstaticNumbers, OnBoardingstyles } from './OnBoarding';
export { SegregationAddGstinstaticNumbers, SegregationAddGstinstyles } from './SegregationAddGstin';
export { SegregationWelcomestyles } from './SegregationWelcome';
// SelleSignup is imported directly by its screen.
