export { AddProductstaticNumbers, AddProductstyles } from './AddProduct';
export { MoreDetailsstaticNumbers, MoreDetailsstyles } from './MoreDetails';
export { NewLoginstaticNumbers, NewLoginstyles } from './NewLogin';
/** @public */
export { NewOtpstaticNumbers, NewOtpstyles } from '@/components/auth/NewOtp.styles';
export { OnBoardingstaticNumbers, OnBoardingstyles } from './OnBoarding';
export { SegregationAddGstinstaticNumbers, SegregationAddGstinstyles } from './SegregationAddGstin';
export { SegregationWelcomestyles } from './SegregationWelcome';
// SelleSignup is imported directly by its screen.
