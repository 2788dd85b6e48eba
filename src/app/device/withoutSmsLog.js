const changeLibrary = require('./changeLibrary');

/**
 * Removes a line from the package that reads the bank's SMS. It writes each SMS into the phone's log, even in
 * the build for the store.
 */
module.exports = (config) =>
  changeLibrary(config, {
    platform: 'android',
    name: 'react-native-otp-verify',
    file: 'android/src/main/java/com/faizal/OtpVerify/OtpBroadcastReceiver.java',
    from: 'Log.d("SMS", "" + message);',
    to: '// It holds a code of the bank, and the phone keeps what is logged.',
    question: 'whether it still logs what it reads',
  });
