import { StyleSheet, View } from 'react-native';
import { lightTheme } from '../theme';
import { CardRow } from './CardRow';

export type VirtualCardItemProps = {
  onPress: () => void;
  /** For a row in a list, which has the margins. */
  withBorderNoMargin?: boolean;
};

/** Invites to create a card number for purchases online. */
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
