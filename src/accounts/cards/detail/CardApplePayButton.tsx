/*
 * Places the platform's Apple Pay view in a wrapper and gives it a fixed height of 50.
 */
import { Wrapper } from '@zq/components';
import { ApplePayView } from '@zq/platform';
import { StyleSheet } from 'react-native';

export const CardApplePayButton = () => (
  <Wrapper kind="regular">
    <ApplePayView style={styles.button} />
  </Wrapper>
);

const styles = StyleSheet.create({
  button: { height: 50, alignItems: 'center', justifyContent: 'center' },
});
