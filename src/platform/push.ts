import { getMessaging, getToken, onMessage, setBackgroundMessageHandler } from '@react-native-firebase/messaging';
import notifee, { AndroidStyle, EventType } from 'react-native-notify-kit';
export type Push = { data?: Record<string, string>; sentTime?: number };
type Press = (data: Record<string, string>) => void;
const read = (d: unknown) => (d ?? {}) as Record<string, string>;
/** null in a build without the maker's service file, where asking for it throws. */
const fcm = (() => {
  try {
    return getMessaging();
  } catch (e) {
    console.log('No push:', e);
    return null;
  }
})();
export const pushToken = async () => (fcm ? getToken(fcm) : '');
export const onForegroundPush = (f: (m: Push) => void) => (fcm ? onMessage(fcm, m => f(m as Push)) : () => {});
export const onBackgroundPush = (f: (m: Push) => Promise<void>) => {
  if (fcm) setBackgroundMessageHandler(fcm, m => f(m as Push));
};
export async function show({ data = {} }: Push) {
  const channelId = await notifee.createChannel({ id: 'soundy', name: 'Default Channel', sound: 'notification' });
  await notifee.displayNotification({
    title: data.title,
    body: data.body,
    data,
    android: {
      channelId,
      smallIcon: 'ic_notification',
      largeIcon: 'ic_launcher_large',
      color: '#FF0000',
      timestamp: Date.now(),
      showTimestamp: true,
      pressAction: { id: 'default' },
      ongoing: !!data.sticky,
      style: data.image
        ? { type: AndroidStyle.BIGPICTURE, picture: data.image }
        : { type: AndroidStyle.BIGTEXT, text: data.body ?? '' },
    },
  });
}
export const onForegroundPress = (f: Press) =>
  notifee.onForegroundEvent(e => {
    if (e.type === EventType.PRESS) f(read(e.detail.notification?.data));
  });
export const onBackgroundPress = (f: Press) =>
  notifee.onBackgroundEvent(async e => {
    if (e.type === EventType.PRESS) f(read(e.detail.notification?.data));
  });
export const launchedBy = async () => {
  const n = await notifee.getInitialNotification();
  return n ? read(n.notification.data) : null;
};
export const askPermission = async () => (await notifee.requestPermission()).authorizationStatus >= 1;
export const setBadge = (n: number) => notifee.setBadgeCount(n);
