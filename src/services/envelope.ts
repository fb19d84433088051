import { successResponseCodes, unauthorizedResponseCodes } from '@/constants/responses';

/** The response body. The outcome is in `status_code`, not in the HTTP status. */
export interface ApiEnvelope<Data = unknown> {
  /** A number, or a string if the request itself failed. */
  status_code: number | string;
  success?: boolean;
  msg: string;
  title?: string;
  data: Data;
}

/** Replaces the response of a failed request. Its code is a string, so it matches no status class. */
export interface ApiErrorEnvelope extends Partial<ApiEnvelope> {
  status_code: string | undefined;
  msg: string;
}

/**
 * Service calls never reject: they resolve to the response body, or undefined if there was none. An HTTP error replaces
 * the body by an `ApiErrorEnvelope`. With the `raw` option, a failed request resolves to the axios error, which has none
 * of these fields.
 */
export type ApiResponse<Data = unknown, Extras = unknown> = Promise<(ApiEnvelope<Data> & Extras) | undefined>;

export const hasCode = (response: unknown, codes: readonly unknown[]): boolean =>
  codes.includes((response as Partial<ApiEnvelope> | undefined)?.status_code);

export const isSuccess = <T>(response: T | undefined): response is T & { status_code: number } =>
  hasCode(response, successResponseCodes);

/** The verdict on what the user sent: with `success: false`, a success code refuses it. */
export const isAccepted = <T>(response: T | undefined): response is T & { status_code: number } =>
  isSuccess(response) && (response as Partial<ApiEnvelope>).success !== false;

/** For services where 201 isn't a success. */
export const only200 = (response: unknown): boolean => hasCode(response, [200]);

/** The access token was rejected. */
export const isRefused = (response: unknown): boolean => hasCode(response, unauthorizedResponseCodes);

/** The request itself failed, so this is an `ApiErrorEnvelope`. */
export const hasFailed = ({ status_code }: Partial<ApiEnvelope>) => typeof status_code === 'string';

/** The services send true as true, 1 or "1". */
export const isYes = (flag: unknown) => Number(flag) === 1;
