import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { Words } from '@/constants/words';
import type { ProductDataItem } from '@/services/home';
import type { CatalogProductRow } from '@/services/product';

/** The screens of each stack, in their order. */
export const stacks = {
  AuthNavigation: `
    LoginScreen OtpScreen SegregationWelcomeScreen SegregationAddGstinScreen MoreDetailsScreen ForgotPasswordScreen
    ForgotPasswordVerifyOtpScreen SetNewPasswordScreen EmailLoginScreen`,
  HomeStackNavigations: `
    viewAllScreen SuccessStoryScreen WebviewScreen HomeScreen SellFreeSellerHomeScreen SellPaidSellerHomeScreen
    SuggestedActionScreen`,
  SearchStackNavigations: 'SearchScreen',
  SellerStackNavigations: 'SellerDetailScreen SellerSignUpScreen',
  InquiryStackNavigations: `
    ChatLeadScreen ChatInquiryScreen ReciveEnquieryScreen EnquireListBySellerScreen MaskingInquiriesScreen
    BuyLeadScreen MessageScreen NewMessageScreen NewChatScreen NewBuyTradeLeadScreen NewBuyLeadSearchScreen
    NewBuyLeadSendInquiryScreen ChatCatalogProductListingScreen NewChatBuyLeadScreen NewBuyLeadListingScreen`,
  PostbyreqStackNavigations: 'PostbyreqScreen PostbyreqDetailsScreen',
  AccountStackNavigations: `
    MyRequirementScreen AccountSettingScreen PbrBySellerScreen UpdateProfileScreen SellerBusinessDetailScreen
    AboutUsScreen OvAssistanceScreen TermAndConditionScreen DeleteAccountScreen NewUpdateProfileScreen
    OtpChangeEmailMobileScreen ProfileSucessScreen NewServiceRequestSupportScreen ReferEarnRewardsScreen
    ReferralCodeScreen CatalogProgressReportScreen InquiriesSettingsScreen ManageKeywordsScreen ManageMoqsScreen
    ManageLocationScreen ComingsoonScreen`,
  ProductStackNavigations: `
    NotificationScreen ContactBookScreen CallLogsScreen MyWishlistScreen ProductDetailsScreen ProductListingScreen
    FilterScreen SortByScreen MyProductScreen AddNewProductScreen ProductAddSuccessfullyScreen AddProductSucessScreen
    NewCollectionScreen ProductListingOldScreen AddBulkProductScreen`,
  PaymentStackNavigator: 'PlansScreen OrderHistoryScreen InvoiceScreen PlanDetailscreen',
  CategoryStackNavigations: 'CategoryScreen CategorySubtitleScreen MicroCategoryScreen',
  MicrocategoryListingStackNavigations: 'ProductListingForMicroCategoryScreen FilterScreen',
  OtherStackNavigations: 'BookAnAppointmentScreen MyAppointmentScreen SuccessScreen NewPbrSuccessScreen',
} as const;

export type StackName = keyof typeof stacks;
export type ScreenOf<Stack extends StackName> = Words<(typeof stacks)[Stack]>;

type HomeTab =
  | 'HomeScreen'
  | 'SellFreeSellerHomeScreen'
  | 'SellPaidSellerHomeScreen'
  | 'MyRequirementScreen'
  | 'InquiryScreen'
  | 'AddScreen'
  | 'CommunityScreen'
  | 'NewBuyLeadListingScreen'
  | 'AccountScreen'
  | 'AddNewProductScreen';

/** The tab to open: "Personal Details" or "Business Details". */
type NewUpdateProfileScreenParams = { categoryName?: string };
/** The new contact to verify; exactly one is given. */
export type OtpChangeEmailMobileScreenParams = { email?: string; mobile?: string; whatsaapNo?: string };
type ProfileSucessScreenParams = { from?: 'p' | 'b'; email?: string; phoneNo?: string; whatsaapNo?: string };
/** `from` is a value of `SuccessScreenFromTitle`. */
type NewPbrSuccessScreenParams = { from?: string; msg?: string; keyword?: string };
type SuccessScreenParams = NewPbrSuccessScreenParams & { dateAndTimeSlot?: string };

/** What screens are opened with; those that aren't named here take nothing. A screen that must have a value says so. */
export interface ScreenParams {
  OtpScreen: { mobile: string; email: string };
  MoreDetailsScreen: { email: string; mobile?: string };
  ForgotPasswordVerifyOtpScreen: { email: string };
  /** A rail of the home with all its products. */
  viewAllScreen: { title: string; id?: number; SliderData: ProductDataItem[] };
  WebviewScreen: { url?: string; headerName?: string } | undefined;
  ChatInquiryScreen: { rfId: string | number };
  NewChatScreen: { rfId: string | number };
  NewChatBuyLeadScreen: { connectedSellerId?: string | number; leadId: string | number };
  NewBuyLeadListingScreen: { selectedLabel?: string } | undefined;
  /** `from` tells where the search was started. */
  ProductListingScreen: { title: string; catId?: string | number; from?: string; sorting?: string };
  /** Hands on to the listing what it was opened with. */
  SortByScreen: ScreenParams['ProductListingScreen'];
  ProductListingOldScreen: { title: string; catId?: string | number };
  ProductDetailsScreen: { productId: string | number; source?: string };
  SearchScreen: { from?: string } | undefined;
  MyProductScreen: { title?: string } | undefined;
  /** `from: 'list'` edits the product `productId`. */
  AddNewProductScreen:
    | { from?: string; productId?: string | number; source?: string; isCatalog?: boolean; catalogId?: number }
    | undefined;
  /** `from` is "list" after an edit. */
  AddProductSucessScreen: { from?: string } | undefined;
  NewCollectionScreen: { data: CatalogProductRow[]; headerTitle?: string };
  PostbyreqScreen: { from?: string } | undefined;
  /** `from` is the tab shown first: 0 for the products. */
  SellerDetailScreen: { profileId: string | number; productId?: string | number; source?: string; from?: number };
  PbrBySellerScreen: { title: string; quick_inq_id: string | number; quantity: string; price: string; city: string };
  CategorySubtitleScreen: { cat_id: number; title: string };
  NewUpdateProfileScreen: NewUpdateProfileScreenParams | undefined;
  OtpChangeEmailMobileScreen: OtpChangeEmailMobileScreenParams | undefined;
  ProfileSucessScreen: ProfileSucessScreenParams | undefined;
  SuccessScreen: SuccessScreenParams | undefined;
  NewPbrSuccessScreen: NewPbrSuccessScreenParams | undefined;
  MicroCategoryScreen: { title?: string; catId?: string | number } | undefined;
  ProductListingForMicroCategoryScreen: { title?: string; catId?: string | number } | undefined;
}

type ParamsOf<Screen extends string> = Screen extends keyof ScreenParams ? ScreenParams[Screen] : undefined;
type ParamsOfAll<Screen extends string> = { [Name in Screen]: ParamsOf<Name> };

/** The navigators that hold screens, as routes of the root. */
export type NavigatorParams = { [Stack in StackName]: ParamsOfAll<ScreenOf<Stack>> } & {
  HomeNavigation: ParamsOfAll<HomeTab>;
};

export type RootParams = {
  [Name in keyof NavigatorParams]: NavigatorScreenParams<NavigatorParams[Name]> | object | undefined;
} & { SplashScreen: undefined; OnboardingScreen: undefined };

type AnyScreen = ScreenOf<StackName> | HomeTab;

/** What a screen is given, by the name of its route. */
export interface ScreenProps<Name extends AnyScreen> {
  route: { key: string; name: string; params: ParamsOf<Name> };
  /** For moves inside the screen's own stack; everything else is for `open`. */
  navigation: NativeStackNavigationProp<ParamsOfAll<AnyScreen> & RootParams>;
}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the library's way to learn the routes
  namespace ReactNavigation {
    interface RootParamList extends RootParams, ParamsOfAll<AnyScreen> {}
  }
}
