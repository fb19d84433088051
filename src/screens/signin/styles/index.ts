export { MoreDetailsstaticNumbers, MoreDetailsstyles } from './MoreDetails';
export { NewLoginstaticNumbers, NewLoginstyles } from './NewLogin';
export { NewOtpstaticNumbers, NewOtpstyles } from './NewOtp';
export { OnBoardingstaticNumbers, OnBoardingstyles } from './OnBoarding';
