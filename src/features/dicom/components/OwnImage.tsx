import { Image } from 'expo-image';
import type { OwnImageProps } from './OwnImageProps';

/** A picture that the service shows to this person alone. It is kept in no file. */
export const OwnImage = (props: OwnImageProps) => <Image accessibilityLabel="" cachePolicy="memory" {...props} />;
