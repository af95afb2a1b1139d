import { decodeBytes } from '../../core/storage/base64';
import type { Size } from './geometry';

const PNG = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];
const PNG_END = 0x49454e44;
const JPEG = [0xff, 0xd8, 0xff];
const JPEG_END = 0xffd9;
/** Of the pieces from 0xc0 to 0xcf all but these tell the size. */
const TABLES = [0xc4, 0xc8, 0xcc];

const beginsWith = (bytes: Uint8Array, signature: readonly number[]) =>
  signature.every((byte, index) => bytes[index] === byte);
const sizeOf = (width: number, height: number) => (width && height ? { width, height } : null);

function pngSize(view: DataView): Size | null {
  // Each piece tells its length, its type and, after its data, a checksum.
  for (let at = 8; at + 12 <= view.byteLength; at += 12 + view.getUint32(at)) {
    if (view.getUint32(at + 4) === PNG_END) return sizeOf(view.getUint32(16), view.getUint32(20));
  }
  return null;
}

function jpegSize(view: DataView): Size | null {
  let end = view.byteLength - 2;
  while (end > 0 && view.getUint16(end) !== JPEG_END) end -= 1;
  // Each piece begins with 0xff and its type, then tells its length.
  for (let at = 2; at + 9 <= end; at += 2 + view.getUint16(at + 2)) {
    const type = view.getUint8(at + 1);
    if (type >= 0xc0 && type <= 0xcf && !TABLES.includes(type)) {
      return sizeOf(view.getUint16(at + 7), view.getUint16(at + 5));
    }
  }
  return null;
}

/** The size of a PNG or JPEG that is whole. Null for one that was cut off, and for anything else. */
export function imageSize(bytes: Uint8Array): Size | null {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  if (beginsWith(bytes, PNG)) return pngSize(view);
  return beginsWith(bytes, JPEG) ? jpegSize(view) : null;
}

/** The same of Base64 that has been seen to be a whole image: the head of a PNG is enough. */
export function getImageSize(content: string): Size | null {
  const head = decodeBytes(content.slice(0, 32));
  if (!beginsWith(head, PNG)) return imageSize(decodeBytes(content));
  const view = new DataView(head.buffer);
  return sizeOf(view.getUint32(16), view.getUint32(20));
}
