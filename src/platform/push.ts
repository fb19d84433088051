import { getMessaging, getToken, onMessage, setBackgroundMessageHandler } from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import notifee, { AndroidStyle, type Event, EventType, type NotificationAndroid } from 'react-native-notify-kit';

/** The fields that the service sends along with a message. */
export type PushData = Record<string, string>;

export interface PushMessage {
  data?: PushData;
  sentTime?: number;
}

type Press = (data: PushData) => void;

/** Asking for it throws in a build without the maker's service file. */
const messaging = (() => {
  try {
    return getMessaging();
  } catch {
    return undefined;
  }
})();

export const pushToken = async () => (messaging ? getToken(messaging) : '');

export const onForegroundPush = (hear: (message: PushMessage) => void): (() => void) =>
  messaging ? onMessage(messaging, message => hear(message as PushMessage)) : () => {};

/** The phone keeps one handler and may run it while no screen exists. */
export function onBackgroundPush(hear: (message: PushMessage) => Promise<void>) {
  if (messaging) setBackgroundMessageHandler(messaging, message => hear(message as PushMessage));
}

/** The library rejects a big-text style without text. */
function expandedStyle({ image, body }: PushData): NotificationAndroid['style'] {
  if (image) return { type: AndroidStyle.BIGPICTURE, picture: image };
  return body ? { type: AndroidStyle.BIGTEXT, text: body } : undefined;
}

export async function showNotification({ data = {} }: PushMessage) {
  const channelId = await notifee.createChannel({ id: 'soundy', name: 'Default Channel', sound: 'notification' });
  const { title, body, sticky } = data;
  await notifee.displayNotification({
    title,
    body,
    data,
    android: {
      channelId,
      smallIcon: 'ic_notification',
      largeIcon: 'ic_launcher_large',
      color: '#FF0000',
      timestamp: Date.now(),
      showTimestamp: true,
      pressAction: { id: 'default' },
      ongoing: Boolean(sticky),
      style: expandedStyle(data),
    },
  });
}

const hearPress =
  (press: Press) =>
  ({ type, detail }: Event) => {
    if (type === EventType.PRESS && detail.notification) press((detail.notification.data ?? {}) as PushData);
  };

export const onForegroundPress = (press: Press): (() => void) => notifee.onForegroundEvent(hearPress(press));

/** The phone keeps one handler: the last one registered. */
export const onBackgroundPress = (press: Press) => notifee.onBackgroundEvent(async event => hearPress(press)(event));

/** The data of the notification whose press started the app. */
export async function launchPush(): Promise<PushData | null> {
  const start = await notifee.getInitialNotification();
  return start ? ((start.notification.data ?? {}) as PushData) : null;
}

/** Android asks from version 13 on, and only when the app does; iOS is asked at the start. */
export const needsPushPermission = Platform.OS === 'android' && Number(Platform.Version) >= 33;
export const askPushPermission = async () => (await notifee.requestPermission()).authorizationStatus >= 1;

export const setBadge = (count: number) => notifee.setBadgeCount(count);
