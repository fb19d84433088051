import { clickLink } from './clickLink.web';
import { openTab } from './newTab.web';

const downloads = new Map<string, { uri: string; content: Blob }>();

export async function download(url: string, name: string, onProgress?: (part: number) => void): Promise<string> {
  const cached = downloads.get(name);
  if (cached) return cached.uri;

  onProgress?.(0);
  const response = await fetch(url);
  if (!response.ok) throw new Error(`Download failed with status ${response.status}`);
  const content = await response.blob();
  const uri = URL.createObjectURL(content);
  downloads.set(name, { uri, content });
  return uri;
}

/** A blob URL has the app's origin, where HTML or SVG could run scripts and read the tokens. */
const inertTypes = /^(image\/(png|jpeg|gif|webp)|application\/pdf|text\/plain)$/;

/** Opens inert types in a new tab and saves all others. */
export async function view(uri: string, type: string): Promise<void> {
  const found = [...downloads].find(([, file]) => file.uri === uri);
  if (!found) throw new Error('The file has not been downloaded');
  const [name, { content }] = found;

  // The type is set here: the one that the server sent can't be trusted.
  const isInert = inertTypes.test(type);
  const href = URL.createObjectURL(new Blob([content], { type: isInert ? type : 'application/octet-stream' }));
  if (isInert) openTab(href);
  else clickLink({ href, download: name });
}

export async function deleteDownloads(): Promise<void> {
  for (const { uri } of downloads.values()) URL.revokeObjectURL(uri);
  downloads.clear();
}
