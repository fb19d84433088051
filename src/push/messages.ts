import { AnalyticsEvents } from '@/constants/events';
import { type PushMessage, showNotification } from '@/platform/push';
import { analyticsTracker } from '@/utils/analytics';
import { getData, storeData } from '@/utils/storage';

export const logReceived = ({ data, sentTime }: PushMessage) =>
  analyticsTracker(AnalyticsEvents.Notification_Received, {
    notification_type: data?.notification_type,
    notification_title: data?.title,
    platform: 'Android',
    timestamp: sentTime,
  });

let counting = Promise.resolve();

/** One message waits for the other, so that each counts. */
const countMessage = () =>
  (counting = counting.then(async () => {
    const count = Number(await getData('@notificationCount'));
    await storeData('@notificationCount', count > 0 ? count + 1 : 1);
  }));

/** A message that comes while the app isn't in front. No screen may exist then. */
export async function receiveInBackground(message: PushMessage) {
  await logReceived(message);
  await countMessage();
  await showNotification(message);
}
