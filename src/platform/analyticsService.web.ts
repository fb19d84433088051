import type { AnalyticsSink } from './analyticsService';

export type { AnalyticsSink };

/** The browser reports to no service. */
export const analyticsService: AnalyticsSink | undefined = undefined;
