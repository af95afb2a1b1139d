import { Directory, File, Paths } from 'expo-file-system';
import { randomUUID } from 'expo-crypto';
import { appendHeaders } from '../http/appendHeaders';

const folder = new Directory(Paths.cache, 'downloads');

/** Fetches a file with the app's headers, as Base64. Nothing of it stays on the phone. */
export async function downloadFile(uri: string, leaving: AbortSignal): Promise<string | ArrayBuffer> {
  folder.create({ idempotent: true, intermediates: true });
  const file = new File(folder, randomUUID());
  try {
    const { headers } = appendHeaders({ uri });
    // Phones give up by themselves what has stopped coming.
    await File.downloadFileAsync(uri, file, { headers, signal: leaving });
    return await file.base64();
  } finally {
    if (file.exists) file.delete();
  }
}
