/** A record of the app opening another one: a URL, a shared text, the settings or a store review. */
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

const isTestBuild = process.env.EXPO_PUBLIC_TEST_BUILD === '1';
const enabled = __DEV__ || isTestBuild;

const phone: Record<string, unknown> & { handOffs: HandOff[]; launch?: Launch } = {
  ...(globalThis as { phone?: { launch?: Launch } }).phone,
  handOffs: [],
};

// `window.phone` lets browser tests observe and simulate the device. Release builds don't have it.
if (enabled) Object.assign(globalThis, { phone });

export const launch = (enabled && phone.launch) || {};

export const handOff = (kind: HandOff['kind'], detail: string) => {
  if (enabled) phone.handOffs.push({ kind, detail });
};

/** The test build only records links to other apps: Chromium asks before it opens one, which blocks all input. */
export const followsAppLinks = !isTestBuild;

/** Exposes actions to browser tests, such as `phone.push.press({...})`. */
export const exposeToTests = (part: string, actions: object) => {
  if (enabled) phone[part] = actions;
};
