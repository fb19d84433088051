// Spell out each `process.env.X` in full: the bundler only inlines that exact expression.
const host = process.env.EXPO_PUBLIC_API_HOST ?? 'http://localhost:4100/';

/** Build-time configuration. Every host ends in a slash. */
export const settings = {
  apiHost: host,
  fastHost: process.env.EXPO_PUBLIC_FAST_HOST ?? host,
  searchHost: process.env.EXPO_PUBLIC_SEARCH_HOST ?? host,
  appHost: process.env.EXPO_PUBLIC_APP_HOST ?? host,
  siteHost: process.env.EXPO_PUBLIC_SITE_HOST ?? host,
  /** The site's domain, for display. */
  siteAddress: process.env.EXPO_PUBLIC_SITE_ADDRESS ?? 'www.orvanta.example',
  paymentHost: process.env.EXPO_PUBLIC_PAYMENT_HOST ?? host,
  accountManagerHost: process.env.EXPO_PUBLIC_ACCOUNT_MANAGER_HOST ?? host,
  eventsHost: process.env.EXPO_PUBLIC_EVENTS_HOST ?? host,
  matterSheetHost: process.env.EXPO_PUBLIC_MATTER_SHEET_HOST ?? host,
  pictureHost: process.env.EXPO_PUBLIC_PICTURE_HOST ?? host,
  /** When `apiHost` is this host, OTP requests ask for the code to be included in the response. */
  preprodHost: process.env.EXPO_PUBLIC_PREPROD_HOST ?? 'https://preprod.invalid/',
  invoiceKey: process.env.EXPO_PUBLIC_INVOICE_KEY,
  /** Inputs to the order history digest, shared with the payment service. */
  orderHistoryKey: process.env.EXPO_PUBLIC_ORDER_HISTORY_KEY,
  orderHistorySeparator: process.env.EXPO_PUBLIC_ORDER_HISTORY_SEPARATOR ?? '||',
  orderHistoryName: process.env.EXPO_PUBLIC_ORDER_HISTORY_NAME ?? 'orvanta',
  orderHistoryMark: process.env.EXPO_PUBLIC_ORDER_HISTORY_MARK ?? '::',
  /** App key for the session recording service. */
  recorderKey: process.env.EXPO_PUBLIC_RECORDER_KEY,
  loanPage: process.env.EXPO_PUBLIC_LOAN_PAGE ?? `${host}business-loan`,
  loanPartnerCode: process.env.EXPO_PUBLIC_LOAN_PARTNER_CODE ?? 'orvanta',
  tradeCreditPage: process.env.EXPO_PUBLIC_TRADE_CREDIT_PAGE ?? `${host}trade-credit`,
  offersPage: process.env.EXPO_PUBLIC_OFFERS_PAGE ?? `${host}special-offers`,
  /** Sites of the company's other products. */
  ledgerPage: process.env.EXPO_PUBLIC_LEDGER_PAGE ?? `${host}ledgora/`,
  domainPage: process.env.EXPO_PUBLIC_DOMAIN_PAGE ?? `${host}get-domain/`,
  distributorPage: process.env.EXPO_PUBLIC_DISTRIBUTOR_PAGE ?? `${host}find-distributors/`,
  distributorSite: process.env.EXPO_PUBLIC_DISTRIBUTOR_SITE ?? 'Find Distributors',
  androidStorePage: process.env.EXPO_PUBLIC_ANDROID_STORE_PAGE ?? `${host}app/android`,
  iosStorePage: process.env.EXPO_PUBLIC_IOS_STORE_PAGE ?? `${host}app/ios`,
  /** A short link to the store page, opened after a review. */
  iosReviewPage: process.env.EXPO_PUBLIC_IOS_REVIEW_PAGE ?? `${host}app/ios`,
  /** Customer care contacts. */
  careEmail: process.env.EXPO_PUBLIC_CARE_EMAIL ?? 'care@orvanta.example',
  carePhone: process.env.EXPO_PUBLIC_CARE_PHONE ?? '+911800000000',
};
