import { clickLink } from './clickLink.web';
import { toast } from './dialogs';
import { followsAppLinks, handOff } from './phone.web';

/** WhatsApp's own scheme needs the app. Its web URL takes the number without "+" or spaces. */
function whatsappUrl(url: string) {
  const { searchParams } = new URL(url);
  const [phone, text] = ['phone', 'text'].map(name => searchParams.get(name) ?? '');
  return `https://wa.me/${phone.replace(/\D/g, '')}?text=${encodeURIComponent(text)}`;
}

/** Web URLs open in a new tab. For others, such as `tel:`, the browser starts the app that handles them. */
export async function openUrl(url: string): Promise<void> {
  const target = /^whatsapp:/i.test(url) ? whatsappUrl(url) : url;
  handOff('open', target);
  if (/^https?:/i.test(target)) window.open(target, '_blank', 'noopener');
  else if (followsAppLinks) clickLink({ href: target });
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
