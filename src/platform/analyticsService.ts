import { getAnalytics, logEvent } from '@react-native-firebase/analytics';

import type { AnalyticsSink } from './analytics';

function connect(): AnalyticsSink | undefined {
  try {
    const analytics = getAnalytics();
    return { event: (name, params) => logEvent(analytics, name, params) };
  } catch {
    return undefined; // a build without the service file
  }
}

export const analyticsService = connect();
