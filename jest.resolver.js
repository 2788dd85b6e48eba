const resolvePhoneModule = require('@react-native/jest-preset/jest/resolver.js');
const resolveWorklets = require('react-native-worklets/jest/resolver.js');

// Animations run on a thread of the phone, which tests don't have. Their library has a stand-in for tests
// under another name.
module.exports = (request, options) =>
  resolvePhoneModule(request, {
    ...options,
    defaultResolver: (name, found) =>
      resolveWorklets(name, { ...found, defaultResolver: options.defaultResolver }),
  });
