import { activityCalls } from './product/activity';
import { catalogueCalls } from './product/catalogue';
import { listingCalls } from './product/listing';
import { pageCalls } from './product/page';

export type * from './product/activity';
export type * from './product/catalogue';
export type * from './product/listing';
export type * from './product/page';
export type * from './product/records';

export const productListServices = { ...listingCalls, ...pageCalls, ...activityCalls, ...catalogueCalls };
