import { getProductName } from '@/utils/text';
import type { Target } from './open';
import type { NewBuyLeadSearchScreenParams } from './routes';

export type { Target };

type Id = string | number;

/** Destinations for notifications, links, tabs and menus. */
export const targets = {
  receivedInquiries: { navigator: 'InquiryStackNavigations', screen: 'EnquireListBySellerScreen' },
  hiddenInquiries: { navigator: 'InquiryStackNavigations', screen: 'MaskingInquiriesScreen' },
  buyLeads: { navigator: 'InquiryStackNavigations', screen: 'NewBuyLeadListingScreen' },
  buyLeadsLanding: { navigator: 'InquiryStackNavigations', screen: 'NewBuyTradeLeadScreen' },
  myRequirements: { navigator: 'AccountStackNavigations', screen: 'MyRequirementScreen' },
  postRequirement: { navigator: 'PostbyreqStackNavigations', screen: 'PostbyreqScreen' },
  myProducts: { navigator: 'ProductStackNavigations', screen: 'MyProductScreen' },
  addProduct: { navigator: 'ProductStackNavigations', screen: 'AddNewProductScreen' },
  productSaved: { navigator: 'ProductStackNavigations', screen: 'AddProductSucessScreen' },
  wishlist: { navigator: 'ProductStackNavigations', screen: 'MyWishlistScreen' },
  contactBook: { navigator: 'ProductStackNavigations', screen: 'ContactBookScreen' },
  callLogs: { navigator: 'ProductStackNavigations', screen: 'CallLogsScreen' },
  notifications: { navigator: 'ProductStackNavigations', screen: 'NotificationScreen' },
  search: { navigator: 'SearchStackNavigations', screen: 'SearchScreen' },
  categories: { navigator: 'CategoryStackNavigations', screen: 'CategoryScreen' },
  plans: { navigator: 'PaymentStackNavigator', screen: 'PlansScreen' },
  profile: { navigator: 'AccountStackNavigations', screen: 'NewUpdateProfileScreen' },
  inquirySettings: { navigator: 'AccountStackNavigations', screen: 'InquiriesSettingsScreen' },
  keywords: { navigator: 'AccountStackNavigations', screen: 'ManageKeywordsScreen' },
  assistance: { navigator: 'AccountStackNavigations', screen: 'OvAssistanceScreen' },
  catalogProgress: { navigator: 'AccountStackNavigations', screen: 'CatalogProgressReportScreen' },
  serviceRequest: { navigator: 'AccountStackNavigations', screen: 'NewServiceRequestSupportScreen' },
  terms: { navigator: 'AccountStackNavigations', screen: 'TermAndConditionScreen' },
  aboutUs: { navigator: 'AccountStackNavigations', screen: 'AboutUsScreen' },
  deleteAccount: { navigator: 'AccountStackNavigations', screen: 'DeleteAccountScreen' },
  bookAppointment: { navigator: 'OtherStackNavigations', screen: 'BookAnAppointmentScreen' },
  myAppointments: { navigator: 'OtherStackNavigations', screen: 'MyAppointmentScreen' },
  inquiryTab: { navigator: 'HomeNavigation', screen: 'InquiryScreen' },
  accountTab: { navigator: 'HomeNavigation', screen: 'AccountScreen' },
  welcome: { navigator: 'AuthNavigation', screen: 'SegregationWelcomeScreen' },
  businessIdentity: { navigator: 'AuthNavigation', screen: 'SegregationAddGstinScreen' },
} satisfies Record<string, Target>;

export const webPage = (url: string, headerName: string): Target => ({
  navigator: 'HomeStackNavigations',
  screen: 'WebviewScreen',
  params: { url, headerName },
});

/** Lists pass the inquiry's subject (empty if it has none), from which the chat's title is derived. */
const chatParams = (rfId: Id, subject?: string) =>
  subject === undefined ? { rfId } : { rfId, sellerData: { chatTitle: getProductName(subject) } };

export const buyerChat = (rfId: Id, subject?: string): Target => ({
  navigator: 'InquiryStackNavigations',
  screen: 'ChatInquiryScreen',
  params: chatParams(rfId, subject),
});

export const sellerChat = (rfId: Id, subject?: string): Target => ({
  navigator: 'InquiryStackNavigations',
  screen: 'NewChatScreen',
  params: chatParams(rfId, subject),
});

/** `title` is the name in the row that opens the chat. */
export const leadChat = (leadId: Id, connectedSellerId?: Id | null, title?: string): Target => ({
  navigator: 'InquiryStackNavigations',
  screen: 'NewChatBuyLeadScreen',
  params: { connectedSellerId, leadId, title },
});

export const leadSearch = (params: NewBuyLeadSearchScreenParams): Target => ({
  navigator: 'InquiryStackNavigations',
  screen: 'NewBuyLeadSearchScreen',
  params,
});

/** `from` is where the search started. */
export const productList = (title: string, from?: string): Target => ({
  navigator: 'ProductStackNavigations',
  screen: 'ProductListingScreen',
  params: { title, from },
});
