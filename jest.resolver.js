module.exports = require('@react-native/jest-preset/jest/resolver.js');
