import { plans } from '@/constants/plans';
import type { RouteName, ScreenParams } from '@/navigation/routes';
import { categories } from '../../marketplace/data/categories';
import { companiesWithoutApp } from '../../marketplace/data/buyers';
import { createWorld } from '../../marketplace/model/seed';

export type Account = 'nobody' | 'buyer' | 'freeSeller' | 'paidSeller';

export interface Visit {
  as: Account;
  params?: object;
  /** Each row is pressed through on a fresh screen, by accessible name or text, to open what holds an input. */
  presses?: (string | RegExp)[][];
}

type Visits = {
  [Name in RouteName]: Visit & (Name extends keyof ScreenParams ? { params: ScreenParams[Name] } : unknown);
};

const { accounts, products, conversations, leads } = createWorld();
const [paidSeller, , buyer] = accounts;
const product = products.find(({ seller }) => seller === paidSeller.profile_id)!;
const received = conversations.find(({ seller, lead_id }) => seller === paidSeller.userid && !lead_id)!;
const sent = conversations.find(row => row.buyer === buyer.userid && !row.lead_id)!;
const repliedLead = conversations.find(({ seller, lead_id }) => seller === paidSeller.userid && lead_id)!;
const leadChat = { leadId: repliedLead.lead_id!, connectedSellerId: repliedLead.rfi_id };
const leadWithoutApp = leads.find(lead =>
  accounts.some(({ userid, co_name = '' }) => userid === lead.buyer && companiesWithoutApp.includes(co_name)),
)!;
const requirement = leads.find(lead => lead.buyer === buyer.userid)!;
const category = (title: string) => ({ title, catId: categories.find(({ cat_name }) => cat_name === title)!.cat_id });

const email = buyer.default_email!;
const steel = { title: 'steel' };
const inquirySheet = [['Send Inquiry']];
const markIrrelevant = (reason: RegExp) => ['Mark Irrelevant', reason, 'Mark Irrelevant'];

/** How each route is opened so that it shows data. A new route doesn't compile without its row. */
export const visits: Visits = {
  LoginScreen: { as: 'nobody', presses: [[/^Country: /]] },
  OtpScreen: { as: 'nobody', params: { mobile: '+919000000003', email: '' } },
  SegregationWelcomeScreen: { as: 'buyer' },
  SegregationAddGstinScreen: { as: 'buyer' },
  MoreDetailsScreen: { as: 'nobody', params: { email } },
  ForgotPasswordScreen: { as: 'nobody' },
  ForgotPasswordVerifyOtpScreen: { as: 'nobody', params: { email } },
  SetNewPasswordScreen: { as: 'nobody' },
  EmailLoginScreen: { as: 'nobody' },
  SellerSignUpScreen: { as: 'buyer' },

  HomeScreen: { as: 'buyer' },
  SellFreeSellerHomeScreen: { as: 'freeSeller' },
  SellPaidSellerHomeScreen: { as: 'paidSeller' },
  SuggestedActionScreen: { as: 'paidSeller' },
  viewAllScreen: {
    as: 'freeSeller',
    params: {
      title: 'All',
      SliderData: [{ product_data: { product_id: product.id, product_name: product.name } }] as never,
    },
    presses: inquirySheet,
  },
  SuccessStoryScreen: { as: 'buyer' },
  WebviewScreen: { as: 'buyer', params: { url: 'https://orvanta.example/', headerName: 'Orvanta' } },

  SearchScreen: { as: 'buyer', params: undefined },
  ProductListingScreen: { as: 'freeSeller', params: steel, presses: [...inquirySheet, ['Select City']] },
  SortByScreen: { as: 'buyer', params: steel },
  FilterScreen: { as: 'buyer' },
  ProductListingOldScreen: { as: 'freeSeller', params: category('Packing Machines'), presses: inquirySheet },
  ProductDetailsScreen: { as: 'freeSeller', params: { productId: product.id }, presses: inquirySheet },
  MyWishlistScreen: { as: 'paidSeller' },

  CategoryScreen: { as: 'buyer' },
  CategorySubtitleScreen: { as: 'buyer', params: { title: 'Machinery', cat_id: category('Machinery').catId } },
  MicroCategoryScreen: { as: 'buyer', params: category('Fasteners') },
  ProductListingForMicroCategoryScreen: { as: 'freeSeller', params: category('Bearings'), presses: inquirySheet },
  SellerDetailScreen: {
    as: 'freeSeller',
    params: { profileId: paidSeller.profile_id },
    presses: [...inquirySheet, ['Product']],
  },

  EnquireListBySellerScreen: { as: 'paidSeller', presses: [['More']] },
  MessageScreen: { as: 'paidSeller' },
  ReciveEnquieryScreen: { as: 'paidSeller' },
  NewMessageScreen: { as: 'paidSeller' },
  MaskingInquiriesScreen: { as: 'paidSeller', params: undefined },
  CallLogsScreen: { as: 'paidSeller' },
  ContactBookScreen: { as: 'paidSeller' },
  NotificationScreen: { as: 'paidSeller' },

  NewChatScreen: {
    as: 'paidSeller',
    params: { rfId: received.rfi_id },
    presses: [
      ['More options', 'Save Contact'],
      ['Attach', 'Add Labels'],
      ['Mark Irrelevant', /^Other/],
      markIrrelevant(/retail/i),
      markIrrelevant(/Location$/),
    ],
  },
  ChatInquiryScreen: { as: 'buyer', params: { rfId: sent.rfi_id } },
  NewChatBuyLeadScreen: { as: 'paidSeller', params: leadChat },
  ChatLeadScreen: { as: 'paidSeller', params: leadChat },
  ChatCatalogProductListingScreen: {
    as: 'paidSeller',
    params: {
      catalogId: paidSeller.profile_id * 10,
      domain: 'orvanta.example',
      show_domain: 'orvanta.example',
      rfID: { rfId: received.rfi_id },
    },
  },

  NewBuyLeadListingScreen: { as: 'paidSeller', params: undefined, presses: [['More']] },
  BuyLeadScreen: { as: 'paidSeller', presses: [['Filter']] },
  NewBuyTradeLeadScreen: { as: 'paidSeller', presses: [[/^Country/]] },
  NewBuyLeadSearchScreen: { as: 'paidSeller', params: { from: 'search', searchText: 'pipe' } },
  NewBuyLeadSendInquiryScreen: {
    as: 'paidSeller',
    params: { leadId: leadWithoutApp.lead_id },
    presses: [['CONTACT BUYER']],
  },

  PostbyreqScreen: { as: 'paidSeller', params: undefined },
  PostbyreqDetailsScreen: { as: 'buyer' },
  MyRequirementScreen: { as: 'buyer' },
  AccountEnquireScreen: { as: 'buyer' },
  PbrBySellerScreen: {
    as: 'buyer',
    params: {
      title: requirement.product_name,
      quick_inq_id: requirement.lead_id,
      quantity: requirement.quantity,
      price: '',
      city: 'Pune',
    },
  },

  MyProductScreen: { as: 'paidSeller', params: undefined },
  AddNewProductScreen: { as: 'paidSeller', params: { from: 'list', productId: product.id, source: product.source } },
  AddBulkProductScreen: { as: 'freeSeller' },
  NewCollectionScreen: {
    as: 'paidSeller',
    params: { headerTitle: 'Pipes', data: [{ product_id: product.id, product_name: product.name }] as never },
  },
  ProductAddSuccessfullyScreen: { as: 'paidSeller' },
  AddProductSucessScreen: { as: 'paidSeller', params: undefined },
  CatalogProgressReportScreen: { as: 'paidSeller' },
  InquiriesSettingsScreen: { as: 'paidSeller' },
  ManageKeywordsScreen: { as: 'paidSeller' },
  ManageMoqsScreen: { as: 'paidSeller' },
  ManageLocationScreen: { as: 'paidSeller' },

  AccountSettingScreen: { as: 'paidSeller' },
  NewUpdateProfileScreen: {
    as: 'paidSeller',
    params: { categoryName: 'Business Details' },
    presses: [['Personal Details']],
  },
  OtpChangeEmailMobileScreen: { as: 'buyer', params: { email } },
  ProfileSucessScreen: { as: 'buyer', params: { email } },
  DeleteAccountScreen: { as: 'buyer', presses: [['Others']] },
  UpdateProfileScreen: { as: 'paidSeller', presses: [[/^City/]] },
  SellerBusinessDetailScreen: { as: 'paidSeller' },

  PlansScreen: { as: 'freeSeller' },
  PlanDetailscreen: { as: 'freeSeller', params: { planData: plans[2] } },
  OrderHistoryScreen: { as: 'paidSeller' },
  InvoiceScreen: {
    as: 'paidSeller',
    params: { order_id: 'OV52410', merchant_param5: '334', userid: paidSeller.userid },
  },
  BookAnAppointmentScreen: { as: 'paidSeller' },
  MyAppointmentScreen: { as: 'paidSeller' },
  SuccessScreen: { as: 'paidSeller', params: { from: 'BookMeeting', msg: 'Booked', dateAndTimeSlot: '5 Jan, 10 AM' } },
  NewPbrSuccessScreen: { as: 'buyer', params: { from: 'Pbr', msg: 'Posted', keyword: 'steel' } },
  OvAssistanceScreen: { as: 'paidSeller' },
  NewServiceRequestSupportScreen: { as: 'paidSeller' },

  AboutUsScreen: { as: 'buyer' },
  TermAndConditionScreen: { as: 'buyer', presses: [['Definitions']] },
  ReferEarnRewardsScreen: { as: 'buyer' },
  ReferralCodeScreen: { as: 'buyer', presses: [['Apply']] },
  NoInternetConnectionScreen: { as: 'buyer' },
  ComingsoonScreen: { as: 'buyer' },
};
