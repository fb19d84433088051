import { AnalyticsEvents } from '@/constants/events';
import { catalogParams } from '@/hooks/useSellerCatalog';
import { startAtHome } from '@/navigation';
import { openUrl } from '@/platform/otherApps';
import { launchPush, onBackgroundPress, onForegroundPress, type PushData } from '@/platform/push';
import { requestPushNotification } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { analyticsTracker } from '@/utils/analytics';
import { getData, storeData } from '@/utils/storage';
import { safeWebUrl } from '@/utils/safeWebUrl';
import { pushPlan } from './pushPlan';
import { type PushRouteTable, shellRows } from './rows';

/** A request to confirm a field sales visit. */
export const isMeetingApprovalPush = (data?: PushData) =>
  data?.send_from === 'sfa_to_mov' && data.reason === 'meeting_code_approval';

/** The home shows the prompt when it next gains focus. */
async function storeMeetingPush(data: PushData) {
  if (isMeetingApprovalPush(data)) await storeData('@fromKill', data);
}

const logOpened = ({ notification_type, title }: PushData) =>
  analyticsTracker(AnalyticsEvents.Notification_Open, {
    notification_type,
    notification_title: title,
    platform: 'Android',
  });

/** Resets navigation to the home, with the notification's targets on top. */
function openPushTargets(data: PushData, rows: PushRouteTable) {
  storeData('@notificationCount', 0);
  const state = appStore.getState();
  const { receipt, targets, url } = pushPlan(rows, data, {
    profile: state.authReducer.profileData,
    productForm: catalogParams(state),
  });
  if (receipt) appStore.dispatch(requestPushNotification(receipt));
  startAtHome(...targets);
  const safeUrl = safeWebUrl(url);
  if (safeUrl) openUrl(safeUrl).catch(() => {}); // on failure the user stays on the home
}

export function handleNavigationForNotification(data: PushData, rows = shellRows) {
  if (Object.keys(data).length) logOpened(data);
  openPushTargets(data, rows);
}

interface PressHandler {
  rows: PushRouteTable;
  showMeetingPrompt(data: PushData): void;
}

/** The mounted home, which handles background presses. */
let home: PressHandler | undefined;

export function registerPressHandler(handler: PressHandler) {
  home = handler;
  return () => {
    if (home === handler) home = undefined;
  };
}

const isSignedIn = () => getData<boolean>('@isLogin');

/** Also set by the press handlers: iOS reports the press that launched the app to them too. */
let isLaunchTaken = false;

async function onPressInForeground(data: PushData) {
  if (!(await isSignedIn())) return;
  isLaunchTaken = true;
  await storeMeetingPush(data);
  handleNavigationForNotification(data);
}

async function onPressInBackground(data: PushData) {
  if (!(await isSignedIn())) return;
  if (!home) return onPressInForeground(data);
  isLaunchTaken = true;
  logOpened(data);
  if (isMeetingApprovalPush(data)) home.showMeetingPrompt(data);
  else openPushTargets(data, home.rows);
}

/** The notification that launched the app. Returned only once, because the splash remounts on every reconnect. */
export async function takeLaunchPush() {
  const pressed = isLaunchTaken ? null : await launchPush();
  isLaunchTaken = true;
  // While signed out, the meeting may be another user's than the next to sign in.
  if (pressed && (await isSignedIn())) await storeMeetingPush(pressed);
  return pressed;
}

let isListening = false;

/** Subscribes only once, because the splash remounts on every reconnect. */
export function listenForPresses() {
  if (isListening) return;
  isListening = true;
  onForegroundPress(onPressInForeground);
  onBackgroundPress(onPressInBackground);
}
