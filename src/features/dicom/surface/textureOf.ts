import { dicomFolder } from '../../../core/ports/dicomFolder';
import type { Texture } from './imageProgram';

/** What the graphics context takes an image from: on phones its cached file. */
export function textureOf(_content: string, fileName: string): Promise<Texture> {
  const localUri = dicomFolder.uriOf(fileName);
  return localUri ? Promise.resolve({ localUri }) : Promise.reject(new Error('The image could not be kept'));
}
