export { DeleteAccountScreen } from './deletion/DeleteAccountScreen';
export { AccountSettingScreen } from './menu/AccountSettingScreen';
export { SellerBusinessDetailScreen } from './olderForms/SellerBusinessDetailScreen';
export { UpdateProfileScreen } from './olderForms/UpdateProfileScreen';
export { NewUpdateProfileScreen } from './profile/NewUpdateProfileScreen';
export { OtpChangeEmailMobileScreen } from './profile/OtpChangeEmailMobileScreen';
export { ProfileSucessScreen } from './profile/ProfileSucessScreen';
