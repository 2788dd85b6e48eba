const reactNative = require('@react-native/jest-preset/jest/resolver.js');
const worklets = require('react-native-worklets/jest/resolver.js');

const resolveWith = (resolver) => (typeof resolver === 'function' ? resolver : resolver.sync);

// Each resolver hands on to the next one as its default.
module.exports = (request, options) =>
  resolveWith(worklets)(request, {
    ...options,
    defaultResolver: (path, inner) =>
      resolveWith(reactNative)(path, { ...inner, defaultResolver: options.defaultResolver }),
  });
