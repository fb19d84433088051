import { get, ifSet, post, raw, withFile } from './client';
import type { ApiResponse } from './envelope';
import type { BusinessLocationUpdate, MoqDetailRecord } from './inquiry';
import { optional, type Shape } from './shape';

export interface RequirementRecord {
  /** Missing for a requirement that began as an inquiry. */
  quick_inq_id?: number | string;
  rfi_id?: number;
  username?: string;
  status?: string;
  city?: string;
  full_requirement?: string;
  requirement_decoded?: { product_name?: string; quantity_required?: string; max_order_value?: string };
}

export interface ConnectedSellerRecord {
  id: number;
  username?: string;
  co_name?: string;
  co_logo_img?: string;
  rating?: number | string;
  city?: string;
  total_messages?: number;
  last_message_time?: string | number;
  rfi_id?: number;
  mobileNumber?: string;
  full_requirement?: string;
  quantity?: string;
  price?: string;
  source?: string;
}

export interface FeedbackRequirementRecord {
  image_path?: string;
  keyword?: string;
  posted_date?: string;
}

export interface CatalogStageRecord {
  /** "completed" or "pending". */
  status?: string;
  generated_on?: string;
  invoice_no?: string;
}

/** A catalogue's production progress. The stages are listed in order. */
export interface CatalogProgressRecord {
  profile_data?: { co_name?: string; city?: string; state?: string; country?: string };
  invoice_data?: CatalogStageRecord;
  verification_date_time?: CatalogStageRecord;
  mattersheet_data?: CatalogStageRecord;
  devlopment_date_time?: CatalogStageRecord;
  qc_date_time?: CatalogStageRecord;
  live_date?: CatalogStageRecord;
  catalog_url?: string;
}

export interface InquiryKeywordRecord {
  keyword: string;
  /** "enable" for a keyword that is switched on. */
  status: string;
}

export interface ProductMoqRecord {
  product_id: number;
  source: string;
  category_id: number;
  product_name?: string;
  image_path?: string;
  MOQ: MoqDetailRecord;
}

export interface RequirementPage {
  /** The page's number, from 1. */
  offset: number;
  limit: number;
}

export interface FulfilOrDelete {
  inquiry_id: number | string;
  delete: boolean;
  fulfilled: boolean;
  type: 'inq' | 'rfi';
}

export type ConnectedSellerPage = RequirementPage & Pick<Required<RequirementRecord>, 'quick_inq_id'>;

/** The older forms of the profile and the business. */
export type ProfileUpdateForm = Record<
  | 'mobile'
  | 'name'
  | 'co_logo'
  | 'co_name'
  | 'address'
  | 'pincode'
  | 'gst_no'
  | 'cin_no'
  | 'email'
  | 'udyam_no'
  | 'city'
  | 'city_id'
  | 'state'
  | 'pan_no'
  | 'user_image',
  string | number | undefined
> & { phoneNumber?: string };

export type NameChange = Record<'title' | 'fullname' | 'user_image' | 'fname' | 'mname' | 'lname', string>;

export type BusinessChange = Partial<
  Record<
    'co_logo' | 'co_name' | 'gst_no' | 'ownership_type' | 'address' | 'pincode' | 'city' | 'state' | 'country',
    string
  >
> & { city_id?: number | string };

/** A new e-mail address, or a new mobile number (the default one) or WhatsApp number. */
export interface ContactChange {
  email?: string;
  mobile?: string;
  default_number?: boolean;
}

export type ContactCheck = ContactChange & { otp: string };

export interface AccountDeletion {
  verify_otp: true;
  otp: string;
  reason: string[];
  extra_details: string;
  device_type: string;
  device_version: string;
}

export interface BuyerFeedback {
  quick_inq_id: number | string;
  feedback_source: 'App';
  fulfilled: boolean;
  rating?: number;
  reason?: string;
  detailed_reason?: string;
}

export interface KeywordSwitch {
  keyword: string;
  status: 'enable' | 'disable';
}

/** One entry per product, keyed by its id, source and category joined with "__". */
export interface MoqUpdate {
  products_info: Record<string, { custom_fields: Record<string, string | number | null> }>[];
}

export type AccountLocations = BusinessLocationUpdate & { profile_id: number };

export interface SupportRequest {
  profile_id: number;
  name: string;
  mobile: string;
  email: string;
  co_name: string;
  message: string;
  issue_type: string;
}

export interface InquirySettingEventRecord {
  event_type: string;
  screen: string;
  button: string;
  error: 'null';
  event_data: object;
}

/** A failed request gets status code 0. */
const uncoded = { failure: { status_code: 0 } };

const requirementShape = {
  quick_inq_id: 'scalar',
  rfi_id: 'scalar',
  status: 'string?',
  city: 'string?',
  full_requirement: 'string?',
  requirement_decoded: optional({ product_name: 'string?', quantity_required: 'string?', max_order_value: 'string?' }),
} satisfies Shape<RequirementRecord>;

const connectedSellerShape = {
  id: 'scalar',
  rfi_id: 'scalar',
  username: 'string?',
  co_name: 'string?',
  rating: 'scalar',
  city: 'string?',
  total_messages: 'number?',
  last_message_time: 'scalar',
  full_requirement: 'string?',
  co_logo_img: 'string?',
  mobileNumber: 'string?',
  quantity: 'string?',
  price: 'string?',
  source: 'string?',
} satisfies Shape<ConnectedSellerRecord>;

const productMoqShape = {
  product_id: 'scalar',
  source: 'string',
  category_id: 'scalar',
  product_name: 'string?',
  image_path: 'string?',
  MOQ: { name: 'string?', unit_name: 'string?', value: 'scalar', unit: 'string?', possible_values: ['string'] },
} satisfies Shape<ProductMoqRecord>;

export const accountServices = {
  getPbr: ({ offset }: RequirementPage): ApiResponse<RequirementRecord[]> =>
    get('PBR', { page_no: offset }, { shape: [requirementShape] }),

  markfulfillordeleteRequest: (request: FulfilOrDelete): ApiResponse => post('MARK_FULFILL_OR_DELETE', request),

  getPbrConnectedSeller: ({ quick_inq_id, offset, limit }: ConnectedSellerPage): ApiResponse<ConnectedSellerRecord[]> =>
    get('CONNECTED_SELLER', { quick_inq_id, ...ifSet({ offset, limit }) }, { ...raw, shape: [connectedSellerShape] }),

  updateBusinessLocation: (request: AccountLocations): ApiResponse => post('UPDATE_MANAGE_LOCATION', request),

  updateProfile: (request: ProfileUpdateForm): ApiResponse => post('UPDATE_PROFILE', request, withFile),

  sellerBusiness: (request: ProfileUpdateForm): ApiResponse => post('UPDATE_PROFILE', request, withFile),

  /** A change of role, company name or statutory numbers outside the profile forms. */
  newUpdateProfile: (changes: object): ApiResponse => post('NEW_UPDATE_PROFILE', changes),

  updateProfileBusiness: (request: BusinessChange): ApiResponse =>
    post('UPDATE_PROFILE_BUISNESS_DETAILS', request, withFile),

  updateProfilePersonalName: (request: NameChange): ApiResponse =>
    post('UPDATE_PROFILE_PERSONAL_NAME', request, withFile),

  // Changes that need a verification code use the two OTP calls below instead.
  updateProfilePersonalEmail: (request: ContactChange): ApiResponse => post('UPDATE_PROFILE_PERSONAL_EMAIL', request),
  updateProfilePersonalWhatsaapNo: (request: ContactChange): ApiResponse =>
    post('UPDATE_PROFILE_PERSONAL_WHATSAAP_NO', request),
  updateProfilePersonalPhoneNo: (request: ContactChange): ApiResponse =>
    post('UPDATE_PROFILE_PERSONAL_PHONE_NO', request),

  updateProfilePersonalOtpChangeMobileEmail: (request: ContactChange): ApiResponse =>
    post('UPDATE_PROFILE_PERSONAL_OTP_CHANGE_EMAIL_MOBILE', request),

  updateProfilePersonalOtpVerifyMobileEmail: (request: ContactCheck): ApiResponse =>
    post('UPDATE_PROFILE_PERSONAL_VERIFY_CHANGE_EMAIL_MOBILE', request),

  ovAssistance: (request: object): ApiResponse => post('OV_ASSITANCE_MAIL', request),

  newOvAssistance: (request: SupportRequest): ApiResponse => post('NEW_OV_ASSISTANCE', request),

  deleteUserAccountConfirmation: (request: { send_otp: true }): ApiResponse => post('DELETE', request),

  deleteUserAccount: (request: AccountDeletion): ApiResponse => post('DELETE', request),

  postBuyerFeedback: (request: BuyerFeedback): ApiResponse => post('POST_BUYER_FEEDBACK', request),

  getQuickIncData: ({
    quick_inq_id,
  }: Pick<BuyerFeedback, 'quick_inq_id'>): ApiResponse<FeedbackRequirementRecord | undefined> =>
    get(
      'QUICK_INC_FOR_FEEDBACK',
      { quick_inq_id },
      { shape: optional({ image_path: 'string?', keyword: 'string?', posted_date: 'string?' }) },
    ),

  catalogProgressReport: (): ApiResponse<CatalogProgressRecord[]> =>
    get('CATALOG_PROGRESS_REPORT', {}, { failure: { status_code: 0, msg: '' }, shape: [{ catalog_url: 'string?' }] }),

  getManageKeywordsData: (): ApiResponse<InquiryKeywordRecord[]> =>
    get('MANAGE_KEYWORDS', {}, { shape: [{ keyword: 'string!' }] }),

  postManageKeywords: (request: KeywordSwitch): ApiResponse => post('MANAGE_KEYWORDS', request),

  getManageMoq: (): ApiResponse<ProductMoqRecord[]> =>
    get('GET_MANAGE_MOQ', {}, { ...uncoded, shape: [productMoqShape] }),

  postManageMoq: (request: MoqUpdate): ApiResponse => post('POST_MANAGE_MOQ', request, uncoded),

  inquirySettingEvent: (request: InquirySettingEventRecord): ApiResponse => post('INQUIRY_SETTING_EVENT', request),
};
