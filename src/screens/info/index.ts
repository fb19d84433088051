export { AboutUsScreen } from './about/AboutUsScreen';
export { NoInternetConnectionScreen } from './NoInternetConnectionScreen';
export { ReferEarnRewardsScreen } from './referral/ReferEarnRewardsScreen';
export { ReferralCodeScreen } from './referral/ReferralCodeScreen';
export { TermAndCondtionScreen as TermAndConditionScreen } from './terms/TermAndCondtionScreen';
export { UpcommingScreen as ComingsoonScreen } from './UpcommingScreen';
