const resolvePhoneModule = require('@react-native/jest-preset/jest/resolver.js');
const resolveWorklets = require('react-native-worklets/jest/resolver.js');

// Animations run on the phone's own thread, which tests do not have: their kit brings a stand-in under another name.
module.exports = (request, options) =>
  resolvePhoneModule(request, {
    ...options,
    defaultResolver: (name, found) =>
      resolveWorklets(name, { ...found, defaultResolver: options.defaultResolver }),
  });
