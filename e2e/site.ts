/*
 * Serves a folder of built files over HTTP on the local machine, with a content type by extension.
 * The caller gets the address and a function that stops the server.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.ttf': 'font/ttf',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
};

/** Serves a web build. Unknown paths get index.html, so that deep links work. */
export async function serveSite(folder: string): Promise<{ url: string; close: () => void }> {
  const server: Server = createServer((request, response) => {
    const path = join(folder, normalize(new URL(request.url!, 'http://site').pathname));
    // A folder counts as unknown too, so `/` also ends up at index.html.
    const file = existsSync(path) && statSync(path).isFile() ? path : join(folder, 'index.html');
    response.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream');
    // Build output under `_expo` may be reused for an hour; the browser must check anything else
    // again.
    response.setHeader('Cache-Control', file.includes('_expo') ? 'max-age=3600' : 'no-cache');
    createReadStream(file).pipe(response);
  });
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return { url: `http://localhost:${port}/`, close: () => server.close() };
}
