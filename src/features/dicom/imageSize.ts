import { decodeBytes } from '../../core/storage/base64';
import type { Size } from './geometry';

const SIGNATURE = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];
const END = 0x49454e44;

/** The size of a PNG that is whole. Null for one that was cut off, and for anything else. */
export function pngSize(bytes: Uint8Array): Size | null {
  if (bytes.length < 24 || SIGNATURE.some((byte, index) => bytes[index] !== byte)) return null;
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const [width, height] = [view.getUint32(16), view.getUint32(20)];
  // Each piece tells its length, its type and, after its data, a checksum.
  for (let at = 8; at + 12 <= bytes.length; at += 12 + view.getUint32(at)) {
    if (view.getUint32(at + 4) === END) return width && height ? { width, height } : null;
  }
  return null;
}

/** The size that the head of a PNG tells, given as Base64. Whoever cached it has seen that it is whole. */
export function getImageSize(content: string): Size | null {
  const head = decodeBytes(content.slice(0, 32));
  if (head.length < 24) return null;
  const view = new DataView(head.buffer);
  return { width: view.getUint32(16), height: view.getUint32(20) };
}
