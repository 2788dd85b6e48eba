/*
 * Draws the icon of a fraudulent call on a colored band. `useFullBleed` stands last in the styles,
 * so its values win over those before it.
 */
import { Icon, useComponentsTheme, useFullBleed } from '@zq/components';
import { StyleSheet, View } from 'react-native';

/** Picture of a suspicious phone call. */
export const FraudIllustration = () => {
  const { common, infoBox } = useComponentsTheme().components;
  return (
    <View style={[styles.banner, infoBox, useFullBleed()]}>
      <Icon name="ico_fraud_call" size={80} color={common.titleColor.alert.color} />
    </View>
  );
};

const styles = StyleSheet.create({
  banner: { alignSelf: 'stretch', alignItems: 'center', paddingVertical: 32 },
});
