import { AppVersion, Wrapper } from '@zq/components';
import { ZQDeviceInfo, crashlytics } from '@zq/platform';
import { StyleSheet } from 'react-native';

/**
 * Version of the application. A long press reports a problem, for customers whom the bank helps on the phone.
 */
export const PriAppVersion = () => (
  <Wrapper kind="small" style={styles.footer}>
    <AppVersion
      appVersion={ZQDeviceInfo.APP_VERSION}
      appBuildVersion={ZQDeviceInfo.APP_BUILD_VERSION}
      onLongPress={() => crashlytics.recordError(new Error('User problem report'))}
    />
  </Wrapper>
);

const styles = StyleSheet.create({
  footer: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
