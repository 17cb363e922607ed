/** An imported picture is the bundler's number for it, which image views take as their source. */
declare module '*.png' {
  const picture: number;
  export default picture;
}

declare module '*.jpg' {
  const picture: number;
  export default picture;
}
