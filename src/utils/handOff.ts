import { productEventFlags } from '@/constants/events';
import { images } from '@/constants/images';
import { appLink, appSchemes } from '@/constants/links';
import { settings } from '@/constants/settings';
import { addContact, type NewContact } from '@/platform/contacts';
import { osType } from '@/platform/device';
import { alert, toast } from '@/platform/dialogs';
import { openSettings, openUrl, requestReview, share } from '@/platform/otherApps';
import { colors } from '@/theme/colors';
import { analyticsTracker } from './analytics';
import { ReplaceBrFromStraing } from './text';

const isIos = osType === 'IOS';

/** Ignores failures without logging them: the URL may contain a phone number. */
const openQuietly = (url: string) => openUrl(url).catch(() => {});

export function openDialScreen(number?: string | number | null) {
  if (number) void openQuietly(`${isIos ? 'telprompt' : 'tel'}:${number}`);
}

export function callNumber(number?: string | number | null) {
  if (number) openDialScreen(number);
  else alert('Alert', 'Mobile number not available');
}

type Party = 'buyer' | 'seller';

export const alertNoWhatsapp = (party: Party) =>
  alert('Alert', `This ${party} isn’t on WhatsApp. Call them directly for instant contact.`);

/** Opens a WhatsApp chat with the text filled in. `party` is whom the alert names if there is no number. */
export function openWhatsapp(number?: string | number | null, text?: string | null, party: Party = 'buyer') {
  if (!number) return alertNoWhatsapp(party);
  const message = ReplaceBrFromStraing(String(text ?? ''));
  void openQuietly(`whatsapp://send?phone=${encodeURIComponent(number)}&text=${encodeURIComponent(message)}`);
}

/** WhatsApp asks for the recipient. */
export const onWhatsappShare = (text: string) => void openQuietly(`whatsapp://send?text=${encodeURIComponent(text)}`);

// Many URLs are user input from sellers.
const safeScheme = /^(https?|mailto|tel|whatsapp|market|itms-apps):/i;

/** Returns false if the scheme isn't allowed or no app handles the URL. */
async function openSafely(url: string, isAllowed = safeScheme.test(url)) {
  if (!isAllowed) return false;
  try {
    await openUrl(url);
    return true;
  } catch {
    return false;
  }
}

export async function openBrowserWithLink(url: string) {
  if (!(await openSafely(url))) alert('Alert', `Don't know how to open this URL: ${url}`);
}

/** Opens a web page's link to another app. Only there may it be a payment app. */
export async function openAppLink(url: string) {
  const isAllowed = appSchemes.some(scheme => url.startsWith(scheme));
  if (!(await openSafely(url, isAllowed))) showToast('No app can open this link');
}

export const updateAndroidApp = () => openBrowserWithLink(appLink.android);
export const updateIosApp = () => openBrowserWithLink(appLink.ios);

/** Requests an in-app review, then opens the store page regardless of the result. */
export async function rateTheApp(onReviewed?: () => void, onFailed?: () => void) {
  try {
    if (await requestReview()) onReviewed?.();
  } catch (error) {
    console.log('review', error);
    onFailed?.();
  }
  await openQuietly(isIos ? settings.iosReviewPage : appLink.android);
}

/** Local images are bare paths; remote ones are already URLs. */
const attachment = (image: string) => (image.startsWith('/') ? `file://${image}` : image);

// Android appends the URL to the message, where a link to the logo would be noise.
const logo = isIos ? images.OvLogoNewUpdated.uri : undefined;

export async function shareMessage(message: string, image?: string | null) {
  try {
    await share('Orvanta', message, image ? attachment(image) : logo);
  } catch (error) {
    alert((error as Error).message);
  }
}

/** Shares a message and logs it as a shared product. */
export async function onShare(
  message: string,
  image?: string | null,
  disabled?: boolean,
  setBusy?: (busy: boolean) => void,
) {
  if (disabled) return;
  setBusy?.(true);
  await shareMessage(message, image);
  setBusy?.(false);
  analyticsTracker('share_product_detail', { page_name: 'Product Listing Page', ...productEventFlags });
}

export const showToast = (text: string) => toast(text, { color: colors.white, background: colors.black });

/**
 * Saves a contact on the device, requesting permission first. Does nothing on iOS.
 * @public
 */
export async function requestContactPermission(contact: NewContact) {
  if (isIos) return;
  if ((await addContact(contact)) === 'saved') return showToast('Contact saved successfully!');
  alert('Permission Denied', undefined, [
    { text: 'Go to Settings', onPress: openSettings },
    { text: 'Cancel', cancel: true },
  ]);
}

/**
 * Feature flag for WhatsApp replies.
 * @public
 */
export const whatsAppReply = () => true;
