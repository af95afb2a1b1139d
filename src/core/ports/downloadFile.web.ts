import { fetchFile } from '../http/fetchFile';

/** Fetches a file with the app's headers. */
export async function downloadFile(uri: string, signal: AbortSignal): Promise<string | ArrayBuffer> {
  const response = await fetchFile(uri, signal);
  if (!response.ok) throw new Error(`Status ${response.status}`);
  return response.arrayBuffer();
}
