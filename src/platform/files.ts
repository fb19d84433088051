import { Directory, File, Paths } from 'expo-file-system';
import * as IntentLauncher from 'expo-intent-launcher';
import * as Sharing from 'expo-sharing';
import { Platform } from 'react-native';
/** Downloads beside the final name and moves, so that a broken download is never opened later. */
export async function download(url: string, name: string, onProgress?: (part: number) => void): Promise<string> {
  const dir = new Directory(Paths.document, 'attachments');
  dir.create({ idempotent: true, intermediates: true });
  const file = new File(dir, name.replace(/[^\w.-]+/g, '_'));
  if (file.exists) return file.uri;
  const part = new File(dir, `${file.name}.part`);
  if (part.exists) part.delete();
  await File.downloadFileAsync(url, part, {
    onProgress: p => onProgress?.(p.totalBytes > 0 ? p.bytesWritten / p.totalBytes : 0),
  });
  await part.move(file);
  return file.uri;
}
/** Rejects when no app takes the file. */
export async function view(uri: string, type: string) {
  if (Platform.OS === 'android')
    await IntentLauncher.startActivityAsync('android.intent.action.VIEW', {
      data: new File(uri).contentUri,
      type,
      flags: 1,
    });
  else await Sharing.shareAsync(uri, { mimeType: type });
}
