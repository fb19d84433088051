import { Directory, File, Paths } from 'expo-file-system';
import * as IntentLauncher from 'expo-intent-launcher';
import { Platform } from 'react-native';

/** Downloads a file once; later calls with the same name return the cached copy. */
export async function download(url: string, name: string, onProgress?: (part: number) => void): Promise<string> {
  const folder = new Directory(Paths.document, 'attachments');
  folder.create({ idempotent: true, intermediates: true });
  const file = new File(folder, name.replace(/[^\w.-]+/g, '_'));
  if (file.exists) return file.uri;

  // Download under a temporary name, so that a partial file is never opened.
  const part = new File(folder, `${file.name}.part`);
  if (part.exists) part.delete();
  await File.downloadFileAsync(url, part, {
    onProgress: ({ bytesWritten, totalBytes }) => onProgress?.(totalBytes > 0 ? bytesWritten / totalBytes : 0),
  });
  await part.move(file);
  return file.uri;
}

/** Opens the file in an app that knows its type, on iOS in Quick Look; rejects when there is none. */
export async function view(uri: string, type: string): Promise<void> {
  if (Platform.OS === 'android') {
    const { contentUri } = new File(uri);
    await IntentLauncher.startActivityAsync('android.intent.action.VIEW', { data: contentUri, type, flags: 1 });
  } else {
    // Not linked on Android, where its file provider would clash with the web view's.
    const { viewDocument } = await import('@react-native-documents/viewer');
    await viewDocument({ uri });
  }
}

export async function deleteDownloads(): Promise<void> {
  const folder = new Directory(Paths.document, 'attachments');
  if (folder.exists) folder.delete();
}
