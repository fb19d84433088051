import type {
  AccountDeletion,
  AccountLocations,
  BusinessChange,
  BuyerFeedback,
  CatalogProgressRecord,
  ConnectedSellerPage,
  ConnectedSellerRecord,
  ContactChange,
  ContactCheck,
  FeedbackRequirementRecord,
  FulfilOrDelete,
  InquiryKeywordRecord,
  InquirySettingEventRecord,
  KeywordSwitch,
  MoqUpdate,
  NameChange,
  ProductMoqRecord,
  ProfileUpdateForm,
  RequirementPage,
  RequirementRecord,
  SupportRequest,
} from '@/services/account';
import type { ApiEnvelope } from '@/services/envelope';
import { defineSlice, requestData, requestJson } from '../defineSlice';
import { noOutcome, type Outcome } from '../outcome';

type StoredResponse = Partial<ApiEnvelope>;

export const account = defineSlice({
  saved: {
    connectedSellerNoData: '',
    pbrnoData: '',
    /** The response to the last update. The signed-in profile is in the auth slice. */
    profileData: [] as unknown,
    supportData: {} as StoredResponse,
    isSupportData: false,
    /** The menus no longer offer to delete the account. */
    hasDeletedAccount: false,
    cprdata: null as CatalogProgressRecord[] | null,
    /** 1 once the user has rated the app. */
    in_app_status: 0,
    getManageMoqResponseData: null as ProductMoqRecord[] | null,
    noDataManageMoq: '' as string | undefined,
    inquirySettingEvent: {} as StoredResponse,
  },
  notSaved: {
    pbrData: [] as RequirementRecord[],
    markFulfillOrDeleteResponse: '',
    pbrConncetedSelllerData: [] as ConnectedSellerRecord[],
    profilePersonalNameData: {} as StoredResponse,
    updateProfileEmailData: {} as StoredResponse,
    updateProfileWhatsaapNoData: {} as StoredResponse,
    updateProfilePhoneNoData: {} as StoredResponse,
    updateProfileBusinessResponseSuccess: {} as StoredResponse,
    updateProfileVerifyOtpEmailData: {} as StoredResponse,
    updateProfileVerifyOtpWhatsaapNoData: {} as StoredResponse,
    updateProfileVerifyOtpPhoneNoData: {} as StoredResponse,
    newOvAssistanceResp: {} as StoredResponse,
    isProfileUpdated: false,
    deleteConfirmationMessage: '',
    deleteAccountResponse: '',
    locationUpdateResponseMessage: noOutcome,
    postBuyerFeedbackResponse: noOutcome,
    quickIncData: {} as FeedbackRequirementRecord,
    manageKeywordPostStatus: {} as Partial<Outcome>,
    /** Null until loaded. */
    manageKeywordData: null as InquiryKeywordRecord[] | null,
    postManageMoqResponseStatus: null as Outcome | null,
  },
});
/** @public */
export const { reducer: accountReducer, types } = account;
const { trigger, on, set, append, clear, reset } = account;

export const resetAccountReducer = reset('RESET_ACCOUNT_REDUCER');
/** Also clears the no-data messages of the product and inquiry slices. */
export const clearAllNoData = clear('CLEAR_NO_DATA', 'connectedSellerNoData', 'pbrnoData');
export const setInAppReview = set('SET_IN_APP_REVIEW', 'in_app_status');
export const requestInquirySettingEvent = trigger(
  'REQUEST_INQUIRY_SETTING_EVENT',
  requestData<InquirySettingEventRecord>,
);
/** Posts a record to the event log. A failure is silent. */
export const logUiEvent = (
  event: Pick<InquirySettingEventRecord, 'event_type' | 'screen' | 'button'>,
  event_data = {},
) => requestInquirySettingEvent({ ...event, error: 'null', event_data });
export const responseInquirySettingEvent = set('RESPONSE_INQUIRY_SETTING_EVENT', 'inquirySettingEvent');

// Requirements

export const requestPbr = trigger({ REQUEST_GET_PBR_LIST: 'REQUEST_GET_PBR' }, requestData<RequirementPage>);
export const setPbrData = set('RESPONSE_PBR_LIST', 'pbrData', 'data');
export const requestPbrMore = trigger('REQUEST_PBR_MORE_DATA', requestData<RequirementPage>);
export const addToPbrList = append('ADD_TO_PBR_LIST', 'pbrData', 'data');
export const clearPbrList = clear('CLEAR_PBR_LIST', 'pbrData');
export const pbrNoData = set('PBR_NO_DATA', 'pbrnoData', 'msg');

export const markFulfillOrDelete = trigger('MARK_FULFILL_OR_DELETE', requestData<FulfilOrDelete>);
export const markFulfillOrDeleteResponse = set('MARK_FULFILL_OR_DELETE_RESPONSE', 'markFulfillOrDeleteResponse', 'msg');
/** Also clears the product slice's search results. */
export const clearmarkFulfillOrDeleteResponse = clear(
  { CLEAR_MARK_FULFILL_OR_DELETE_RESPONSE: 'CLEAR_SEARCH_RESPONSE' },
  'markFulfillOrDeleteResponse',
);

export const requestPbrConnectedSeller = trigger('GET_PBR_CONNECTED_SELLER', requestData<ConnectedSellerPage>);
/** @public */
export const requestPbrConnectedSellerMore = trigger(
  'REQUEST_PBR_CONNECTED_SELLER_MORE_DATA',
  requestData<ConnectedSellerPage>,
);
export const setPbrConnectedSellerData = set(
  { PBR_CONNECTED_SELLER_RESPONSE: 'GET_PBR_CONNECTED_SELLER_RESPONSE' },
  'pbrConncetedSelllerData',
  'data',
);
/** @public */
export const addToPbrConnectedSellerList = append(
  'ADD_TO_PBR_CONNECTED_SELLER_LIST',
  'pbrConncetedSelllerData',
  'data',
);
export const clearPbrConnectedSellerResponse = clear('CLEAR_PBR_CONNECTED_SELLER', 'pbrConncetedSelllerData');
export const connectedSellerNoData = set('CONNECTED_SELLER_NO_DATA', 'connectedSellerNoData', 'msg');

export const requestQuickIncData = trigger(
  'REQUEST_GET_QUICKINC_DATA',
  requestJson<Pick<BuyerFeedback, 'quick_inq_id'>>,
);
export const responseQuickIncData = set('RESPONSE_GET_QUICKINC_DATA', 'quickIncData');
export const clearQuickIncData = clear('CLEAR_GET_QUICKINC_DATA', 'quickIncData');
export const requestPostBuyerFeedbackData = trigger('REQUEST_POST_BUYER_FEEDBACK_DATA', requestJson<BuyerFeedback>);
export const responsePostBuyerFeedbackData = set('RESPONSE_POST_BUYER_FEEDBACK_DATA', 'postBuyerFeedbackResponse');
export const clearPostBuyerFeedbackData = clear('CLEAR_POST_BUYER_FEEDBACK_DATA', 'postBuyerFeedbackResponse');

// Profile

export const requestUpdatePersonalNameDetails = trigger(
  'REQUEST_UPDATE_PERSONAL_NAME_DETAILS',
  requestData<NameChange>,
);
export const responseUpdatePersonalNameDetails = set(
  'RESPONSE_UPDATE_PERSONAL_NAME_DETAILS',
  'profilePersonalNameData',
);
export const clearUpdatePersonalNameData = clear('CLEAR_UPDATE_PERSONAL_NAME_DETAILS', 'profilePersonalNameData');

export const requestUpdateBusinessDetails = trigger('REQUEST_UPDATE_BUSINESS_DETAILS', requestData<BusinessChange>);
export const responseUpdateBusinessDetails = set(
  'RESPONSE_UPDATE_BUSINESS_DETAILS',
  'updateProfileBusinessResponseSuccess',
);
export const clearUpdateProfileBusinessData = clear(
  'CLEAR_UPDATE_BUSINESS_DETAILS',
  'updateProfileBusinessResponseSuccess',
);

/** Not `set`: the field starts as a list, but the response's `data` is a record. */
const setUpdatedProfile = (type: Record<string, string>) =>
  account.on(
    type,
    (profileData: unknown) => ({ profileData }),
    payload => ({ ...payload, isProfileUpdated: true }),
  );

export const requestUpdateProfileData = trigger(
  { REQUEST_UPDATE_PROFILE_DATA: ' REQUEST_UPDATE_PROFILE_DATA' },
  requestData<ProfileUpdateForm>,
);
export const setUpdateProfileData = setUpdatedProfile({ SET_UPDATE_PROFILE_DATA: ' SET_UPDATE_PROFILE_DATA' });
export const removeUpdateProfileData = clear('REMOVE_UPDATE_PROFILE_DATA', 'profileData', 'isProfileUpdated');
export const requestSellerBusinessData = trigger(
  { REQUEST_SELLER_BUSINESS_DATA: 'REQUEST_SELLER_BUSINESS_DATA ' },
  requestData<ProfileUpdateForm>,
);
export const setSellerBusinessData = setUpdatedProfile({ SET_SELLER_BUSINESS_DATA: ' SET_SELLER_BUSINESS_DATA' });
/** @public */
export const removeSellerBusinessData = clear('REMOVE_SELLER_BUSINESS_DATA', 'profileData', 'isProfileUpdated');

// Changing the email address, WhatsApp or mobile number, and verifying its code

export const requestUpdatePersonalEmailDetails = trigger(
  'REQUEST_UPDATE_PERSONAL_EMAIL_DETAILS',
  requestData<ContactChange>,
);
export const responseUpdatePersonalEmailDetails = set(
  'RESPONSE_UPDATE_PERSONAL_EMAIL_DETAILS',
  'updateProfileEmailData',
);
export const clearUpdatePersonalEmailData = clear('CLEAR_UPDATE_PERSONAL_EMAIL_DETAILS', 'updateProfileEmailData');

export const requestUpdatePersonalWhatsaapNoDetails = trigger(
  'REQUEST_UPDATE_PERSONAL_WNUMBER_DETAILS',
  requestData<ContactChange>,
);
export const responseUpdatePersonalWhatsaapNoDetails = set(
  'RESPONSE_UPDATE_PERSONAL_WNUMBER_DETAILS',
  'updateProfileWhatsaapNoData',
);
export const clearUpdatePersonalWhatsaapNoData = clear(
  'CLEAR_UPDATE_PERSONAL_WNUMBER_DETAILS',
  'updateProfileWhatsaapNoData',
);

export const requestUpdatePersonalPhoneNoDetails = trigger(
  'REQUEST_UPDATE_PERSONAL_PNUMBER_DETAILS',
  requestData<ContactChange>,
);
export const responseUpdatePersonalPhoneNoDetails = set(
  'RESPONSE_UPDATE_PERSONAL_PNUMBER_DETAILS',
  'updateProfilePhoneNoData',
);
export const clearUpdatePersonalPhoneNoData = clear(
  'CLEAR_UPDATE_PERSONAL_PNUMBER_DETAILS',
  'updateProfilePhoneNoData',
);

export const requestUpdatePersonalVerifyOtpEmailDetails = trigger(
  { REQUEST_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_EMAIL: ' REQUEST_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_EMAIL' },
  requestData<ContactCheck>,
);
export const responseUpdatePersonalVerifyOtpEmailDetails = set(
  { RESPONSE_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_EMAIL: '  RESPONSE_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_EMAIL' },
  'updateProfileVerifyOtpEmailData',
);
export const clearUpdatePersonalVrifyOtpEmailData = clear(
  'CLEAR_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_EMAIL',
  'updateProfileVerifyOtpEmailData',
);

export const requestUpdatePersonalVerifyOtpWhatsaapNoDetails = trigger(
  { REQUEST_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_WHATSAAPNO: ' REQUEST_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_WHATSAAPNO' },
  requestData<ContactCheck>,
);
export const responseUpdatePersonalVerifyOtpWhatsaapNoDetails = set(
  { RESPONSE_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_WHATSAAPNO: '  RESPONSE_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_WHATSAAPNO' },
  'updateProfileVerifyOtpWhatsaapNoData',
);
export const clearUpdatePersonalVrifyOtpWhatsaapNoData = clear(
  'CLEAR_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_WHATSAAPNO',
  'updateProfileVerifyOtpWhatsaapNoData',
);

export const requestUpdatePersonalVerifyOtpPhoneNoDetails = trigger(
  { REQUEST_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_PHONENO: ' REQUEST_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_PHONENO' },
  requestData<ContactCheck>,
);
export const responseUpdatePersonalVerifyOtpPhoneNoDetails = set(
  { RESPONSE_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_PHONENO: '  RESPONSE_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_PHONENO' },
  'updateProfileVerifyOtpPhoneNoData',
);
export const clearUpdatePersonalVrifyOtpWhatPhoneNoData = clear(
  'CLEAR_UPDATE_PERSONAL_VERIFY_OTP_MOBILE_PHONENO',
  'updateProfileVerifyOtpPhoneNoData',
);

// Account deletion

export const requestDeleteConfirmation = trigger('REQUEST_DELETE_ACCOUNT_CONFIRMATION');
export const responseDeleteConfirmation = set('RESPONSE_DELETE_ACCOUNT_CONFIRMATION', 'deleteConfirmationMessage');
export const clearDeleteConfirmationResponse = clear('CLEAR_DELETE_ACCOUNT_CONFIRMATION', 'deleteConfirmationMessage');
export const requestDeleteAccount = trigger('REQUEST_DELETE_ACCOUNT', requestData<AccountDeletion>);
export const responseDeleteAccount = set('RESPONSE_DELETE_ACCOUNT', 'deleteAccountResponse', 'deleteAccountResponse', {
  hasDeletedAccount: true,
});
export const clearDeleteAccount = clear('CLEAR_DELETE_ACCOUNT', 'deleteAccountResponse');
/** @public */
export const clearDeleteAccountFlag = clear('CLEAR_DELETE_ACCOUNT_FLAG', 'hasDeletedAccount');

// Support

export const requestNewOvAssistance = trigger('REQUEST_NEW_OV_ASSISTANCE', requestData<SupportRequest>);
export const responseNewOvAssistance = set('RESPONSE_NEW_OV_ASSISTANCE', 'newOvAssistanceResp');
export const clearNewOvAssistance = clear('CLEAR_NEW_OV_ASSISTANCE', 'newOvAssistanceResp');
export const requestOvAssistanceData = trigger('REQUEST_OV_ASSISTANCE_DATA', requestData<object>);
export const setOvAssistanceData = set('SET_OV_ASSISTANCE_DATA', 'supportData');
/** @public */
export const removeOvAssistanceData = clear('REMOVE_OV_ASSISTANCE_DATA', 'supportData', 'isSupportData');

// A seller's catalogue and inquiry settings

export const requestCatalogProgressReport = trigger('REQUEST_CATALOG_PROGRESS_REPORT', requestData<object>);
export const responseCatalogProgressReport = set('RESPONSE_CATALOG_PROGRESS_REPORT', 'cprdata');
export const clearCatalogProgressReport = clear('CLEAR_CATALOG_PROGRESS_REPORT', 'cprdata');

export const requestManageKeywordData = trigger('REQUEST_MANAGE_KEYWORD_DATA', requestData<object>);
export const responseManageKeywordData = set('RESPONSE_MANAGE_KEYWORD_DATA', 'manageKeywordData');
export const clearManageKeywordData = clear('CLEAR_MANAGE_KEYWORD_DATA', 'manageKeywordData');
export const requestPostManageKeywords = trigger('REQUEST_POST_MANAGE_KEYWORDS', requestData<KeywordSwitch>);
export const responsePostManageKeywords = set('RESPONSE_POST_MANAGE_KEYWORDS', 'manageKeywordPostStatus');
export const setKeywordStatus = on(
  'SET_KEYWORD_STATUS',
  (change: KeywordSwitch) => change,
  ({ keyword, status }, { manageKeywordData }) => ({
    manageKeywordData: manageKeywordData?.map(row => (row.keyword === keyword ? { ...row, status } : row)) ?? null,
  }),
);
export const clearPostManageKeywords = clear('CLEAR_POST_MANAGE_KEYWORDS', 'manageKeywordPostStatus');

export const requestGetManageMoq = trigger('REQUEST_GET_MANAGE_MOQ', requestData<object>);
export const responseGetManageMoq = set('RESPONSE_GET_MANAGE_MOQ', 'getManageMoqResponseData');
export const noDataManageMoq = set('NO_DATA_MANAGE_MOQ', 'noDataManageMoq');
export const clearGetManageMoq = clear('CLEAR_GET_MANAGE_MOQ', 'getManageMoqResponseData', 'noDataManageMoq');
export const requestPostManageMoq = trigger('REQUEST_POST_MANAGE_MOQ', requestData<MoqUpdate>);
export const responsePostManageMoq = set('RESPONSE_POST_MANAGE_MOQ', 'postManageMoqResponseStatus');
export const clearPostManageMoq = clear('CLEAR_POST_MANAGE_MOQ', 'postManageMoqResponseStatus');

export const requestUpdateBusinessLocation = trigger(
  'REQUEST_INQUIRY_UPDATE_BUSINESS_LOCATION',
  requestJson<AccountLocations>,
);
export const responseUpdateBusinessLocation = set(
  'RESPONSE_INQUIRY_UPDATE_BUSINESS_LOCATION',
  'locationUpdateResponseMessage',
);
export const clearBusinessLocation = clear('CLEAR_INQUIRY_UPDATE_BUSINESS_LOCATION', 'locationUpdateResponseMessage');
