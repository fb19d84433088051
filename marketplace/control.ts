import { resetWorld, type World } from './model/world';
import type { MarketRequest } from './route';

export type ReceivedRequest = Pick<MarketRequest, 'method' | 'path' | 'query' | 'headers' | 'body'>;

/** What the next requests get instead of, or on top of, their ordinary answer. */
export interface Rule {
  /** `path` is any part of the path; without one it fits all. */
  match: { method?: string; path?: string };
  answer?: { http?: number; body?: unknown };
  /** Laid over the ordinary body, record by record. */
  merge?: object;
  /** Milliseconds before the answer. */
  delay?: number;
  /** Cuts the connection. */
  drop?: true;
  /** How many requests it holds for; all, unless told. */
  times?: number;
}

const longestLog = 2000;

/** Shows and bends what the marketplace does, for tests and for trying the app under bad conditions. */
export function createControl(world: World) {
  const requests: ReceivedRequest[] = [];
  const rules: Rule[] = [];

  const control = {
    /** Oldest first. */
    requests,
    /** Those whose path holds this text. */
    requestsTo: (path: string) => requests.filter(request => request.path.includes(path)),
    rules,
    addRule: (rule: Rule) => void rules.push({ ...rule, match: { ...rule.match } }),
    clearRequests: () => void (requests.length = 0),
    clearRules: () => void (rules.length = 0),
    /** Access tokens given out so far are refused until they are refreshed. */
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
      if (requests.length > longestLog) requests.shift();
    },
    /** The oldest rule that fits; it counts as used. */
    takeRule(method: string, path: string): Rule | undefined {
      const rule = rules.find(({ match }) => path.includes(match.path ?? '') && method === (match.method ?? method));
      if (rule?.times && --rule.times === 0) rules.splice(rules.indexOf(rule), 1);
      return rule;
    },
  };
}

export type Control = ReturnType<typeof createControl>;

/** The same by HTTP, under `_control/`. Undefined when there is no such thing. */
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
