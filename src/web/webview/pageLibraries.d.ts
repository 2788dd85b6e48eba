/** A library for the bank's pages, as a text: see `scripts/textTransformer.js`. */
declare module '*.iife.js' {
  const text: string;
  export default text;
}
