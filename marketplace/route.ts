import type { Account } from './data/accounts';
import type { World } from './model/world';

/** A file part of a form. Its content can be fetched from the address. */
export interface SentFile {
  id: number;
  name: string;
  type: string;
  size: number;
  address: string;
}

export interface MarketRequest {
  method: string;
  /** Without the host and the leading slash, decoded. */
  path: string;
  /** What stands in place of a row's "*". */
  rest: string;
  query: Record<string, string | undefined>;
  headers: Record<string, unknown>;
  /** A JSON body, or the fields and files of a form. */
  body: any; // eslint-disable-line @typescript-eslint/no-explicit-any -- it comes from outside
  /** The account of the access token; a visitor's, with `userid` 0, where a row is open to all. */
  user: Account;
}

/** Anything but JSON. */
export class Content {
  constructor(
    readonly type: string,
    readonly body: string | Uint8Array,
    /** Seconds for which a browser may keep it. */
    readonly maxAge = 0,
  ) {}
}

/** An object is sent as it is; most are made by `ok`, `none` and `refuse`. */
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

/** Rows like `'GET restapi/get_wishlist': (request, world) => ok([])`. A trailing "*" stands for any text. */
export const routes = list('signed');
/** The same for what answers without an access token. */
export const openRoutes = list('open');
/** Pictures and pages: open to all, and left out of the list of received requests. */
export const fileRoutes = list('file');

/** Begins every address of the marketplace itself; sent as the host that the request came to. */
export const ownHost = 'http://marketplace.local/';

// The outcome of an answer is the number in its body; the HTTP status stays 200.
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

/** One page of a list; pages count from 1. */
export const page = <T>(rows: T[], number: unknown, size: unknown, standard = 10): T[] => {
  const length = Number(size) || standard;
  const start = (Math.max(Number(number) || 1, 1) - 1) * length;
  return rows.slice(start, start + length);
};
