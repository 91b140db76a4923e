declare module '*.woff2' {
  const address: string;
  export default address;
}

declare module '*.mp3' {
  /** A browser gets its address, a phone its number. */
  const sound: string | number;
  export default sound;
}
