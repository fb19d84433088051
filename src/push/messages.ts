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

/** Increments are queued, so that simultaneous messages are all counted. */
const countMessage = () =>
  (counting = counting.then(async () => {
    const count = Number(await getData('@notificationCount'));
    await storeData('@notificationCount', count > 0 ? count + 1 : 1);
  }));

/** Handles a message received in the background, possibly with no UI mounted. */
export async function receiveInBackground(message: PushMessage) {
  await logReceived(message);
  if (await getData('@isLogin')) await countMessage(); // the bell belongs to the signed-in user
  await showNotification(message);
}
