/*
 * Draws a short text with a button that opens the pension service as a screen of the application.
 * Two conditions decide whether the tile appears, a right of the customer and a switch in the
 * remote configuration, and it draws nothing unless both hold. The navigation comes from the React
 * context, so the tile must be drawn inside a navigation container.
 */
import { useNavigation } from '@react-navigation/native';
import { Button, ButtonLabel, Icon, Paragraph, Wrapper } from '@zq/components';
import { ProfileTier, useIsUserHasRight } from '@zq/core';
import { StyleSheet, View } from 'react-native';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { WidgetTile } from '../promotions/WidgetTile';
import { velbrioLogo } from './velbrioLogo';

/**
 * Tile that leads to a service for estimating pensions. Only customers with the right for it see the tile.
 */
export const VelbrioTile = () => {
  const navigation = useNavigation<Navigation>();
  // Hooks can't be called conditionally, so the right is looked up whatever the switch says. The
  // switch is read during the render, and only for customers with the right.
  const isCustomer = useIsUserHasRight(ProfileTier.MY_VELBRIO);
  return isCustomer && remoteConfig.getBoolean('my_velbrio_enabled') ? (
    <Wrapper kind="regular">
      <WidgetTile kind="default">
        <Icon name={velbrioLogo} style={styles.logo} />
        <Paragraph kind="caption">
          Mon Velbrio vous permet de comprendre et d'estimer le montant de votre future pension grâce à des
          simulations rapides.
        </Paragraph>
        <View style={styles.button}>
          <Button
            kind="dark-outline"
            size="tiny"
            accessibilityLabel="Accéder"
            onPress={() => navigation.navigate(Routes.MyVelbrio)}
          >
            <ButtonLabel>Accéder</ButtonLabel>
          </Button>
        </View>
      </WidgetTile>
    </Wrapper>
  ) : null;
};

const styles = StyleSheet.create({
  logo: { width: 116, height: 23, marginBottom: 12 },
  button: { alignSelf: 'flex-end', marginTop: 12 },
});
