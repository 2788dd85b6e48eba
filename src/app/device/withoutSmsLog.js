const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const PACKAGE = 'react-native-otp-verify';
const RECEIVER = 'android/src/main/java/com/faizal/OtpVerify/OtpBroadcastReceiver.java';
const LINE = 'Log.d("SMS", "" + message);';
const MENDED = '// It holds a code of the bank, and the phone keeps what is logged.';

/** The package that reads the bank's SMS writes each of them into the phone's log, in the store's version too. */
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
        // Other projects may share the file with this one.
        rmSync(file);
        writeFileSync(file, code.replace(LINE, MENDED));
      }
      return project;
    },
  ]);
