import { words, type Words } from './words';

const screenKeys = `
  aboutUsScreen accountEnquireScreen accountScreen accountSettingScreen addBulkProductScreen addNewProductScreen
  addProductSucessScreen addScreen bookAnAppointmentScreen buyLeadScreen callLogsScreen catalogProgressReportScreen
  categoryScreen categorySubtitleScreen chatCatalogProductListingScreen chatInquiryScreen chatInquiryScreenNew
  chatLeadScreen comingsoonScreen communityScreen contactBookSreen deleteAccountScreen editProductScreen
  emailLoginScreen enquireListBySellerScreen filterScreen forgotPasswordScreen forgotPasswordVerifyOtpScreen
  homeScreen inquiriesSettingsScreen inquiryScreen invoiceScreen loginScreen manageKeywordsScreen
  manageLocationScreen manageMoqsScreen maskingInquiriesScreen messageScreen microcategoryScreen moreDetailsScreen
  myAppointmentScreen myProductScreen myRequirementScreen myWishlistScreen newBuyLeadListingScreen
  newBuyLeadSearchScreen newBuyLeadSendInquiryScreen newBuyTradeLeadScreen newChatBuyLeadScreen newChatScreen
  newCollectionScreen newloginScreen newMessageScreen newOtpScreen newPbrSuccessScreen
  newServiceRequestSupportScreen newUpdateProfileScreen noInternetConnectionScreen notificationScreen
  onboardingScreen orderHistoryScreen otpChangeEmailMobileScreen otpScreen ovAssistanceScreen pbrBySellerScreen
  planDetailscreen plansScreen postbyreqDetailsScreen postbyreqScreen productAddedSuccessScreen
  productAddSuccessfullyScreen productDetailsScreen productListingForMicroCategoryScreen productListingOldScreen
  productListingScreen profileSucessScreen reciveEnquieryScreen referEarnRewardsScreen referralCodeScreen
  searchScreen segregationAddGstinScreen segregationWelcomeScreen sellerBusinessDetailScreen sellerDetailScreen
  sellerSignUpScreen sellFreeSellerHomeScreen sellPaidSellerHomeScreen setNewPasswordScreen sortByScreen
  splashScreen successScreen successStoryScreen suggestedActionScreen termAndConditionScreen updateProfileScreen
  viewAllScreen webviewScreen welcomeScreen` as const;

const navigatorKeys = `
  newSellFreeHomeNavigation homeNavigation authNavigation homeStackNavigations productStackNavigations
  searchStackNavigations inquiryStackNavigations sellerStackNavigations postbyreqStackNavigations
  accountStackNavigations categoryStackNavigations microcategoryListingStackNavigations paymentStackNavigator
  otherStackNavigations` as const;

const otherNames = {
  contactBookSreen: 'ContactBookScreen',
  microcategoryScreen: 'MicroCategoryScreen',
  viewAllScreen: 'viewAllScreen',
} as const;

/** A route bears its key with a capital first letter, apart from the few above. */
type Names<Key extends string> = {
  readonly [K in Key]: K extends keyof typeof otherNames ? (typeof otherNames)[K] : Capitalize<K>;
};

const named = <Text extends string>(keys: Text) =>
  Object.fromEntries(words(keys).map(key => [key, `${key[0].toUpperCase()}${key.slice(1)}`])) as Names<Words<Text>>;

export const screenNames = { ...named(screenKeys), ...otherNames };
export const navigatorNames = named(navigatorKeys);

/** Screens that need the whole height. */
export const hideTabScreenNames = [
  screenNames.sellerSignUpScreen,
  screenNames.postbyreqScreen,
  screenNames.sellerDetailScreen,
  screenNames.newUpdateProfileScreen,
  screenNames.otpChangeEmailMobileScreen,
  screenNames.profileSucessScreen,
];
