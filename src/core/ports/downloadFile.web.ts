import { appendHeaders } from '../http/appendHeaders';

/** Fetches a file with the app's headers. */
export async function downloadFile(uri: string, signal: AbortSignal): Promise<string | ArrayBuffer> {
  const response = await fetch(uri, { headers: appendHeaders({ uri }).headers, signal });
  if (!response.ok) throw new Error(`Status ${response.status}`);
  return response.arrayBuffer();
}
