import { getAnalytics, logEvent } from '@react-native-firebase/analytics';

/** Start-up options for session recording. */
interface RecorderConfiguration {
  userAppKey: string;
  enableAutomaticScreenNameTagging: boolean;
  enableImprovedScreenCapture: boolean;
}

/** A destination for events and session recordings. Each analytics provider implements it. */
export interface AnalyticsSink {
  event?(name: string, params?: Record<string, unknown>): void;
  /** An event of the session recording. */
  record?(name: string, params?: Record<string, unknown>): void;
  screen?(name: string): void;
  user?(property: string, value: string): void;
  recordSchematically?(): void;
  start?(configuration: RecorderConfiguration): void;
}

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
