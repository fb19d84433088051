import { AnalyticsEvents } from '@/constants/events';
import { logEvent, logRecording, logScreen, setUserProperty } from '@/platform/analytics';
import type { SafePromise } from './safePromise';

type Params = Record<string, unknown>;

const eventName = (name: string) => name.replace(/ /g, '_');

export const analyticsTracker: (name: string, params?: Params) => SafePromise = async (name, params) =>
  logEvent(eventName(name), params);

/** Logs a call. The PIN after the comma of a masked number stays out of the analytics. */
export const trackCall = (userid: number | string | undefined, dialled: string) =>
  analyticsTracker(AnalyticsEvents.ClickedOnCall, { userid: String(userid ?? ''), number: dialled.split(',')[0] });

/** Logs a session recording event, tagged with the screen and the user's plan type. */
export function uxCamAnalyticsTracker(
  name: string,
  params: Params,
  paid: boolean | number | undefined,
  screen: string,
) {
  logScreen(screen);
  setUserProperty('user_type', Number(paid) === 1 ? 'Paid' : 'Free');
  logRecording(eventName(name), params);
}
