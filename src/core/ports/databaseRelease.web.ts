const FOLDER = 'expo-sqlite';
const PAUSE = 50;
let patience = 3000;
let isOurs = false;

/** Only a file that nobody holds can be written; what was begun here is dropped. */
async function isFree(file: FileSystemFileHandle) {
  try {
    await (await file.createWritable()).abort();
    return true;
  } catch {
    return false;
  }
}

/**
 * A page that is loaded anew holds its database for a moment longer, and another tab does so for good. The worker behind
 * the database tries once, so it must not be too early. From then on it holds the files itself.
 */
export async function untilReleased() {
  // Older Safaris can't tell.
  if (isOurs || !('createWritable' in FileSystemFileHandle.prototype)) return;
  const root = await navigator.storage.getDirectory();
  const folder = await root.getDirectoryHandle(FOLDER, { create: true });
  const files: FileSystemFileHandle[] = [];
  for await (const entry of folder.values()) if (entry.kind === 'file') files.push(entry);
  const end = Date.now() + patience;
  while (!(await Promise.all(files.map(isFree))).every(Boolean)) {
    if (Date.now() > end) {
      // Another tab it is. Who asks again needn't wait to hear so.
      patience = 0;
      throw new Error('The database belongs to another tab');
    }
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
  isOurs = true;
}
