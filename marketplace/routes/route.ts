import type { Account } from '../data/accounts';
import type { Query } from '../model/search';
import type { World } from '../model/world';

export interface MarketRequest {
  method: string;
  /** Without the host and the leading slash, decoded. */
  path: string;
  /** The part of the path matched by a route's "*". */
  rest: string;
  query: Query;
  headers: Record<string, unknown>;
  /** A JSON body, or the fields and files of a form. */
  body: any; // eslint-disable-line @typescript-eslint/no-explicit-any -- arbitrary request bodies
  /** The access token's account; on open routes without a token, a visitor with `userid` 0. */
  user: Account;
}

/** A non-JSON response. */
export class Content {
  constructor(
    readonly type: string,
    readonly body: string | Uint8Array,
    /** Cache lifetime in seconds. */
    readonly maxAge = 0,
  ) {}
}

/** An object is sent as JSON; most are built with `ok`, `none` or `refuse`. */
export type Reply = object | Promise<object>;
export type Handler = (request: MarketRequest, world: World) => Reply;

export interface Route {
  name: string;
  kind: 'signed' | 'open' | 'file';
  handler: Handler;
}

const list =
  (kind: Route['kind']) =>
  (rows: Record<string, Handler>): Route[] =>
    Object.entries(rows).map(([name, handler]) => ({ name, kind, handler }));

/**
 * Routes that need a token, like `'GET restapi/get_wishlist': (request, world) => ok([])`. A trailing "*" is a
 * wildcard.
 */
export const routes = list('signed');
/** Routes that need no access token. */
export const openRoutes = list('open');
/** Images and pages: no token needed, and left out of the request log. */
export const fileRoutes = list('file');

// A response's outcome is the code in its body; the HTTP status stays 200.
export const ok = <Data>(data: Data, extras: object = {}) => ({
  status_code: 200,
  success: true,
  msg: 'Success',
  title: '',
  data,
  ...extras,
});
export const done = (msg: string, data: unknown = {}, extras: object = {}) => ok(data, { msg, ...extras });
export const none = (msg: string, extras: object = {}) => ({ ...ok([]), status_code: 202, msg, title: msg, ...extras });
export const refuse = (msg: string, status_code = 400) => ({ ...ok({}), status_code, success: false, msg });

/** Wraps handlers with the lookup of the record that a request names. Without that record the request is refused. */
export const withRecord =
  <Found>(find: (request: MarketRequest, world: World) => Found | undefined, notFound: string) =>
  (handler: (found: Found, request: MarketRequest, world: World) => Reply): Handler =>
  (request, world) => {
    const found = find(request, world);
    return found ? handler(found, request, world) : refuse(notFound);
  };

/** One page of a list; pages count from 1. */
export const page = <T>(rows: T[], number: unknown, size: unknown, defaultSize = 10): T[] => {
  const length = Number(size) || defaultSize;
  const start = (Math.max(Number(number) || 1, 1) - 1) * length;
  return rows.slice(start, start + length);
};
