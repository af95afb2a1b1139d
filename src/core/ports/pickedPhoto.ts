export type PhotoSource = 'camera' | 'library';

export interface PickedPhoto {
  /** Shows it before it is sent. */
  uri: string;
  /** A JPEG. */
  file: Blob;
}

/** Enough for the largest place where a photo shows, on the sharpest screen. */
export const PHOTO_SIDE = 1024;
export const PHOTO_QUALITY = 0.7;

/** The person lets the app use no camera. Only the phone's settings change that. */
export class CameraRefused extends Error {}
