import type { Id } from '@/services/inquiry';
import { trackCall } from '@/utils/analytics';
import { openDialScreen } from '@/utils/handOff';

export function dial(userid?: Id, number = '') {
  trackCall(userid, number);
  openDialScreen(number);
}
