// Each setting is read by its full name: the bundler replaces exactly that text.
const host = process.env.EXPO_PUBLIC_API_HOST ?? 'http://localhost:4100/';

/** What differs from build to build. Every host ends in a slash. */
export const settings = {
  apiHost: host,
  fastHost: process.env.EXPO_PUBLIC_FAST_HOST ?? host,
  searchHost: process.env.EXPO_PUBLIC_SEARCH_HOST ?? host,
  appHost: process.env.EXPO_PUBLIC_APP_HOST ?? host,
  siteHost: process.env.EXPO_PUBLIC_SITE_HOST ?? host,
  paymentHost: process.env.EXPO_PUBLIC_PAYMENT_HOST ?? host,
  accountManagerHost: process.env.EXPO_PUBLIC_ACCOUNT_MANAGER_HOST ?? host,
  eventsHost: process.env.EXPO_PUBLIC_EVENTS_HOST ?? host,
  matterSheetHost: process.env.EXPO_PUBLIC_MATTER_SHEET_HOST ?? host,
  pictureHost: process.env.EXPO_PUBLIC_PICTURE_HOST ?? host,
  /** When the main host is this one, the service is asked to send the one-time password back. */
  preprodHost: process.env.EXPO_PUBLIC_PREPROD_HOST ?? 'https://preprod.invalid/',
  invoiceKey: process.env.EXPO_PUBLIC_INVOICE_KEY,
  orderHistoryKey: process.env.EXPO_PUBLIC_ORDER_HISTORY_KEY,
};
