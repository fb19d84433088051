export { DeleteAccountScreen } from './deletion/DeleteAccountScreen';
export { AccountSettingScreen } from './menu/AccountSettingScreen';
export { SellerBusinessDetailScreen } from './legacyForms/SellerBusinessDetailScreen';
export { UpdateProfileScreen } from './legacyForms/UpdateProfileScreen';
export { NewUpdateProfileScreen } from './profile/NewUpdateProfileScreen';
export { OtpChangeEmailMobileScreen } from './profile/OtpChangeEmailMobileScreen';
export { ProfileSucessScreen } from './profile/ProfileSucessScreen';
