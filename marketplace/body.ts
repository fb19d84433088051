import type { IncomingMessage } from 'node:http';

import { decodeFileName } from '../src/utils/text';
import type { SentFile, Upload } from './data/attachments';
import { ownHost } from './data/urls';

/** Parses a JSON body or a form. A form's files are stored in `uploads` and replaced by a record with their URL. */
export async function readBody(request: IncomingMessage, uploads: Upload[]): Promise<unknown> {
  const content = Buffer.concat(await request.toArray());
  const type = request.headers['content-type'] ?? '';
  if (!type.startsWith('multipart/form-data')) return parseJson(content.toString());

  const form = await new Response(content, { headers: { 'Content-Type': type } }).formData();
  const fields: Record<string, unknown> = {};
  // React Native's FormData type shadows Node's and isn't iterable.
  for (const [name, value] of form as unknown as Iterable<[string, string | File]>) {
    fields[name] = typeof value === 'string' ? value : await storeFile(value, uploads);
  }
  return fields;
}

function parseJson(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

async function storeFile(file: File, uploads: Upload[]): Promise<SentFile> {
  const id = uploads.push({ type: file.type, content: new Uint8Array(await file.arrayBuffer()) });
  return { id, name: decodeFileName(file.name), type: file.type, size: file.size, url: `${ownHost}uploads/${id}` };
}
