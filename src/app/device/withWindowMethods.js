const { withMainActivity } = require('expo/config-plugins');
const insertLine = require('./insertLine');

/** Adds methods to the class of the application's window on Android. */
module.exports = (config, methods) =>
  withMainActivity(config, (file) =>
    insertLine(file, /(?<=^class MainActivity : ReactActivity\(\) \{)$/m, methods),
  );
