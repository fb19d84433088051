import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { PlanOption } from '@/constants/plans';
import type { ScreenOf, StackName, TabOnlyRoute } from '@/constants/routes';
import type { ProductDataItem } from '@/services/home';
import type { CatalogProductRow } from '@/services/product';

type HomeTab =
  | TabOnlyRoute
  | 'HomeScreen'
  | 'SellFreeSellerHomeScreen'
  | 'SellPaidSellerHomeScreen'
  | 'MyRequirementScreen'
  | 'NewBuyLeadListingScreen'
  | 'AddNewProductScreen';

/** The tab to open: "Personal Details" or "Business Details". */
type NewUpdateProfileScreenParams = { categoryName?: string };
/** The new contact to verify; exactly one is given. */
export type OtpChangeEmailMobileScreenParams = { email?: string; mobile?: string; whatsaapNo?: string };
type ProfileSucessScreenParams = { from?: 'p' | 'b'; email?: string; phoneNo?: string; whatsaapNo?: string };
/** `from` is the tab shown first: 0 for the products. */
type SellerDetailScreenParams = {
  profileId: string | number;
  productId?: string | number;
  source?: string;
  from?: number;
};
/** Any title but "My Products" shows the collections. */
type MyProductScreenParams = { title?: string };
type NewCollectionScreenParams = { data: CatalogProductRow[]; headerTitle?: string };
type PbrBySellerScreenParams = {
  title: string;
  quick_inq_id: string | number;
  quantity: string;
  price: string;
  city: string;
};
type ProductListingForMicroCategoryScreenParams = { title?: string; catId?: string | number };

type OtpScreenParams = { mobile: string; email: string };
type ForgotPasswordVerifyOtpScreenParams = { email: string };
type MoreDetailsScreenParams = { email: string; mobile?: string };
type WebviewScreenParams = { url?: string; headerName?: string };

/** `from` is a value of `SuccessScreenFromTitle`. */
type NewPbrSuccessScreenParams = { from?: string; msg?: string; keyword?: string };
type SuccessScreenParams = NewPbrSuccessScreenParams & { dateAndTimeSlot?: string };

/** `searchText` starts a keyword search; otherwise the leads of `categoryId` are listed. */
export type NewBuyLeadSearchScreenParams = {
  searchText?: string;
  /** A country's name. */
  countryText?: string;
  /** A label of `lastDaysOptions`. */
  dayText?: string;
  categoryId?: string | number;
  subCat?: string;
  /** False hides the city chips. */
  show?: boolean;
  from?: 'search' | 'category';
};

type PlanDetailscreenParams = { planData: PlanOption };
/** `merchant_param5` is the order's product id. */
type InvoiceScreenParams = { order_id: string; merchant_param5?: string; userid: string | number };

interface ChatInquiryScreenParams {
  rfId: string | number;
  sellerData?: { chatTitle: string; [detail: string]: string | number | boolean };
}

interface ChatCatalogProductListingScreenParams {
  catalogId: number;
  domain: string;
  show_domain: string;
  rfID: { rfId: string | number };
}

/** Route params. A route that isn't listed takes none. */
export interface ScreenParams {
  PlanDetailscreen: PlanDetailscreenParams;
  InvoiceScreen: InvoiceScreenParams;
  OtpScreen: OtpScreenParams;
  MoreDetailsScreen: MoreDetailsScreenParams;
  ForgotPasswordVerifyOtpScreen: ForgotPasswordVerifyOtpScreenParams;
  /** All products of one home rail. */
  viewAllScreen: { title: string; id?: number; SliderData: ProductDataItem[] };
  WebviewScreen: WebviewScreenParams | undefined;
  ChatInquiryScreen: ChatInquiryScreenParams;
  NewChatScreen: ChatInquiryScreenParams;
  /** `title` names the seller of a quote on the user's own requirement. */
  NewChatBuyLeadScreen: { connectedSellerId?: string | number | null; leadId: string | number; title?: string };
  ChatLeadScreen: ScreenParams['NewChatBuyLeadScreen'];
  ChatCatalogProductListingScreen: ChatCatalogProductListingScreenParams;
  /** Opened `from` "MessageScreen" it has no header; `searchContactbook` filters while the search box is empty. */
  MaskingInquiriesScreen: { from?: string; searchContactbook?: string } | undefined;
  NewBuyLeadListingScreen: { selectedLabel?: string } | undefined;
  NewBuyLeadSearchScreen: NewBuyLeadSearchScreenParams | undefined;
  NewBuyLeadSendInquiryScreen: { leadId?: string | number } | undefined;
  /** `from` is where the search started. */
  ProductListingScreen: { title: string; catId?: string | number; from?: string; sorting?: string };
  /** Passes its params back to the listing. */
  SortByScreen: ScreenParams['ProductListingScreen'];
  ProductListingOldScreen: { title: string; catId?: string | number };
  ProductDetailsScreen: { productId: string | number; source?: string };
  SearchScreen: { from?: string } | undefined;
  MyProductScreen: MyProductScreenParams | undefined;
  /** `from: 'list'` edits the product `productId`. */
  AddNewProductScreen:
    | { from?: string; productId?: string | number; source?: string; isCatalog?: boolean; catalogId?: number }
    | undefined;
  /** `from` is "list" after an edit. */
  AddProductSucessScreen: { from?: string } | undefined;
  NewCollectionScreen: NewCollectionScreenParams;
  PostbyreqScreen: { from?: string } | undefined;
  SellerDetailScreen: SellerDetailScreenParams;
  PbrBySellerScreen: PbrBySellerScreenParams;
  CategorySubtitleScreen: { cat_id: number; title: string };
  NewUpdateProfileScreen: NewUpdateProfileScreenParams | undefined;
  OtpChangeEmailMobileScreen: OtpChangeEmailMobileScreenParams | undefined;
  ProfileSucessScreen: ProfileSucessScreenParams | undefined;
  SuccessScreen: SuccessScreenParams | undefined;
  NewPbrSuccessScreen: NewPbrSuccessScreenParams | undefined;
  MicroCategoryScreen: { title?: string; catId?: string | number } | undefined;
  ProductListingForMicroCategoryScreen: ProductListingForMicroCategoryScreenParams | undefined;
}

type ParamsOf<Screen extends string> = Screen extends keyof ScreenParams ? ScreenParams[Screen] : undefined;
type ParamsOfAll<Screen extends string> = { [Name in Screen]: ParamsOf<Name> };

/** The screens and params of each navigator under the root. */
export type NavigatorParams = { [Stack in StackName]: ParamsOfAll<ScreenOf<Stack>> } & {
  HomeNavigation: ParamsOfAll<HomeTab>;
};

export type RootParams = {
  [Stack in StackName]: NavigatorScreenParams<NavigatorParams[Stack]> | undefined;
} & {
  SplashScreen: undefined;
  OnboardingScreen: undefined;
  /** `fromNotification`: a pressed notification opened the app, so the launch link is ignored. */
  HomeNavigation: NavigatorScreenParams<NavigatorParams['HomeNavigation']> | { fromNotification: true } | undefined;
};

export type RouteName = ScreenOf<StackName>;

type StackOf<Name> = { [Stack in StackName]: Name extends ScreenOf<Stack> ? Stack : never }[StackName];

/** A screen's props, by the name of its route, or of each of its routes. */
export interface ScreenProps<Name extends RouteName> {
  route: { key: string; name: Name; params: ParamsOf<Name> };
  /** Navigates within the screen's own stack. Use `open` for any other route. */
  navigation: NativeStackNavigationProp<ParamsOfAll<ScreenOf<StackOf<Name>>>>;
}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- how React Navigation learns the routes
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- declaration merging
    interface RootParamList extends RootParams {}
  }
}
