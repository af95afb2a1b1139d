import { dicomFolder } from '../../../core/ports/dicomFolder';
import type { Texture } from './imageProgram';

/** What the graphics context takes an image from: on phones its cached file. */
export const textureOf = (_content: string, fileName: string): Promise<Texture> =>
  Promise.resolve({ localUri: dicomFolder.uriOf(fileName) });
