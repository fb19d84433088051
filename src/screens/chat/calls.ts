import { AnalyticsEvents } from '@/constants/events';
import type { Id } from '@/services/inquiry';
import { analyticsTracker } from '@/utils/analytics';
import { openDialScreen } from '@/utils/handOff';

export function dial(userid: Id = '', number = '') {
  analyticsTracker(AnalyticsEvents.ClickedOnCall, { userid: String(userid), number });
  openDialScreen(number);
}
