/**
 * Types an imported PNG image as a source that React Native's images accept.
 */
declare module '*.png' {
  import type { ImageRequireSource, ImageURISource } from 'react-native';
  const source: ImageRequireSource | ImageURISource;
  export default source;
}
