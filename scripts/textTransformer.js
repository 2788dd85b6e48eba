const transformer = require('@expo/metro-config/babel-transformer');

/** Libraries for the bank's pages (`*.iife.js`) are handed to them as texts: here they never run. */
const asText = (source) => `module.exports = ${JSON.stringify(source)};`;

module.exports = {
  ...transformer,
  transform: (file) =>
    transformer.transform(file.filename.endsWith('.iife.js') ? { ...file, src: asText(file.src) } : file),
  /** The same for unit tests. */
  process: (source) => ({ code: asText(source) }),
};
