import { successResponseCodes, unauthorizedResponseCodes } from '@/constants/responses';

/** What the marketplace answers. The outcome stands in `status_code`, not in the HTTP status. */
export interface ApiEnvelope<Data = unknown> {
  /** A number; a text when the request itself has failed. */
  status_code: number | string;
  success?: boolean;
  msg: string;
  title?: string;
  data: Data;
}

/** Stands for the answer when a request has failed. Its code is a text, so that it is in no class. */
export interface ApiErrorEnvelope extends Partial<ApiEnvelope> {
  status_code: string | undefined;
  msg: string;
}

/** A service never rejects: it gives the answer, or nothing when none came. */
export type Answer<Data = unknown, Extras = unknown> = Promise<(ApiEnvelope<Data> & Extras) | undefined>;

export const hasCode = (answer: unknown, codes: readonly unknown[]): boolean =>
  codes.includes((answer as Partial<ApiEnvelope> | undefined)?.status_code);

export const isSuccess = <T>(answer: T | undefined): answer is T & { status_code: number } =>
  hasCode(answer, successResponseCodes);

/** For services whose 201 is no success. */
export const only200 = (answer: unknown): boolean => hasCode(answer, [200]);

/** The service wants a new access token. */
export const isRefused = (answer: unknown): boolean => hasCode(answer, unauthorizedResponseCodes);

/** The request itself has failed, and the answer only stands for one. */
export const hasFailed = ({ status_code }: Partial<ApiEnvelope>) => typeof status_code === 'string';

/** The services write a true flag as true, 1 or "1". */
export const isYes = (flag: unknown) => Number(flag) === 1;
