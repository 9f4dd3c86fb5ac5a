declare module '*.ttf' {
  /** The bundler's number of the file. */
  const asset: number;
  export default asset;
}
