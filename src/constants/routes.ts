/** The screens of each stack. The first one is the stack's initial route. */
export const stacks = {
  AuthNavigation: [
    'LoginScreen',
    'OtpScreen',
    'SegregationWelcomeScreen',
    'SegregationAddGstinScreen',
    'MoreDetailsScreen',
    'ForgotPasswordScreen',
    'ForgotPasswordVerifyOtpScreen',
    'SetNewPasswordScreen',
    'EmailLoginScreen',
  ],
  HomeStackNavigations: [
    'viewAllScreen',
    'SuccessStoryScreen',
    'WebviewScreen',
    'HomeScreen',
    'SellFreeSellerHomeScreen',
    'SellPaidSellerHomeScreen',
    'SuggestedActionScreen',
  ],
  SearchStackNavigations: ['SearchScreen'],
  SellerStackNavigations: ['SellerDetailScreen', 'SellerSignUpScreen'],
  InquiryStackNavigations: [
    'ChatLeadScreen',
    'ChatInquiryScreen',
    'ReciveEnquieryScreen',
    'EnquireListBySellerScreen',
    'MaskingInquiriesScreen',
    'BuyLeadScreen',
    'MessageScreen',
    'NewMessageScreen',
    'NewChatScreen',
    'NewBuyTradeLeadScreen',
    'NewBuyLeadSearchScreen',
    'NewBuyLeadSendInquiryScreen',
    'ChatCatalogProductListingScreen',
    'NewChatBuyLeadScreen',
    'NewBuyLeadListingScreen',
  ],
  PostbyreqStackNavigations: ['PostbyreqScreen', 'PostbyreqDetailsScreen'],
  AccountStackNavigations: [
    'MyRequirementScreen',
    'AccountSettingScreen',
    'PbrBySellerScreen',
    'UpdateProfileScreen',
    'SellerBusinessDetailScreen',
    'AboutUsScreen',
    'OvAssistanceScreen',
    'TermAndConditionScreen',
    'DeleteAccountScreen',
    'NewUpdateProfileScreen',
    'OtpChangeEmailMobileScreen',
    'ProfileSucessScreen',
    'NewServiceRequestSupportScreen',
    'ReferEarnRewardsScreen',
    'ReferralCodeScreen',
    'CatalogProgressReportScreen',
    'InquiriesSettingsScreen',
    'ManageKeywordsScreen',
    'ManageMoqsScreen',
    'ManageLocationScreen',
    'ComingsoonScreen',
    'AccountEnquireScreen',
    'NoInternetConnectionScreen',
  ],
  ProductStackNavigations: [
    'NotificationScreen',
    'ContactBookScreen',
    'CallLogsScreen',
    'MyWishlistScreen',
    'ProductDetailsScreen',
    'ProductListingScreen',
    'FilterScreen',
    'SortByScreen',
    'MyProductScreen',
    'AddNewProductScreen',
    'ProductAddSuccessfullyScreen',
    'AddProductSucessScreen',
    'NewCollectionScreen',
    'ProductListingOldScreen',
    'AddBulkProductScreen',
  ],
  PaymentStackNavigator: ['PlansScreen', 'OrderHistoryScreen', 'InvoiceScreen', 'PlanDetailscreen'],
  CategoryStackNavigations: ['CategoryScreen', 'CategorySubtitleScreen', 'MicroCategoryScreen'],
  MicrocategoryListingStackNavigations: ['ProductListingForMicroCategoryScreen', 'FilterScreen'],
  OtherStackNavigations: ['BookAnAppointmentScreen', 'MyAppointmentScreen', 'SuccessScreen', 'NewPbrSuccessScreen'],
} as const;

/** Tabs that are not also a screen of some stack. */
const tabOnlyRoutes = ['InquiryScreen', 'AddScreen', 'CommunityScreen', 'AccountScreen'] as const;

/** Route names that no navigator registers. */
const reservedRoutes = [
  'WelcomeScreen',
  'NewloginScreen',
  'NewOtpScreen',
  'ChatInquiryScreenNew',
  'ProductAddedSuccessScreen',
  'EditProductScreen',
] as const;

export type StackName = keyof typeof stacks;
export type ScreenOf<Stack extends StackName> = (typeof stacks)[Stack][number];
export type TabOnlyRoute = (typeof tabOnlyRoutes)[number];

const byKey = <Name extends string>(names: Name[]) =>
  Object.fromEntries(names.map(name => [name[0].toLowerCase() + name.slice(1), name])) as {
    readonly [N in Name as Uncapitalize<N>]: N;
  };

const { contactBookScreen, microCategoryScreen, ...regularScreens } = byKey([
  'SplashScreen',
  'OnboardingScreen',
  ...Object.values(stacks).flat(),
  ...tabOnlyRoutes,
  ...reservedRoutes,
]);

/** Route names by their camel-case key. Two keys are spelt differently from their routes. */
export const screenNames = {
  ...regularScreens,
  contactBookSreen: contactBookScreen,
  microcategoryScreen: microCategoryScreen,
};

export const navigatorNames = byKey([
  'HomeNavigation',
  'NewSellFreeHomeNavigation',
  ...(Object.keys(stacks) as StackName[]),
]);

/**
 * Screens that need the full height.
 * @public
 */
export const hideTabScreenNames = [
  screenNames.sellerSignUpScreen,
  screenNames.postbyreqScreen,
  screenNames.sellerDetailScreen,
  screenNames.newUpdateProfileScreen,
  screenNames.otpChangeEmailMobileScreen,
  screenNames.profileSucessScreen,
];
