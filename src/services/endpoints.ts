import { settings } from '@/constants/settings';

const { apiHost } = settings;

/** Each service has its own host; in development one server handles them all. */
const baseUrls = {
  BASE_URL_STAGING: apiHost,
  BASE_URL_STAGING_FAST: settings.fastHost,
  BASE_URL_NEW_SEARCH: settings.searchHost,
  BASE_URL_CITY: settings.appHost,
  BASE_URL: `${settings.appHost}messenger/v_117/`,
  BASE_URL_ORVANTA: `${settings.siteHost}messenger/v_117/`,
  BASE_URL_ORVANTA_SFA: `${settings.siteHost}sfa_app/api/`,
  BASE_URL_PAYMENT: `${settings.paymentHost}ov-payments/`,
};
/** @public */
export const BASE_URL_ACCOUNT_MANAGER = settings.accountManagerHost;
/** @public */
export const BASE_URL_EVENTS = settings.eventsHost;
export const BASE_URL_PREPROD = settings.preprodHost;

const mainPaths = {
  PRODUCT_LIST_MICRO_CAT: 'restapi/micro_categories_produts/',
  PRODUCT_LIST_ILCL: 'restapi/get_search_banner_products/',
  GET_HOME_BANNER: 'restapi/get-app-banners',
  WISH_LIST: 'restapi/get_wishlist',
  UPDATE_PROFILE: 'restapi/update_profile',
  OV_ASSITANCE_MAIL: 'restapi/ov_assistance_mail',
  POST_REQUIRMENT: 'restapi/post_requirement',
  GET_TOP_CATEGORY: 'restapi/get_top_category',
  GET_CATEGORY: 'restapi/get_categories',
  ADD_REMOVE_WISHLIST: 'restapi/add_removed_wishlist',
  GET_PRODUCT_DETAIL: 'restapi/get_product_details',
  SEND_OTP: 'app_login_api/login_app',
  SEND_EMAIL_OTP: 'app_login_api/login_from_email',
  VALIDATE_OTP: 'app_login_api/verify_otp',
  REFRESH_TOKEN: 'app_login_api/refresh_token',
  GET_PROFILE: 'app_login_api/get_profile',
  CALL_LOG: 'restapi/show_call_log?flag=cl',
  SELLER_DETAIL: 'restapi/v2/seller_details/',
  GET_BANNER: 'restapi/banner_image',
  SIMILAR_CATEGORIES: 'search.html/filter_api',
  RESEND_OTP: 'app_login_api/resend_otp',
  LOGOUT: 'app_login_api/logout',
  VERIFY_FROM_EMAIL: 'app_login_api/verify_from_email',
  CONTACT_BOOK: 'restapi/show_call_log?flag=cb',
  BUYLEAD: 'restapi/buylead_offer?type=Buy',
  SELLER_REGISTRATION: 'restapi/seller_registration',
  GET_SELLER_PRODUCTS: 'restapi/seller/get-seller-products',
  PRODUCT_SHOWCASE: 'restapi/product_showcase',
  ADD_CALL_LOG: 'restapi/save_call_log ',
  ADD_CALL_LOG_NEW: 'restapi/incoming-outgoing ',
  MARK_FULFILL_OR_DELETE: 'restapi/mark_fulfill_or_delete',
  SEND_INQUIRY: 'restapi/send_inquiry',
  INCOMPLETE_PBR_LIST: 'restapi/incomplete_pbr_list',
  SELLER_DASHBOARD: 'restapi/product_check',
  CUSTUM_FIELD: 'restapi/get_product_custom_field',
  TRUSTED_SELLER: 'app_login_api/trusted_seller_products_list',
  NEW_ARRIVAL: 'restapi/new_arrival_products',
  MICRO_CATE: 'restapi/get_microcategories',
  MESSAGE_LISt: 'restapi/message_listiing_api_new',
  POST_CAT_PRODUCT: 'restapi/post_category_add_products',
  PRODUCT_CATEGORY_COUNT: 'restapi/seller_categories_count',
  PRODUCT_INACTIVE_ACTIVE: 'restapi/mark_product_active_inactive',
  MARK_IRRELEVANT: 'restapi/mark-irrelevant-inquiry',
  INQ_HEADER_NEW: 'restapi/rfi_details_messagev3/',
  INQ_HEADER: 'restapi/rfi_details_messagev2/',
  LEAD_HEADER: 'restapi/lead_details_for_messagev2/',
  CONSUMED_LEAD: 'restapi/mark_lead_as_read',
  RECOMMENDED_PRODUCT_IDS: 'restapi/app_recommended_products/',
  CURRENT_THEME: 'restapi/api_config/',
  SELLER_CATALOG_LIST: 'restapi/catalog_list',
  GET_PRIVATE_CATEGORY: 'restapi/get_private_category',
  ENHANCEMENT_PRODUCT: 'restapi/enhancement_product',
  MY_PRODUCT_LIST: 'restapi/product_listing',
  MY_CATALOG_PRODUCT: 'restapi/category_productsv2',
  DELETE: 'restapi/deactivate_account',
  UPDATE_PROFILE_BUISNESS_DETAILS: 'restapi/update_user_document',
  UPDATE_PROFILE_PERSONAL_NAME: 'restapi/get_update_user_detail',
  UPDATE_PROFILE_PERSONAL_EMAIL: 'app_login_api/otp_for_change_default_email',
  UPDATE_PROFILE_PERSONAL_WHATSAAP_NO: 'app_login_api/verify_for_change_mobile',
  UPDATE_PROFILE_PERSONAL_PHONE_NO: 'app_login_api/verify_for_change_mobile',
  UPDATE_PROFILE_PERSONAL_OTP_CHANGE_EMAIL_MOBILE: 'app_login_api/otp_for_change_email_mobile',
  UPDATE_PROFILE_PERSONAL_VERIFY_CHANGE_EMAIL_MOBILE: 'app_login_api/verify_for_change_email_mobile',
  GET_WRONG_INQUIRY_DETAILS_OPTIONS: 'restapi/reasons_marked_irrelevant',
  POST_WRONG_PRODUCT_KEYWORDV2: 'restapi/v2/mark_keywords_negativev2',
  UPDATE_MANAGE_LOCATION: 'restapi/mobile_app/business-location-details-and-update',
  UPDATE_BUSINESS_LOCATION: 'restapi/update_business_state_profile',
  STATE_LIST: 'restapi/state_list',
  TESTIMONIAL_DATA: 'restapi/testimonial_data',
  THEME_API: 'restapi/api_theme_api',
  GET_MOQ_DETAILS: 'restapi/get_moq_ccf/',
  POST_BUYER_FEEDBACK: 'restapi/feedback_response_by_buyer',
  QUICK_INC_FOR_FEEDBACK: 'restapi/quick_inq_for_feedback',
  FEATURED_PRODUCT_HOME: 'restapi/home-page/featured_products',
  MASKING_NUMBER_INQUIRIES: 'restapi/call_alert_inquiries',
  CATALOG_PROGRESS_REPORT: 'housekeeping/odd/app_catalog_progress_report.html',
  MANAGE_KEYWORDS: 'restapi/manage_keyword',
  GET_MANAGE_MOQ: 'restapi/list_get_moq_ccf',
  POST_MANAGE_MOQ: 'restapi/post_list_moq_ccf',
  PUSH_NOTIFICATION: 'restapi/notification_mark_read',
  FORGOT_PASSWORD_EMAIL: 'app_login_api/otp_for_change_password',
  FORGOT_PASSWORD_EMAIL_VERIFY_OTP: 'app_login_api/change_password_verify_otp',
  CREATE_NEW_PASSWORD: 'app_login_api/reset_password_action',
  NEW_EMAIL_LOGIN: 'app_login_api/verify_from_email',
  LATEST_BUY_LEAD: 'restapi/latest_buylead',
  SUGGESTION_CATEGORY_BUY_LEAD: 'restapi/buylead_categories',
  BUY_LEAD_DETAILS: 'restapi/buylead_details',
  BUY_LAED_CATEGORY_LISTING: 'restapi/category_buylead_listing',
  BUY_LEAD_SEARCH: 'restapi/buylead_search',
  CHECK_APP: 'restapi/check_app/',
  BUY_LEAD_POPUP: 'restapi/buylead_popup/',
  ATTACHEMENT: 'restapi/upload_attachments/',
  NEW_OV_ASSISTANCE: 'restapi/ov_assistance_new/',
  CATALOG_URL_LISTING: 'restapi/catalog_urls_list',
  CATALOG_PRODUCT_LISTING: 'restapi/catalog_products_list',
  CATEGORY_KEYWORD_ID: 'restapi/get_category_by_product_name',
  ADD_BULK_PRODUCT: 'restapi/sell_on_ov',
  WHATSAPP_REPLY: 'restapi/whatsapp_redirection_url',
};

const fastPaths = {
  PRODUCT_LIST: 'keyword_search/',
  PRODUCT_LIST_CATEGORY: 'category_products/',
  SEARCH_KEYWORD: 'auto_suggest',
  SIMILAR_PRODUCT: 'more_similar_products/',
  MORE_FROM_THIS_SELLER: 'more_from_this_seller/',
  PRODUCT_DETAIL: 'product_detail_page/',
  PBR: 'user_requirements/',
  SELLER_INQUIRES: 'seller_inquiriesV2/',
  CONNECTED_SELLER: 'connected_sellers/',
  POST_RECENT_SERACH: 'post_recent_search',
  GET_INQUIRY_CHATS: 'get_rfi_message/',
  SEND_INQUIRY_CHATS: 'post_rfi_message/',
  SEND_LEAD_CHATS: 'post_lead_message/',
  RECENT_PRODUCT: 'get_recent_products_by_id/',
  POST_RECENT_PRODUCT_NEW: 'post_recent_products/',
  MULTI_PRODUCTS_FROM_IDS: 'multi_product_detail/',
  GET_RECENT_SERACH: 'get_recent_searches_by_id/',
};

const mobilePaths = {
  GET_LEAD_CHATS: 'get_lead_message/',
  NEW_APP_NOTIFICATION_LIST: 'mov/app_notification_record_list_v2',
  RFI_NEW: 'rfi_list',
  BOOK_SLOT: 'mov/create_slot_bookings',
  SLOT_BOOKINGS_AVAILABILITY: 'mov/get_slot_availabilty',
  SLOT_BOOKING_DETAILS: 'mov/slot-booking-details',
  DELETE_MY_APPOINTMENT: 'mov/update_slot_booking_status',
  GET_ACCOUNT_MANAGER_DETAILS: 'mov/sales-account-manager',
  NEW_SEARCH_PRODUCTLIST: 'mobile_search_listing',
  QUICK_REPLY: 'get_quick_reply',
  BUY_LEAD_ATTACHEMENT: 'attachment',
  NEW_UPDATE_PROFILE: 'profile/update_profile',
  SUGGESTED_ACTION: 'profile/suggested_action',
  NEW_BUYLEAD_LIST: 'lead_list',
  NEW_LEAD_HEADER: 'lead_header',
  INCOMING_OUTGOING: 'incoming-outgoing',
  BUY_LEAD_PRODUCT: 'profile/product_buyleads',
  SELLER_BANNER: 'profile/homescreen_banner',
  GET_MISSCALL: 'profile/missed_call',
  BUYLEAD_BALANCE: 'profile/buylead_balance',
  MY_PRODUCT_FREE_SELLER: 'profile/product_details',
  UPLOAD_PRODUCT: 'profile/upload_product',
  GET_BUSINESS_KWS: 'get_business_kws',
};

const summaryPaths = {
  ACCOUNT_SUMMERY: 'getProfilePdf',
};

const cityPaths = {
  SEARCH_CITY: 'component/locator_suggest_json.html',
};

const versionPaths = {
  CURRENT_VERSION: 'ov_version_new.html',
};

const invoicePaths = {
  CREATE_INVOICE: 'deliver_order.html',
};

const fieldSalesPaths = {
  GET_CAT: 'company_services/get_keyword_cat_data_test.html',
  MEETING_DETAIL: 'component/get_notification_meeting_token_detail.html',
  MEETING_APPROVAL: 'component/ov_app_customer_approval.html',
};

const paymentPaths = {
  GET_ORDER_HISTORY: 'fetch-all-payment-orders/',
  PAYMENT_PAGE: 'online-payment-action-app.html',
};

const accountManagerPaths = {
  BUYLEAD_POST_LABEL: 'buylead/post_add_label/',
  INQUIRY_POST_LABEL: 'inquiries/add-label-inquiry',
  CONTACT_ACCOUNT_MANAGER: 'contact-book/contact_account_manager',
};

const eventPaths = {
  INQUIRY_SETTING_EVENT: 'events/log',
};

/** Not used by any call. */
const unusedPaths = {
  POST_RECENT_PRODUCT: 'post_recent_products',
  SET_USER_SESSION: 'set_user_session_test.html',
  SELLER_DATA: 'profileId',
  MY_PRODOUCT: 'restapi/get_seller_category_wise_products',
  APP_PRODUCT_LIST: 'restapi/app_product_list',
  APP_NOTIFICATION_LIST: 'restapi/mobile_app/app_notification_record_list',
  POST_WRONG_PRODUCT_KEYWORD: 'restapi/mark_keyword_negative',
};

export const apiConstant = {
  ...baseUrls,
  ...mainPaths,
  ...fastPaths,
  ...mobilePaths,
  ...summaryPaths,
  ...cityPaths,
  ...versionPaths,
  ...invoicePaths,
  ...fieldSalesPaths,
  ...paymentPaths,
  ...accountManagerPaths,
  ...eventPaths,
  ...unusedPaths,
};

const under = <Paths extends Record<string, string>>(base: string, paths: Paths) =>
  Object.fromEntries(Object.entries(paths).map(([key, path]) => [key, encodeURI(base + path.trimEnd())])) as Paths;

/** The full URL of every endpoint. Trailing spaces are trimmed: as `%20` they would change the path. */
export const urls = {
  ...under(baseUrls.BASE_URL_STAGING, mainPaths),
  ...under(baseUrls.BASE_URL_STAGING_FAST, fastPaths),
  ...under(baseUrls.BASE_URL_NEW_SEARCH, mobilePaths),
  ...under(`${baseUrls.BASE_URL_NEW_SEARCH}mov/`, summaryPaths),
  ...under(baseUrls.BASE_URL_CITY, cityPaths),
  ...under(baseUrls.BASE_URL, versionPaths),
  ...under(baseUrls.BASE_URL_ORVANTA, invoicePaths),
  ...under(baseUrls.BASE_URL_ORVANTA_SFA, fieldSalesPaths),
  ...under(baseUrls.BASE_URL_PAYMENT, paymentPaths),
  ...under(BASE_URL_ACCOUNT_MANAGER, accountManagerPaths),
  ...under(BASE_URL_EVENTS, eventPaths),
};

export type Endpoint = keyof typeof urls;

export const ovlendingUrl = `${settings.siteHost}ov-lending/?utm_source=forms&utm_medium=button&utm_campaign=ov_lending_launch`;
export const matterSheetCatalogUrl = `${settings.matterSheetHost}mattersheet/mattersheet_list.html`;
