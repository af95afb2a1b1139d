import { Directory, File, Paths } from 'expo-file-system';
import { randomUUID } from 'expo-crypto';
import { appendHeaders } from '../http/appendHeaders';

const folder = new Directory(Paths.cache, 'downloads');

/** Fetches a file with the app's headers, as Base64. Nothing of it stays on the phone. */
export async function downloadFile(uri: string, leaving: AbortSignal): Promise<string | ArrayBuffer> {
  folder.create({ idempotent: true, intermediates: true });
  const file = new File(folder, randomUUID());
  // Android doesn't always tell the end of a download that was given up.
  const end = new Promise<never>((_resolve, reject) => leaving.addEventListener('abort', reject));
  try {
    const { headers } = appendHeaders({ uri });
    // Phones end it by themselves once nothing has come for a minute.
    const download = File.createDownloadTask(uri, file, { headers, signal: leaving, sessionType: 'foreground' });
    await Promise.race([download.downloadAsync(), end]);
    return await file.base64();
  } finally {
    if (file.exists) file.delete();
  }
}
