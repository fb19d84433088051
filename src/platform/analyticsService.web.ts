import type { AnalyticsSink } from './analytics';

/** The browser reports to no service. */
export const analyticsService: AnalyticsSink | undefined = undefined;
