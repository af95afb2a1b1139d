/*
 * Checks the palette files by reading them back: `decode` undoes the chunks, the compression and
 * the palette, so the tests compare colours and not bytes. One test covers pictures whose colours
 * all fit, the other those with too many, both when rounding is forbidden and when it is allowed.
 */
import { inflateSync } from 'node:zlib';
import { palettePng } from './png';

/** What the file holds for each pixel, row by row: red, green, blue and opacity. */
function decode(file: Buffer): string[] {
  const chunks = new Map<string, Buffer>();
  // The signature takes 8 bytes. Each chunk adds 12 to its data: 4 for the size, 4 for the type
  // and 4 for the checksum, which is not verified here.
  for (let at = 8; at < file.length; at += 12 + file.readUInt32BE(at)) {
    chunks.set(file.toString('latin1', at + 4, at + 8), file.subarray(at + 8, at + 8 + file.readUInt32BE(at)));
  }
  const [header, palette, opacities, data] = ['IHDR', 'PLTE', 'tRNS', 'IDAT'].map((type) => chunks.get(type) as Buffer);
  const [width, height] = [header?.readUInt32BE(0) ?? 0, header?.readUInt32BE(4) ?? 0];
  const rows = inflateSync(data as Buffer);
  return Array.from({ length: width * height }, (_, pixel) => {
    // Each row starts with a filter byte, which must be skipped: at width 2, pixel 3 is byte 1 * 3
    // + 1 + 1 = 5.
    const place = rows[Math.floor(pixel / width) * (width + 1) + 1 + (pixel % width)] ?? 0;
    return [...(palette?.subarray(place * 3, place * 3 + 3) ?? []), opacities?.[place]].join();
  });
}

const picture = (size: number, colourAt: (pixel: number) => number[]) =>
  Buffer.from(Array.from({ length: size * size }, (_, pixel) => colourAt(pixel)).flat());

test('few colours stay as they are, and half see-through ones get their full colour back', () => {
  const pixels = picture(2, (pixel) => (pixel ? [100, 50, 0, 128] : [227, 106, 108, 255]));
  // The input is multiplied by its opacity: 100 * 255 / 128 gives 199, and 50 gives 100.
  expect(decode(palettePng(2, 2, pixels, false) as Buffer).slice(0, 2)).toEqual(['227,106,108,255', '199,100,0,128']);
});

test('of too many colours the areas stay exact, and what is left comes close', () => {
  const mixed = (pixel: number) => [pixel % 256, Math.floor(pixel / 16), 90, 255];
  // The upper half is one colour and each pixel below has its own, 2049 colours in all, far above
  // the 256 of a palette.
  const pixels = picture(64, (pixel) => (pixel < 2048 ? [59, 109, 153, 255] : mixed(pixel)));
  expect(palettePng(64, 64, pixels, false)).toBeUndefined();

  const colours = decode(palettePng(64, 64, pixels, true) as Buffer);
  expect(new Set(colours.slice(0, 2048))).toEqual(new Set(['59,109,153,255']));
  const errors = colours.slice(2048).map((colour, i) => {
    const [red = 0, green = 0] = colour.split(',').map(Number);
    const [wantedRed = 0, wantedGreen = 0] = mixed(2048 + i);
    return Math.hypot(red - wantedRed, green - wantedGreen);
  });
  expect(Math.max(...errors)).toBeLessThan(16);
});
