import { toast } from './dialogs';
import { handOff } from './phone.web';

/** Web URLs open in a new tab. Other schemes only show a toast: a desktop may have no dialler or WhatsApp. */
export async function openUrl(url: string): Promise<void> {
  handOff('open', url);
  if (/^https?:/i.test(url)) {
    window.open(url, '_blank', 'noopener');
  } else {
    toast(`Opening ${decodeURI(url)}`);
  }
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
