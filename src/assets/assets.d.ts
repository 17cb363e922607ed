/** An imported picture or sound is the bundler's number for it, which views and players take as their source. */
declare module '*.png' {
  const picture: number;
  export default picture;
}

declare module '*.jpg' {
  const picture: number;
  export default picture;
}

declare module '*.wav' {
  const sound: number;
  export default sound;
}
