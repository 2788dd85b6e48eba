import { StyleSheet, View } from 'react-native';
import { lightTheme } from '../theme';
import { CardRow } from './CardRow';

export type VirtualCardItemProps = {
  onPress: () => void;
  /** Removes the margins and draws a line above the item, for a list that has margins of its own. */
  withBorderNoMargin?: boolean;
};

/** Row that invites the customer to create a card number for online purchases. */
export const VirtualCardItem = ({ onPress, withBorderNoMargin = false }: VirtualCardItemProps) => (
  <View style={!withBorderNoMargin && styles.alone}>
    <CardRow
      icon="ico_option_e_carte_bleue"
      accessibilityIcon="Icône de l'option e-Carte"
      title="Mes e-Cartes"
      description={INVITATION}
      accessibilityLabel={INVITATION}
      onPress={onPress}
      innerStyle={withBorderNoMargin ? styles.separated : styles.rounded}
    />
  </View>
);

const INVITATION = 'Créez une e-Carte pour vos achats en ligne.';

const { borderBottomColor, borderBottomWidth } = lightTheme.components.lineSeparator.light;

const styles = StyleSheet.create({
  alone: { marginHorizontal: 16, marginBottom: 24 },
  rounded: { borderRadius: 8 },
  separated: { borderTopColor: borderBottomColor, borderTopWidth: borderBottomWidth },
});
