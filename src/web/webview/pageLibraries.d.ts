/** Library for the bank's pages. `scripts/textTransformer.js` turns it into a text. */
declare module '*.iife.js' {
  const text: string;
  export default text;
}
