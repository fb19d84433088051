import type { ImageKey } from './images';

/** Where a seller's product stands. */
export const Source = { featuredProduct: 'FEATUREDPRODUCT', catalog: 'CATALOG' } as const;

/** Why a seller marks an inquiry irrelevant: the texts shown … */
export const MarkIrrelevantReasonLabels = {
  WrongProduct: 'I don’t deal in <PRODUCT>',
  RetailRequirement: 'This Looks like Retail Requirement',
  LocationIssue: 'I don’t deal in <LOCATION> Location',
  BulkRequirement: 'I am unable to supply the required quantity',
  Other: 'Other',
  BuyerDoesNotHaveAnyRequirement: 'The requirement has been fulfilled',
  WrongContactDetailsOfTheBuyer: 'Wrong Contact Details of the Buyer',
} as const;

/** … and the texts sent. */
export const MarkIrrelevantReasonValues = {
  WrongProduct: 'Wrong product',
  RetailRequirement: 'MOQ Mismatch',
  LocationIssue: 'Location issue',
  BulkRequirement: 'Bulk Requirement',
  Other: 'Other',
  BuyerDoesNotHaveAnyRequirement: 'The requirement has been fulfilled',
  WrongContactDetailsOfTheBuyer: 'Wrong Contact Details of the Buyer',
} as const;

/** Asks for the permission that the phone's settings withhold. */
export const NOTIFICATION_REQUIRE_MSG =
  'Orvanta APP needs to Allow notification permission so please go to Orvanta app info, click on permissions->Notification->Allow';

/** Tabs of the notification list; the services know them by other names. */
export const notificationTitleConstants = {
  all: 'All Notifications',
  inquiries: 'Inquiries',
  buyLeads: 'Buy Trade Leads',
  products: 'Products',
  profiles: 'Profiles',
  others: 'Others',
} as const;

/** What a seller's products can be narrowed down to. */
export const ProductLiveStatusTitles = ['All', 'Pending', 'Approved', 'Deleted'] as const;

/** How well a product is described. */
export const ProductStrength = ['Weak', 'Average', 'Strong'] as const;

export const states = [
  'Delhi',
  'Gujarat',
  'Haryana',
  'Karnataka',
  'Maharashtra',
  'Punjab',
  'Rajasthan',
  'Telangana',
].map(state => ({
  label: state,
  value: state,
}));

const festiveCards: [label: string, image: ImageKey][] = [
  ['Accessories', 'AccessoriesNewImage'],
  ['Apparel', 'ApparelNewImage'],
  ['Bath Products', 'DeosBathProducts'],
  ['Electricals', 'ElectricalNewImage'],
  ['Food Products', 'FoodProductsFlavoredSyrups'],
  ['Footwear', 'SummerFootwear'],
  ['Gifts', 'LotteryBag'],
  ['Home Textiles', 'HomeTextilesFurnishings'],
  ['Skincare', 'SkincareBathProducts'],
  ['Umbrellas', 'SunShadesUmbrellas'],
];
export const DiwaliCardData = festiveCards.map(([label, image]) => ({ label, image }));

/** What a success screen reports. */
export const SuccessScreenFromTitle = { Pbr: 'Pbr', BookMeeting: 'BookMeeting' } as const;

/** Nobody answers this party: its chats take no messages. */
export const FixedPhoneInquiryId = '5794606';

/** Labels of appointment slots, by start and end hour. */
export const time24SlotTo12Hr: Partial<Record<string, string>> = {
  '10-12': '10 AM-12 PM',
  '12-14': '12 PM-02 PM',
  '15-17': '03 PM-05 PM',
  '17-19': '05 PM-07 PM',
};
