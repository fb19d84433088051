import { getAnalytics, logEvent } from '@react-native-firebase/analytics';

import type { AnalyticsSink } from './analytics';

/** The library rejects longer event names. */
const maxNameLength = 40;

function connect(): AnalyticsSink | undefined {
  try {
    const analytics = getAnalytics();
    return { event: (name, params) => logEvent(analytics, name.slice(0, maxNameLength), params) };
  } catch {
    return undefined; // a build without the service file
  }
}

export const analyticsService = connect();
