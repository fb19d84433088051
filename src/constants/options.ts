import type { ImageKey } from './images';

/** Whether a seller's product is a featured product or part of a catalogue. */
export const Source = { featuredProduct: 'FEATUREDPRODUCT', catalog: 'CATALOG' } as const;

/** Reasons for marking an inquiry irrelevant, as displayed. */
export const MarkIrrelevantReasonLabels = {
  WrongProduct: 'I don’t deal in <PRODUCT>',
  RetailRequirement: 'This Looks like Retail Requirement',
  LocationIssue: 'I don’t deal in <LOCATION> Location',
  BulkRequirement: 'I am unable to supply the required quantity',
  Other: 'Other',
  BuyerDoesNotHaveAnyRequirement: 'The requirement has been fulfilled',
  WrongContactDetailsOfTheBuyer: 'Wrong Contact Details of the Buyer',
} as const;

/** The same reasons, as sent to the service. */
export const MarkIrrelevantReasonValues = {
  WrongProduct: 'Wrong product',
  RetailRequirement: 'MOQ Mismatch',
  LocationIssue: 'Location issue',
  BulkRequirement: 'Bulk Requirement',
  Other: 'Other',
  BuyerDoesNotHaveAnyRequirement: 'The requirement has been fulfilled',
  WrongContactDetailsOfTheBuyer: 'Wrong Contact Details of the Buyer',
} as const;

/** Shown when the notification permission is denied. */
export const NOTIFICATION_REQUIRE_MSG =
  'Orvanta APP needs to Allow notification permission so please go to Orvanta app info, click on permissions->Notification->Allow';

/** Notification tab titles. The service uses different names. */
export const notificationTitleConstants = {
  all: 'All Notifications',
  inquiries: 'Inquiries',
  buyLeads: 'Buy Trade Leads',
  products: 'Products',
  profiles: 'Profiles',
  others: 'Others',
} as const;

/** Status filters for the seller's product list. */
export const ProductLiveStatusTitles = ['All', 'Pending', 'Approved', 'Deleted'] as const;

/**
 * How complete a product's details are.
 * @public
 */
export const ProductStrength = ['Weak', 'Average', 'Strong'] as const;

/** @public */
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
/** @public */
export const DiwaliCardData = festiveCards.map(([label, image]) => ({ label, image }));

/** The flows that end on a success screen. */
export const SuccessScreenFromTitle = { Pbr: 'Pbr', BookMeeting: 'BookMeeting' } as const;

/** A system sender: its chats are read-only. */
export const FixedPhoneInquiryId = '5794606';

/** Labels of appointment slots, by start and end hour. */
export const time24SlotTo12Hr: Partial<Record<string, string>> = {
  '10-12': '10 AM-12 PM',
  '12-14': '12 PM-02 PM',
  '15-17': '03 PM-05 PM',
  '17-19': '05 PM-07 PM',
};
