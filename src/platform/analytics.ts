import { analyticsService, type AnalyticsSink } from './analyticsService';
import { exposeToTests } from './testHooks';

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
