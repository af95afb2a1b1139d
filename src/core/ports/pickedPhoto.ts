export type PhotoSource = 'camera' | 'library';

export interface PickedPhoto {
  /** Shows it before it is sent. */
  uri: string;
  /** A JPEG. */
  file: Blob;
}
