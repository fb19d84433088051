import type { IncomingHttpHeaders } from 'node:http';

import { resetWorld } from './model/seed';
import type { World } from './model/world';
import type { MarketRequest } from './routes/route';

type ReceivedRequest = Pick<MarketRequest, 'method' | 'path' | 'query' | 'headers' | 'body'>;

/** Overrides or alters the response to matching requests. */
export interface Rule {
  /** `path` is a substring; omit it to match every path. */
  match: { method?: string; path?: string };
  response?: { http?: number; body?: unknown };
  /** Deep-merged into the normal response body. */
  merge?: object;
  /** Milliseconds to wait before responding. */
  delay?: number;
  /** Holds the response back until this resolves. */
  until?: Promise<void>;
  /** Drops the connection. */
  drop?: true;
  /** How many requests it applies to; unlimited by default. */
  times?: number;
}

const maxLogLength = 2000;

/** Inspects requests and alters responses, for tests and for trying the app under bad conditions. */
export function createControl(world: World) {
  const requests: ReceivedRequest[] = [];
  const rules: Rule[] = [];

  const control = {
    /** Oldest first. */
    requests,
    /** The requests whose path contains this string. */
    requestsTo: (path: string) => requests.filter(request => request.path.includes(path)),
    rules,
    addRule: (rule: Rule) => void rules.push({ ...rule, match: { ...rule.match } }),
    clearRequests: () => void (requests.length = 0),
    clearRules: () => void (rules.length = 0),
    /** Invalidates all access tokens issued so far. */
    expireTokens: () => world.tokens.clear(),
    refuseRefresh: (refused = true) => void (world.refreshRefused = refused),
    reset() {
      resetWorld(world);
      control.clearRequests();
      control.clearRules();
    },
  };

  return {
    ...control,
    record({ method, path, query, headers, body }: ReceivedRequest) {
      requests.push({ method, path, query, headers, body });
      if (requests.length > maxLogLength) requests.shift();
    },
    /** Returns the oldest matching rule and counts one use of it. */
    takeRule(method: string, path: string): Rule | undefined {
      const rule = rules.find(({ match }) => path.includes(match.path ?? '') && method === (match.method ?? method));
      if (rule?.times && --rule.times === 0) rules.splice(rules.indexOf(rule), 1);
      return rule;
    },
  };
}

type Control = ReturnType<typeof createControl>;

/**
 * The request log holds tokens and passwords, so it is closed to other machines and to web pages. A same-origin GET has
 * no `Origin`: it can come from an uploaded HTML file, or from a site whose name resolves to this machine.
 */
export function mayControl(remoteAddress: string | undefined, headers: IncomingHttpHeaders) {
  const isLoopback = /^(::1$|(::ffff:)?127\.)/.test(remoteAddress ?? '');
  const isOwnHost = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(headers.host ?? '');
  const isFromPage = headers.origin !== undefined || (headers['sec-fetch-site'] ?? 'none') !== 'none';
  return isLoopback && isOwnHost && !isFromPage;
}

/** The same API over HTTP, under `_control/`. Undefined for an unknown command. */
export function controlByHttp(control: Control, request: string, body: unknown): unknown {
  const rows: Record<string, () => unknown> = {
    'GET requests': () => control.requests,
    'DELETE requests': control.clearRequests,
    'GET rules': () => control.rules,
    'POST rules': () => control.addRule(body as Rule),
    'DELETE rules': control.clearRules,
    'POST tokens': () => {
      const { expire, refuse } = body as { expire?: boolean; refuse?: boolean };
      if (expire) control.expireTokens();
      if (refuse !== undefined) control.refuseRefresh(refuse);
    },
    'POST reset': control.reset,
  };
  return request in rows ? (rows[request]() ?? {}) : undefined;
}
