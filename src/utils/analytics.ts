import { logEvent, logRecording, logScreen, setUserProperty } from '@/platform/analytics';

type Params = Record<string, unknown>;

const eventName = (name: string) => name.replace(/ /g, '_');

export const analyticsTracker = async (name: string, params?: Params) => logEvent(eventName(name), params);

/** An event of the session recording, with the screen and whether the user has a paid plan. */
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
