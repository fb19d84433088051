import type { RouteName } from '@/navigation/routes';
import { lazyScreens, type ScreenComponent } from './lazyScreen';

/** Every screen by its route name, one chunk per feature. A feature's index exports its screens under these names. */
export const screens = {
  ...lazyScreens(
    () => import('@/screens/signin'),
    [
      'OnboardingScreen',
      'LoginScreen',
      'OtpScreen',
      'SegregationWelcomeScreen',
      'SegregationAddGstinScreen',
      'MoreDetailsScreen',
      'ForgotPasswordScreen',
      'ForgotPasswordVerifyOtpScreen',
      'SetNewPasswordScreen',
      'EmailLoginScreen',
      'SellerSignUpScreen',
    ],
  ),

  ...lazyScreens(
    () => import('@/screens/home'),
    [
      'HomeScreen',
      'viewAllScreen',
      'SuccessStoryScreen',
      'WebviewScreen',
      'SellFreeSellerHomeScreen',
      'SellPaidSellerHomeScreen',
      'SuggestedActionScreen',
    ],
  ),

  ...lazyScreens(
    () => import('@/screens/search'),
    ['SearchScreen', 'ProductListingScreen', 'FilterScreen', 'SortByScreen'],
  ),

  ...lazyScreens(
    () => import('@/screens/product'),
    ['ProductDetailsScreen', 'ProductListingOldScreen', 'MyWishlistScreen'],
  ),

  ...lazyScreens(() => import('@/screens/success'), ['SuccessScreen', 'NewPbrSuccessScreen']),

  ...lazyScreens(
    () => import('@/screens/inbox'),
    ['EnquireListBySellerScreen', 'MessageScreen', 'ReciveEnquieryScreen', 'NewMessageScreen'],
  ),

  ...lazyScreens(() => import('@/screens/calls'), ['MaskingInquiriesScreen', 'ContactBookScreen', 'CallLogsScreen']),

  ...lazyScreens(() => import('@/screens/notifications'), ['NotificationScreen']),

  ...lazyScreens(
    () => import('@/screens/chat'),
    ['NewChatScreen', 'NewChatBuyLeadScreen', 'ChatInquiryScreen', 'ChatLeadScreen', 'ChatCatalogProductListingScreen'],
  ),

  ...lazyScreens(
    () => import('@/screens/buyLeads'),
    [
      'NewBuyLeadListingScreen',
      'BuyLeadScreen',
      'NewBuyTradeLeadScreen',
      'NewBuyLeadSearchScreen',
      'NewBuyLeadSendInquiryScreen',
    ],
  ),

  ...lazyScreens(
    () => import('@/screens/catalog'),
    [
      'MyProductScreen',
      'NewCollectionScreen',
      'AddNewProductScreen',
      'AddProductSucessScreen',
      'ProductAddSuccessfullyScreen',
      'AddBulkProductScreen',
      'CatalogProgressReportScreen',
    ],
  ),

  ...lazyScreens(
    () => import('@/screens/inquirySettings'),
    ['InquiriesSettingsScreen', 'ManageKeywordsScreen', 'ManageMoqsScreen', 'ManageLocationScreen'],
  ),

  ...lazyScreens(
    () => import('@/screens/requirements'),
    ['PostbyreqScreen', 'PostbyreqDetailsScreen', 'MyRequirementScreen', 'PbrBySellerScreen', 'AccountEnquireScreen'],
  ),

  ...lazyScreens(
    () => import('@/screens/categories'),
    ['CategoryScreen', 'CategorySubtitleScreen', 'MicroCategoryScreen', 'ProductListingForMicroCategoryScreen'],
  ),

  ...lazyScreens(() => import('@/screens/seller'), ['SellerDetailScreen']),

  ...lazyScreens(
    () => import('@/screens/account'),
    [
      'AccountSettingScreen',
      'NewUpdateProfileScreen',
      'OtpChangeEmailMobileScreen',
      'ProfileSucessScreen',
      'DeleteAccountScreen',
      'UpdateProfileScreen',
      'SellerBusinessDetailScreen',
    ],
  ),

  ...lazyScreens(
    () => import('@/screens/plans'),
    ['PlansScreen', 'PlanDetailscreen', 'OrderHistoryScreen', 'InvoiceScreen'],
  ),

  ...lazyScreens(() => import('@/screens/appointments'), ['BookAnAppointmentScreen', 'MyAppointmentScreen']),

  ...lazyScreens(() => import('@/screens/support'), ['OvAssistanceScreen', 'NewServiceRequestSupportScreen']),

  ...lazyScreens(
    () => import('@/screens/info'),
    [
      'AboutUsScreen',
      'TermAndConditionScreen',
      'ReferEarnRewardsScreen',
      'ReferralCodeScreen',
      'NoInternetConnectionScreen',
      'ComingsoonScreen',
    ],
  ),
} satisfies Record<RouteName | 'OnboardingScreen', ScreenComponent>;
