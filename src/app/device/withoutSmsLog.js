const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const PACKAGE = 'react-native-otp-verify';
const RECEIVER = 'android/src/main/java/com/faizal/OtpVerify/OtpBroadcastReceiver.java';
const LINE = 'Log.d("SMS", "" + message);';
const MENDED = '// It holds a code of the bank, and the phone keeps what is logged.';

/**
 * Removes a line from the package that reads the bank's SMS. It writes each SMS into the phone's log, even in
 * the build for the store.
 */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const file = join(dirname(require.resolve(`${PACKAGE}/package.json`)), RECEIVER);
      const code = readFileSync(file, 'utf8');
      if (!code.includes(MENDED)) {
        if (!code.includes(LINE)) {
          throw new Error(`${PACKAGE} has changed: see whether it still logs what it reads, in ${RECEIVER}`);
        }
        // Writes a new file, because other projects may share the old one.
        rmSync(file);
        writeFileSync(file, code.replace(LINE, MENDED));
      }
      return project;
    },
  ]);
