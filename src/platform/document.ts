import { getDocumentAsync } from 'expo-document-picker';

import type { LocalFile } from './filePart';

/** Lets the user choose a file of any kind; null when nothing was chosen. */
export async function pickDocument(): Promise<LocalFile | null> {
  const { assets } = await getDocumentAsync({ type: '*/*', copyToCacheDirectory: true });
  if (!assets) return null;
  const [{ uri, name, mimeType = 'application/octet-stream' }] = assets;
  return { uri, name, type: mimeType };
}
