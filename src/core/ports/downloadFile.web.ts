import { fetchFile } from '../http/fetchFile';

/** Fetches a file with the app's headers. */
export const downloadFile = async (uri: string, leaving: AbortSignal): Promise<string | ArrayBuffer> =>
  (await fetchFile(uri, leaving)).buffer;
