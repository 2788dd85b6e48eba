/**
 * Loads the colour library when a colour is first calculated. A screen without a header or tabs never needs
 * it.
 */
module.exports = (...given) => require('color/index.js')(...given);
