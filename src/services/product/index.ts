import { activityCalls } from './activity';
import { catalogueCalls } from './catalogue';
import { listingCalls } from './listing';
import { pageCalls } from './page';

export type * from './activity';
export type * from './catalogue';
export type * from './listing';
export type * from './page';
export type * from './records';

export const productListServices = { ...listingCalls, ...pageCalls, ...activityCalls, ...catalogueCalls };
