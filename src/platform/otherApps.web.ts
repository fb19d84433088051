import { clickLink } from './clickLink.web';
import { toast } from './dialogs';
import { openTab } from './newTab.web';
import { followsAppLinks, handOff } from './phone.web';

/** WhatsApp's own scheme needs the app. Its web URL takes the number without "+" or spaces. */
function whatsappUrl(url: string) {
  const { searchParams } = new URL(url);
  const [phone, text] = ['phone', 'text'].map(name => searchParams.get(name) ?? '');
  return `https://wa.me/${phone.replace(/\D/g, '')}?text=${encodeURIComponent(text)}`;
}

/**
 * A website can be the browser's mailer or dialler. From the phone frame, Chromium loads it in place of the app; Firefox
 * opens a tab by itself, and would leave an empty one behind if it were told to.
 */
const linkTarget = () => (window.top !== window && 'chrome' in window ? '_blank' : '');

/** Web URLs open in a new tab. For others, such as `tel:`, the browser starts the app that handles them. */
export async function openUrl(url: string): Promise<void> {
  const target = /^whatsapp:/i.test(url) ? whatsappUrl(url) : url;
  handOff('open', target);
  if (/^https?:/i.test(target)) openTab(target);
  else if (followsAppLinks) clickLink({ href: target, target: linkTarget() });
}

export async function openSettings(): Promise<void> {
  handOff('settings', '');
  toast("Your browser's settings decide this");
}

export async function share(title: string, message: string, url?: string): Promise<void> {
  handOff('share', message);
  if (navigator.share) {
    await navigator.share({ title, text: message, url }).catch(closedUnshared);
  } else {
    await navigator.clipboard?.writeText([message, url].filter(Boolean).join('\n'));
    toast('Copied to share');
  }
}

const closedUnshared = (error: Error) => {
  if (error.name !== 'AbortError') throw error;
};

export async function requestReview(): Promise<boolean> {
  handOff('review', '');
  return false;
}
