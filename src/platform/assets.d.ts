declare module '*.ttf' {
  /** The bundler's number of the file. */
  const asset: number;
  export default asset;
}

declare module 'react-native-web' {
  import type { ReactElement } from 'react';

  /** An element of the browser that takes styles as the app's views do. */
  export const unstable_createElement: (tag: string, props: object) => ReactElement;
}
