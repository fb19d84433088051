import { analyticsService } from './analyticsService';
import { exposeToTests } from './testHooks';

/** How a service that records the screen is started. */
interface RecorderConfiguration {
  userAppKey: string;
  enableAutomaticScreenNameTagging: boolean;
  enableImprovedScreenCapture: boolean;
}

/** Where events and screen recordings go. A maker's service is one object that implements this. */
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

/** A sink that fails must never stop what the user is doing. */
export const tell = (say: (sink: AnalyticsSink) => void) =>
  sinks.forEach(sink => {
    try {
      say(sink);
    } catch (error) {
      console.log('analytics', error);
    }
  });

export const logEvent = (name: string, params?: Record<string, unknown>) => tell(sink => sink.event?.(name, params));
export const logRecording = (name: string, params?: Record<string, unknown>) =>
  tell(sink => sink.record?.(name, params));
export const logScreen = (name: string) => tell(sink => sink.screen?.(name));
export const setUserProperty = (property: string, value: string) => tell(sink => sink.user?.(property, value));
