import { getDocumentAsync } from 'expo-document-picker';

import { pickerDismissal } from './dismissal';
import type { LocalFile } from './filePart';

/** Lets the user choose a file of any kind; null when nothing was chosen. */
export async function pickDocument(): Promise<LocalFile | null> {
  const { assets } = await getDocumentAsync({ type: '*/*', copyToCacheDirectory: true }).finally(pickerDismissal);
  if (!assets) return null;
  const [{ uri, name, mimeType }] = assets;
  // Android returns null for an unknown type.
  return { uri, name, type: mimeType ?? 'application/octet-stream' };
}
