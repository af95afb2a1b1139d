declare module 'react-native-web/dist/modules/ImageLoader' {
  /** The pictures that the toolkit takes for loaded. */
  export const ImageUriCache: { add: (uri: string) => void };
}
