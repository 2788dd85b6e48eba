const transformer = require('@expo/metro-config/babel-transformer');

/** Turns a library for the bank's pages (`*.iife.js`) into a text, because it runs only in those pages. */
const asText = (source) => `module.exports = ${JSON.stringify(source)};`;

module.exports = {
  ...transformer,
  transform: (file) =>
    transformer.transform(file.filename.endsWith('.iife.js') ? { ...file, src: asText(file.src) } : file),
  /** Does the same for unit tests. */
  process: (source) => ({ code: asText(source) }),
};
