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

function distance(one: number, other: number): number {
  const red = (one >>> 24) - (other >>> 24);
  const green = ((one >>> 16) & 255) - ((other >>> 16) & 255);
  const blue = ((one >>> 8) & 255) - ((other >>> 8) & 255);
  const opacity = (one & 255) - (other & 255);
  return red * red + green * green + blue * blue + opacity * opacity;
}

const MOST = 256;

/**
 * At most 256 of the colours, and for each colour its place among them. Chosen is always the one that would suffer most:
 * large areas first, which stay as they are, then the mixtures at the edges of shapes.
 */
function chooseColours(counts: ReadonlyMap<number, number>): { chosen: number[]; places: Map<number, number> } {
  const colours = [...counts.keys()];
  if (colours.length <= MOST)
    return { chosen: colours, places: new Map(colours.map((colour, place) => [colour, place])) };
  const weights = Float64Array.from(counts.values(), Math.sqrt);
  const errors = new Float64Array(colours.length).fill(Infinity);
  const nearest = new Uint8Array(colours.length);
  const chosen: number[] = [];
  let next = 0;
  while (chosen.length < MOST) {
    const colour = colours[next] ?? 0;
    let worst = 0;
    for (let i = 0; i < colours.length; i++) {
      const error = distance(colours[i] ?? 0, colour) * (weights[i] ?? 0);
      if (error < (errors[i] ?? 0)) {
        errors[i] = error;
        nearest[i] = chosen.length;
      }
      if ((errors[i] ?? 0) > worst) [worst, next] = [errors[i] ?? 0, i];
    }
    chosen.push(colour);
  }
  return { chosen, places: new Map(colours.map((colour, i) => [colour, nearest[i] ?? 0])) };
}

/**
 * A file with a palette: less than half the size of one that holds each pixel's colour. What has too many colours and may
 * not be rounded gets no such file.
 */
export function palettePng(width: number, height: number, pixels: Buffer, mayRound: boolean): Buffer | undefined {
  const counts = new Map<number, number>();
  for (let at = 0; at < pixels.length; at += 4) {
    const pixel = pixels.readUInt32BE(at);
    counts.set(pixel, (counts.get(pixel) ?? 0) + 1);
  }
  if (counts.size > MOST && !mayRound) return undefined;
  const { chosen, places } = chooseColours(counts);
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      rows[y * (width + 1) + x + 1] = places.get(pixels.readUInt32BE((y * width + x) * 4)) ?? 0;
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3, 0, 0, 0], 8);
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk(
      'PLTE',
      Buffer.from(chosen.flatMap((pixel) => [24, 16, 8].map((at) => plain((pixel >>> at) & 255, pixel & 255)))),
    ),
    chunk('tRNS', Buffer.from(chosen.map((pixel) => pixel & 255))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
