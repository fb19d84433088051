export { EmailLoginScreen } from './EmailLoginScreen';
export { ForgotPasswordScreen } from './ForgotPasswordScreen';
export { ForgotPasswordVerifyOtpScreen } from './ForgotPasswordVerifyOtpScreen';
export { MoreDetailsScreen } from './MoreDetailsScreen';
export { NewLoginScreen } from './NewLoginScreen';
export { NewOtpScreen } from './NewOtpScreen';
export { OnboardingScreen } from './OnboardingScreen';
export { SetNewPasswordScreen } from './SetNewPasswordScreen';
