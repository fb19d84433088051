import { AnalyticsEvents } from '@/constants/events';
import { catalogParams } from '@/hooks/useSellerCatalog';
import { startAtHome } from '@/navigation';
import { openUrl } from '@/platform/otherApps';
import { launchPush, onBackgroundPress, onForegroundPress, type PushData } from '@/platform/push';
import { requestPushNotification } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { analyticsTracker } from '@/utils/analytics';
import { getData, storeData } from '@/utils/storage';
import { webAddress } from '@/utils/webAddress';
import { pushPlan } from './pushPlan';
import { type PushRouteTable, shellRows } from './rows';

/** Somebody from field sales asks the user to confirm a visit. */
export const isMeetingApprovalPush = (data?: PushData) =>
  data?.send_from === 'sfa_to_mov' && data.reason === 'meeting_code_approval';

/** The home asks the user when it next gains focus. */
async function keepMeetingPush(data: PushData) {
  if (isMeetingApprovalPush(data)) await storeData('@fromKill', data);
}

const logOpened = ({ notification_type, title }: PushData) =>
  analyticsTracker(AnalyticsEvents.Notification_Open, {
    notification_type,
    notification_title: title,
    platform: 'Android',
  });

/** Starts over at home, with what a pressed notification leads to above it. */
function followPush(data: PushData, rows: PushRouteTable) {
  storeData('@notificationCount', 0);
  const state = appStore.getState();
  const { receipt, targets, url } = pushPlan(rows, data, {
    profile: state.authReducer.profileData,
    productForm: catalogParams(state),
  });
  if (receipt) appStore.dispatch(requestPushNotification(receipt));
  startAtHome(...targets);
  const address = webAddress(url);
  if (address) openUrl(address).catch(() => {}); // where nothing opens it, the user stays at home
}

export function handleNavigationForNotification(data: PushData, rows = shellRows) {
  if (Object.keys(data).length) logOpened(data);
  followPush(data, rows);
}

interface PressingHome {
  rows: PushRouteTable;
  askAboutMeeting(data: PushData): void;
}

/** The home that is there takes the presses that are made outside the app. */
let home: PressingHome | undefined;

export function takePresses(taker: PressingHome) {
  home = taker;
  return () => {
    if (home === taker) home = undefined;
  };
}

const isSignedIn = () => getData<boolean>('@isLogin');

async function pressInFront(data: PushData) {
  if (!(await isSignedIn())) return;
  await keepMeetingPush(data);
  handleNavigationForNotification(data);
}

async function pressOutside(data: PushData) {
  if (!home) return pressInFront(data);
  if (!(await isSignedIn())) return;
  logOpened(data);
  if (isMeetingApprovalPush(data)) home.askAboutMeeting(data);
  else followPush(data, home.rows);
}

let isLaunchTaken = false;

/** The notification whose press started the app. Only once: the splash comes back with every new connection. */
export async function takeLaunchPush() {
  const pressed = isLaunchTaken ? null : await launchPush();
  isLaunchTaken = true;
  if (pressed) await keepMeetingPush(pressed);
  return pressed;
}

let isHearing = false;

/** Once for the life of the app: the root's navigator comes and goes with the connection. */
export function listenForPresses() {
  if (isHearing) return;
  isHearing = true;
  onForegroundPress(pressInFront);
  onBackgroundPress(pressOutside);
}
