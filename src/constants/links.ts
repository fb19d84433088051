import { settings } from './settings';

/** The lending partner's page, for sellers. */
export const LOAN_URL = `${settings.loanPage}?partnerCode=${encodeURIComponent(settings.loanPartnerCode)}&productType=business_loan`;

/** The trade-credit site, for buyers. */
export const BUYER_LOAN_URL = `${settings.tradeCreditPage}?utm_source=mobile_app&utm_medium=app&utm_campaign=loan_campaign`;

/** What a link on a web page may open outside the app: payment apps, the dialler, mail and WhatsApp. */
export const appSchemes = ['upi:', 'tel:', 'mailto:', 'whatsapp:'];

/** App store listings. */
export const appLink = { ios: settings.iosStorePage, android: settings.androidStorePage };
