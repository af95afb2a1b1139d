import type { ImageProps, ImageSource } from 'expo-image';

export interface OwnImageProps extends Pick<ImageProps, 'contentFit' | 'style'> {
  /** Another object is fetched anew. */
  source: ImageSource;
  onError?: () => void;
}
