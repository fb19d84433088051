import { exposeToTests, launch } from './phone.web';
import type { PushData, PushMessage } from './push';

export type { PushData, PushMessage };

type Press = (data: PushData) => void;

const foreground = { push: new Set<(message: PushMessage) => void>(), press: new Set<Press>() };
const background: { push?: (message: PushMessage) => Promise<void>; press?: Press } = {};
const shown: PushData[] = [];
let badge = 0;
let permission = true;

const message = (data: PushData): PushMessage => ({ data, sentTime: Date.now() });

exposeToTests('push', {
  arrive: (data: PushData) => foreground.push.forEach(listener => listener(message(data))),
  arriveInBackground: (data: PushData) => background.push?.(message(data)),
  press: (data: PushData) => foreground.press.forEach(press => press(data)),
  pressInBackground: (data: PushData) => background.press?.(data),
  refusePermission: () => (permission = false),
  shown: () => shown,
  badge: () => badge,
});

const listen = <Listener>(listeners: Set<Listener>, listener: Listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const pushToken = async () => 'browser';
export const onForegroundPush = (listener: (message: PushMessage) => void) => listen(foreground.push, listener);
export const onBackgroundPush = (listener: (message: PushMessage) => Promise<void>) =>
  void (background.push = listener);
export const showNotification = async ({ data = {} }: PushMessage) => void shown.push(data);
export const onForegroundPress = (press: Press) => listen(foreground.press, press);
export const onBackgroundPress = (press: Press) => void (background.press = press);
export const launchPush = async (): Promise<PushData | null> => launch.push ?? null;
export const needsPushPermission = true;
export const requestPushPermission = async () => permission;
export const setBadge = async (count: number) => void (badge = count);
