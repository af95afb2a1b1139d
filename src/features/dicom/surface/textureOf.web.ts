import type { Texture } from './imageProgram';

/** What the graphics context takes an image from: in browsers the decoded picture. */
export async function textureOf(content: string, _fileName: string): Promise<Texture> {
  const image = new Image();
  image.src = `data:image/png;base64,${content}`;
  await image.decode();
  return image;
}
