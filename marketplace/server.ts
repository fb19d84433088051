/*
 * Runs the marketplace as an HTTP server. A request first gets the CORS headers and has its body
 * read; control calls then branch off, and the rest take a matching control rule, find a route and
 * run its handler. The rule may replace, patch, delay or drop the reply before `send` writes it.
 * The route table is shared by all servers, while the world, the control and the list of unserved
 * requests belong to one start.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { readBody } from './body';
import { controlByHttp, createControl, mayControl } from './control';
import { visitor } from './data/accounts';
import { ownHost } from './data/urls';
import { createWorld } from './model/seed';
import { userOfToken } from './model/world';
import { allRoutes } from './routes';
import { sitePage } from './routes/html';
import { Content, fileRoutes, type MarketRequest, refuse, type Route } from './routes/route';

/**
 * Browsers ask before sending custom headers and block the call if one is not listed here, so a
 * new request header must be added. The answer may be cached for 600 seconds.
 */
const cors = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers':
    'Content-Type, X-Authorization, Authorization, DEVICE, Access-Control-Allow-Origin, X-OV-APP, X-SFA-APP, ' +
    'X-OV-APP-VERSION-ANDROID, X-OV-APP-VERSION-IOS, AUTH_ID, AUTH_TOKEN',
  'Access-Control-Max-Age': '600',
};

const table = allRoutes.map(route => {
  const [method, path] = route.name.split(/ (.*)/);
  return { ...route, method, path: path.replace('*', ''), isPrefix: path.endsWith('*') };
});

/**
 * The first match wins, so a prefix route hides later routes that begin with the same path.
 */
const findRoute = (method: string, path: string) =>
  table.find(row => row.method === method && (row.isPrefix ? path.startsWith(row.path) : row.path === path));

/** An unrouted request from a browser or web view gets a placeholder page. */
const isPage = ({ method, headers }: IncomingMessage) => method === 'GET' && !!headers.accept?.includes('text/html');
/**
 * The empty path makes `rest` the whole request path, since `reply` cuts off as many characters as
 * the route's path has.
 */
const page = { ...fileRoutes({ 'GET *': ({ path }, world) => sitePage(path, world) })[0], path: '' };

const controlPrefix = '_control/';

const pause = (ms = 0) => new Promise(resolve => setTimeout(resolve, ms));

/** Deep merge: objects are merged, anything else is replaced. */
function merged(body: unknown, patch: unknown): unknown {
  const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value);
  if (patch === undefined) return body;
  if (!isRecord(body) || !isRecord(patch)) return patch;
  // Works on a copy, so a patch never alters the object that the handler returned. Merging `{
  // data: { ifpaid: false } }` keeps the other fields of `data`; an array or null in the patch
  // replaces the old value.
  const result = { ...(body as Record<string, unknown>) };
  for (const [key, value] of Object.entries(patch as object)) result[key] = merged(result[key], value);
  return result;
}

/** Sends a page, an image or JSON, rewriting the marketplace's own URLs to the caller's host. */
function send(response: ServerResponse, status: number, reply: unknown, host: string) {
  const own = `http://${host}/`;
  if (reply instanceof Content) {
    const { type, body, maxAge } = reply;
    response.writeHead(status, {
      'Content-Type': type,
      'Cache-Control': maxAge ? `public, max-age=${maxAge}` : 'no-cache',
    });
    // Only text is rewritten; binary content goes out unchanged.
    response.end(typeof body === 'string' ? body.replaceAll(ownHost, own) : body);
  } else {
    response.writeHead(status, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' });
    response.end(JSON.stringify(reply).replaceAll(ownHost, own));
  }
}

/** Starts a marketplace with its own state; several can run side by side. Port 0 picks a free port. */
export async function startMarketplace({ port = 4100, host = '127.0.0.1' } = {}) {
  const world = createWorld();
  const control = createControl(world);
  /** The requests that had no route, like "GET restapi/misspelt". */
  const unserved = new Set<string>();

  function reply(route: (Route & { path: string }) | undefined, request: MarketRequest): unknown {
    const { path } = request;
    if (!route) return refuse('Not found', 404);
    // Node gives header names in lower case. `auth_token` is used only when `x-authorization` is
    // absent.
    const user = userOfToken(world, request.headers['x-authorization'] ?? request.headers.auth_token);
    if (!user && route.kind === 'signed') return refuse('Invalid token', 401);
    // For "uploads/3" under the route "uploads/", `rest` is "3"; for an exact route it is empty.
    // Routes that need no sign-in get `visitor` when the token is unknown.
    return route.handler({ ...request, rest: path.slice(route.path.length), user: user ?? visitor }, world);
  }

  const server = createServer(async (incoming, response) => {
    for (const [name, value] of Object.entries(cors)) response.setHeader(name, value);
    if (incoming.method === 'OPTIONS') return response.writeHead(204).end();
    // The host is inserted into JSON and pages, so only characters that can't end a string or a
    // tag are accepted. "[::1]:4100" passes; anything else falls back to localhost.
    const usedHost = incoming.headers.host?.match(/^[\w.:[\]-]+$/)?.[0] ?? `localhost:${port}`;
    const method = incoming.method!;
    try {
      const { pathname, searchParams } = new URL(incoming.url!, ownHost);
      const path = decodeURIComponent(pathname).slice(1);
      const body = await readBody(incoming, world.uploads);
      // Control calls return before `takeRule` and `record`, so they neither use up a rule nor
      // show among the recorded requests.
      if (path.startsWith(controlPrefix)) {
        if (!mayControl(incoming.socket.remoteAddress, incoming.headers))
          return send(response, 403, refuse('Forbidden', 403), usedHost);
        const result = controlByHttp(control, `${method} ${path.slice(controlPrefix.length)}`, body);
        return send(response, result ? 200 : 404, result ?? {}, usedHost);
      }

      const rule = control.takeRule(method, path);
      const query = Object.fromEntries(searchParams);
      const request = { method, path, query, headers: incoming.headers, body, rest: '', user: visitor };
      const route = findRoute(method, path) ?? (isPage(incoming) ? page : undefined);
      if (route?.kind !== 'file') control.record(request);
      if (!route) {
        // The set keeps each name once, so a request that is repeated is logged only the first
        // time.
        const name = `${method} ${path}`;
        if (!unserved.has(name)) console.log(`No route for ${name}`);
        unserved.add(name);
      }
      // An overridden or dropped request must not reach its handler.
      const payload =
        rule?.response || rule?.drop ? rule.response?.body : merged(await reply(route, request), rule?.merge);
      // The wait comes after the handler, so the world has already changed while the caller is
      // still waiting.
      await pause(rule?.delay);
      await rule?.until;
      // Closing the socket without a reply makes the caller see a network failure, not an HTTP
      // error.
      if (rule?.drop) return incoming.socket.destroy();
      // A rule's HTTP status comes first. Otherwise a routed request gets 200 even if its body
      // reports a refusal such as 401.
      send(response, rule?.response?.http ?? (route ? 200 : 404), payload ?? {}, usedHost);
    } catch (error) {
      console.error(`${method} ${incoming.url}`, error);
      // Once headers are sent a second reply is impossible, so the connection is cut.
      if (response.headersSent) response.destroy();
      else send(response, 500, refuse('Internal error', 500), usedHost);
    }
  });

  // A failure to listen, such as a port in use, rejects the promise instead of leaving it pending.
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));
  return {
    port: (server.address() as AddressInfo).port,
    world,
    control,
    unserved,
    close: () =>
      new Promise<void>(resolve => {
        // `close` waits for open connections, so they are ended right after it; kept-alive ones
        // could otherwise delay it.
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

export type Marketplace = Awaited<ReturnType<typeof startMarketplace>>;
