import { analyticsService } from './analyticsService';
import { exposeToTests } from './testHooks';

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

/** The services that this build reports to. */
let sinks: AnalyticsSink[] = analyticsService ? [analyticsService] : [];

export const setAnalyticsSinks = (next: AnalyticsSink[]) => {
  sinks = next;
};

exposeToTests('analytics', { setSinks: setAnalyticsSinks });

/** A sink that throws must not interrupt the user. */
export const forEachSink = (call: (sink: AnalyticsSink) => void) =>
  sinks.forEach(sink => {
    try {
      call(sink);
    } catch (error) {
      console.log('analytics', error);
    }
  });

export const logEvent = (name: string, params?: Record<string, unknown>) =>
  forEachSink(sink => sink.event?.(name, params));
export const logRecording = (name: string, params?: Record<string, unknown>) =>
  forEachSink(sink => sink.record?.(name, params));
export const logScreen = (name: string) => forEachSink(sink => sink.screen?.(name));
export const setUserProperty = (property: string, value: string) => forEachSink(sink => sink.user?.(property, value));
