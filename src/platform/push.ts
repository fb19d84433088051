import { getMessaging, getToken, onMessage, setBackgroundMessageHandler } from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import notifee, { AndroidStyle, type Event, EventType, type NotificationAndroid } from 'react-native-notify-kit';

/** A push message's data payload. */
export type PushData = Record<string, string>;

export interface PushMessage {
  data?: PushData;
  sentTime?: number;
}

type Press = (data: PushData) => void;

/** `getMessaging` throws in a build without the Firebase config file. */
const messaging = (() => {
  try {
    return getMessaging();
  } catch {
    return undefined;
  }
})();

export const pushToken = async () => (messaging ? getToken(messaging) : '');

export const onForegroundPush = (listener: (message: PushMessage) => void): (() => void) =>
  messaging ? onMessage(messaging, message => listener(message as PushMessage)) : () => {};

/** There is only one handler, and it may run with no UI mounted. */
export function onBackgroundPush(listener: (message: PushMessage) => Promise<void>) {
  if (messaging) setBackgroundMessageHandler(messaging, message => listener(message as PushMessage));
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

const pressListener =
  (press: Press) =>
  ({ type, detail }: Event) => {
    if (type === EventType.PRESS && detail.notification) press((detail.notification.data ?? {}) as PushData);
  };

export const onForegroundPress = (press: Press): (() => void) => notifee.onForegroundEvent(pressListener(press));

/** There is only one handler: the last one registered. */
export const onBackgroundPress = (press: Press) =>
  notifee.onBackgroundEvent(async event => pressListener(press)(event));

/** The data of the notification whose press started the app. */
export async function launchPush(): Promise<PushData | null> {
  const start = await notifee.getInitialNotification();
  return start ? ((start.notification.data ?? {}) as PushData) : null;
}

/** Android 13 and later need a runtime request. On iOS it is made at start-up. */
export const needsPushPermission = Platform.OS === 'android' && Number(Platform.Version) >= 33;
export const requestPushPermission = async () => (await notifee.requestPermission()).authorizationStatus >= 1;

export const setBadge = (count: number) => notifee.setBadgeCount(count);
