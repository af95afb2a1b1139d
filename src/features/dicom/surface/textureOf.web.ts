import type { Texture } from './imageProgram';

/** The most pixels along a side that every graphics context takes. A larger image would show as black. */
const MOST_PIXELS = 4096;

/** What the graphics context takes an image from: in browsers the decoded picture. */
export async function textureOf(content: string, _fileName: string): Promise<Texture> {
  const image = new Image();
  image.src = `data:image/png;base64,${content}`;
  await image.decode();
  const scale = MOST_PIXELS / Math.max(image.width, image.height);
  if (scale >= 1) return image;

  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(image.width * scale));
  canvas.height = Math.max(1, Math.round(image.height * scale));
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
  return canvas;
}
