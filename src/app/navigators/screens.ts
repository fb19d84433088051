import type { ScreenOf, StackName } from '@/navigation/routes';
import { later, lazyScreen, lazyScreens, type ScreenComponent } from './lazyScreen';

/** Whoever signs in sees several of these in a row. */
const signIn = lazyScreens(() => import('@/screens/signin'));
const success = lazyScreens(() => import('@/screens/success'));

const laterSellerHome = lazyScreen(() =>
  import('@/screens/home/LaterSellerHomeScreen').then(m => m.LaterSellerHomeScreen),
);

/** The screens by the names of their routes. A row that says `later` still waits for its screen. */
export const screens = {
  // Sign-in
  LoginScreen: signIn('NewLoginScreen'),
  OtpScreen: signIn('NewOtpScreen'),
  SegregationWelcomeScreen: signIn('SegregationWelcomeScreen'),
  SegregationAddGstinScreen: signIn('SegregationAddGstinScreen'),
  MoreDetailsScreen: signIn('MoreDetailsScreen'),
  ForgotPasswordScreen: signIn('ForgotPasswordScreen'),
  ForgotPasswordVerifyOtpScreen: signIn('ForgotPasswordVerifyOtpScreen'),
  SetNewPasswordScreen: signIn('SetNewPasswordScreen'),
  EmailLoginScreen: signIn('EmailLoginScreen'),

  // Homes
  viewAllScreen: lazyScreen(() => import('@/screens/home/ViewAllScreen').then(m => m.ViewAllScreen)),
  SuccessStoryScreen: lazyScreen(() => import('@/screens/home/SuccessStoryScreen').then(m => m.SuccessStoryScreen)),
  WebviewScreen: lazyScreen(() => import('@/screens/home/WebviewScreen').then(m => m.WebviewScreen)),
  HomeScreen: lazyScreen(() => import('@/screens/home/HomeScreen').then(m => m.HomeScreen)),
  SellFreeSellerHomeScreen: laterSellerHome,
  SellPaidSellerHomeScreen: laterSellerHome,
  SuggestedActionScreen: later,

  // Search
  SearchScreen: lazyScreen(() => import('@/screens/search/SearchScreen').then(m => m.SearchScreen)),

  // Seller pages
  SellerDetailScreen: later,
  SellerSignUpScreen: lazyScreen(() => import('@/screens/signin/SellerSignUpScreen').then(m => m.SellerSignUpScreen)),

  // Inquiries and buy leads
  ChatLeadScreen: later,
  ChatInquiryScreen: later,
  ReciveEnquieryScreen: later,
  EnquireListBySellerScreen: later,
  MaskingInquiriesScreen: later,
  BuyLeadScreen: later,
  MessageScreen: later,
  NewMessageScreen: later,
  NewChatScreen: later,
  NewBuyTradeLeadScreen: later,
  NewBuyLeadSearchScreen: later,
  NewBuyLeadSendInquiryScreen: later,
  ChatCatalogProductListingScreen: later,
  NewChatBuyLeadScreen: later,
  NewBuyLeadListingScreen: later,

  // Requirements
  PostbyreqScreen: later,
  PostbyreqDetailsScreen: later,

  // Account
  MyRequirementScreen: later,
  AccountSettingScreen: later,
  PbrBySellerScreen: later,
  UpdateProfileScreen: later,
  SellerBusinessDetailScreen: later,
  AboutUsScreen: later,
  OvAssistanceScreen: later,
  TermAndConditionScreen: later,
  DeleteAccountScreen: later,
  NewUpdateProfileScreen: later,
  OtpChangeEmailMobileScreen: later,
  ProfileSucessScreen: later,
  NewServiceRequestSupportScreen: later,
  ReferEarnRewardsScreen: later,
  ReferralCodeScreen: later,
  CatalogProgressReportScreen: later,
  InquiriesSettingsScreen: later,
  ManageKeywordsScreen: later,
  ManageMoqsScreen: later,
  ManageLocationScreen: later,
  ComingsoonScreen: later,

  // Products
  NotificationScreen: later,
  ContactBookScreen: later,
  CallLogsScreen: later,
  MyWishlistScreen: lazyScreen(() => import('@/screens/product/MyWishlistScreen').then(m => m.MyWishlistScreen)),
  ProductDetailsScreen: lazyScreen(() =>
    import('@/screens/product/ProductDetailsScreen').then(m => m.ProductDetailsScreen),
  ),
  ProductListingScreen: lazyScreen(() =>
    import('@/screens/search/ProductListingScreen').then(m => m.ProductListingScreen),
  ),
  FilterScreen: lazyScreen(() => import('@/screens/search/FilterScreen').then(m => m.FilterScreen)),
  SortByScreen: lazyScreen(() => import('@/screens/search/SortByScreen').then(m => m.SortByScreen)),
  MyProductScreen: later,
  AddNewProductScreen: later,
  ProductAddSuccessfullyScreen: later,
  AddProductSucessScreen: later,
  NewCollectionScreen: later,
  ProductListingOldScreen: lazyScreen(() =>
    import('@/screens/product/ProductListingOldScreen').then(m => m.ProductListingOldScreen),
  ),
  AddBulkProductScreen: later,

  // Plans
  PlansScreen: later,
  OrderHistoryScreen: later,
  InvoiceScreen: later,
  PlanDetailscreen: later,

  // Categories
  CategoryScreen: later,
  CategorySubtitleScreen: later,
  MicroCategoryScreen: later,

  // Micro-categories
  ProductListingForMicroCategoryScreen: later,

  // Appointments
  BookAnAppointmentScreen: later,
  MyAppointmentScreen: later,
  SuccessScreen: success('SuccessScreen'),
  NewPbrSuccessScreen: success('NewPbrSuccessScreen'),
} satisfies Record<ScreenOf<StackName>, ScreenComponent>;

export const onboarding = signIn('OnboardingScreen');
