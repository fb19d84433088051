import type { IncomingMessage } from 'node:http';

import { ownHost, type SentFile } from './route';

export interface Upload {
  type: string;
  content: Uint8Array;
}

/** The value of a JSON body, or a form's fields. Its files go to `uploads` and are told by their addresses. */
export async function readBody(request: IncomingMessage, uploads: Upload[]): Promise<unknown> {
  const content = Buffer.concat(await request.toArray());
  const type = request.headers['content-type'] ?? '';
  if (!type.startsWith('multipart/form-data')) return parsed(content.toString());

  const form = await new Response(content, { headers: { 'Content-Type': type } }).formData();
  const fields: Record<string, unknown> = {};
  // The phone toolkit's types, which know less of a form, hide Node's.
  for (const [name, value] of form as unknown as Iterable<[string, string | File]>) {
    fields[name] = typeof value === 'string' ? value : await keep(value, uploads);
  }
  return fields;
}

function parsed(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

async function keep(file: File, uploads: Upload[]): Promise<SentFile> {
  const id = uploads.push({ type: file.type, content: new Uint8Array(await file.arrayBuffer()) });
  return { id, name: file.name, type: file.type, size: file.size, address: `${ownHost}uploads/${id}` };
}
