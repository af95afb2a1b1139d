import { crc32, deflateSync } from 'node:zlib';

const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const [size, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  size.writeUInt32BE(data.length);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([size, body, check]);
}

/** The renderer's colours are already multiplied by their opacity; files hold them as they are. */
const plain = (value: number, opacity: number) => Math.min(255, Math.round((value * 255) / Math.max(1, opacity)));

/** A file with a palette, for pictures of at most 256 colours: less than half the size, and every pixel the same. */
export function palettePng(width: number, height: number, pixels: Buffer): Buffer | undefined {
  const palette = new Map<number, number>();
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const pixel = pixels.readUInt32BE((y * width + x) * 4);
      const index = palette.get(pixel) ?? palette.size;
      if (index > 255) return undefined;
      palette.set(pixel, index);
      rows[y * (width + 1) + x + 1] = index;
    }
  }
  const colours = [...palette.keys()];
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3, 0, 0, 0], 8);
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk(
      'PLTE',
      Buffer.from(colours.flatMap((pixel) => [24, 16, 8].map((at) => plain((pixel >>> at) & 255, pixel & 255)))),
    ),
    chunk('tRNS', Buffer.from(colours.map((pixel) => pixel & 255))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
