import { Platform } from 'react-native';

import { useLeadAccess } from '@/components/leads/useLeadAccess';
import { AnalyticsEvents } from '@/constants/events';
import { open } from '@/navigation';
import { leadChat } from '@/navigation/targets';
import { NotificationCtaRouteTable, NotificationTypeRouteTable, routeRecord } from '@/push/notificationRoutes';
import { useMeetingVerification } from '@/push/useMeetingVerification';
import type { NotificationRecord, ReadReceipt } from '@/services/product';
import { useAppStore } from '@/state';
import { requestPushNotification } from '@/state/product/slice';
import { analyticsTracker } from '@/utils/analytics';

const readReceipt = (record: NotificationRecord): ReadReceipt => ({
  notification_id: record.notification_id,
  userid: Number(record.userid) || null,
  notification_type: record.notification_type,
  read_source: 'App Notification',
  rfi_id: record.rfi_id,
  lead_id: record.lead_id,
  connected_seller_id: record.connected_seller_id,
});

/** Logs a tap on a notification and opens what it points to. */
export function useNotificationTap() {
  const { dispatch, getState } = useAppStore();
  const { checkBuylead, isPending } = useLeadAccess({ screenTag: 'NotificationScreen' });
  const verifyMeeting = useMeetingVerification();

  const onChatPress = async (leadId: number) => {
    if ((await checkBuylead(leadId)) === 'purchased') open(leadChat(leadId, null));
  };

  const goToScreen = (record: NotificationRecord) => {
    const isCallToAction = Boolean(record.data_type && record.type);
    const type = isCallToAction ? record.type : record.notification_type;
    analyticsTracker(AnalyticsEvents.Notification_CTA, {
      notification_type: type,
      notification_title: record.msg_data,
      cta_label: record.cta_text,
      platform: Platform.OS,
      ...(!isCallToAction && { user_id: record.userid }),
      timestamp: record.generated_epoch,
    });
    if (!isCallToAction) dispatch(requestPushNotification(readReceipt(record)));

    const table = isCallToAction ? NotificationCtaRouteTable : NotificationTypeRouteTable;
    const { targets, checkLead, meetingToken } = routeRecord(table, type, record, getState().authReducer.profileData);
    if (targets) open(...targets);
    if (checkLead) void onChatPress(checkLead);
    if (meetingToken !== undefined) void verifyMeeting(meetingToken);
  };

  return { goToScreen, isChecking: isPending };
}
