/*
 * Draws a single button whose label and action both depend on whether the payment application is
 * installed. A press tries to open the application and falls back to the store address.
 */
import { Icon, Paragraph, ShadowBox, Touchable } from '@zq/components';
import { ENV, openLinkInExternalBrowser, useAnswerOnFocus } from '@zq/core';
import { otherApps } from '@zq/platform';
import { StyleSheet } from 'react-native';

/** Button that opens the bank's payment application, or the store if that isn't installed. */
export const CardZQPayButton = () => {
  const { packageId, storeUrl } = ENV.paymentApp;
  const isInstalled = useAnswerOnFocus(() => otherApps.isInstalled(packageId), false);

  const open = async () => {
    // The application is only tried if it is installed. A rejected attempt counts as false, so it
    // leads to the store just as a missing application does, and the press still has an effect.
    const isOpen = isInstalled && (await otherApps.open(packageId).catch(() => false));
    if (!isOpen) {
      await openLinkInExternalBrowser(storeUrl);
    }
  };

  const label = isInstalled ? 'Ouvrir ZQ PAY' : 'Installer ZQ PAY';
  return (
    <Touchable accessibilityLabel={label} onPress={() => void open()} style={styles.button}>
      <ShadowBox isShadowVisible innerStyle={styles.pill}>
        <Icon name="ico_zq_pay" size={24} />
        <Paragraph>{label}</Paragraph>
      </ShadowBox>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginBottom: 24 },
  pill: {
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderBottomWidth: 0,
    borderRadius: 24,
  },
});
