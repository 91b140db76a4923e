declare module '*.woff2' {
  const address: string;
  export default address;
}

declare module '*.mp3' {
  /** In a browser the file's address, on a phone a number. */
  const sound: string | number;
  export default sound;
}
