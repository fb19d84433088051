/** Headings of the account menu. */
export const AccountSettingMainLabels = {
  MyOrvantaProfile: 'My Orvanta Profile',
  ManageProduct: 'Manage Product',
  LeadsInquiries: 'Leads & Inquiries',
  CatalogProgressReport: 'Catalog Progress Report',
  Settings: 'Settings',
  OvAssistance: 'Ov Assistance',
  ReferEarnRewards: 'Refer & Earn Rewards',
  LogOut: 'Log Out',
} as const;

/** Account menu entries. The label also identifies the pressed entry. */
export const AccountSettingLabels = {
  MyProfile: 'My Profile',
  MyProfileDetails: 'My Business Details',
  AddNewProduct: 'Add New Product',
  MyProducts: 'My Products',
  MyCollections: 'My Collections',
  Wishlist: 'Wishlist',
  BuyLeads: 'Buy Trade Leads',
  MyRequirements: 'My Requirements',
  ReceivedInquiries: 'Received Inquiries',
  ContactBook: 'Contact Book',
  CallLog: 'Call Log',
  TermsConditions: 'Terms & Conditions',
  OrderHistory: 'Order History',
  AboutUs: 'About Us',
  DeleteYourAccount: 'Delete Your Account',
  ServiceRequestSupport: 'Service Request & Support',
  BookAppointment: 'Book An Appointment',
  AppRating: 'Rate Your App',
  ReferEarnRewards: 'Refer with friends',
  ReferralCode: 'Have a Referral Code',
  MaskingInquiries: 'Call Alerts',
  InquiriesSettings: 'Inquiries Settings',
  CatalogProgressReport: 'Catalog Progress Report',
  Message: 'Message',
} as const;
