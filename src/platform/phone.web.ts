/** What left the app for another: an address, a shared text, the settings, the store's review. */
interface HandOff {
  kind: 'open' | 'share' | 'settings' | 'review' | 'copy';
  detail: string;
}

/** What started the app, set by a test before the page loads. */
interface Launch {
  push?: Record<string, string>;
  link?: string;
  shortcut?: string;
}

const enabled = __DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD === '1';

const phone: Record<string, unknown> & { handOffs: HandOff[]; launch?: Launch } = {
  ...(globalThis as { phone?: { launch?: Launch } }).phone,
  handOffs: [],
};

// One object through which a browser test watches and plays the phone around the app. Released builds don't have it.
if (enabled) Object.assign(globalThis, { phone });

export const launch = (enabled && phone.launch) || {};

export const handOff = (kind: HandOff['kind'], detail: string) => {
  if (enabled) phone.handOffs.push({ kind, detail });
};

/** Lets a test play a part of the phone: `phone.push.press({...})`. */
export const play = (part: string, actions: object) => {
  if (enabled) phone[part] = actions;
};
