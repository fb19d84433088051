import type { Target } from '@/navigation/targets';
import type { PushData } from '@/platform/push';
import type { ReadReceipt } from '@/services/product/activity';
import type { PushContext, PushRouteTable, PushRow } from './rows';

interface PushPlan {
  receipt?: ReadReceipt;
  targets: Target[];
  url?: string;
}

const matches = ({ type, anyCase, flag }: PushRow, data: PushData) => {
  const given = data.notification_type ?? '';
  return Boolean(type?.includes(given) || anyCase?.includes(given.toLowerCase()) || (flag && data[flag]));
};

/** Resolves a pressed notification to its targets, URL and read receipt. */
export function pushPlan(rows: PushRouteTable, data: PushData, context: PushContext): PushPlan {
  const row = rows.find(candidate => matches(candidate, data));
  if (!row) return { targets: [] };
  const { receipt, flag, open, url } = row;
  return {
    receipt: receipt && {
      notification_id: data.notification_id,
      userid: data.userid,
      notification_type: flag ?? data.notification_type,
      read_source: 'Push Notification',
      ...Object.fromEntries(receipt.map(field => [field, data[field]])),
    },
    targets: open?.(data, context) ?? [],
    url: url?.(data),
  };
}
