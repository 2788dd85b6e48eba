/** Computes with colours once somebody does: a screen without a header or tabs never asks. */
module.exports = (...given) => require('color/index.js')(...given);
