import { Button, ButtonIcon, ButtonLabel, palette } from '@zq/components';
import { StyleSheet, View } from 'react-native';

type Props = { onRequest: () => void; onSend: () => void };

/** Buttons that request and send money, side by side. Large text puts one below the other. */
export const SendOrRequest = ({ onRequest, onSend }: Props) => (
  <View style={styles.row}>
    <View style={styles.half}>
      <Button kind="dark-outline" stretch accessibilityLabel="Demander" onPress={onRequest}>
        <ButtonIcon
          source="ico_virement_arrow_down"
          style={[styles.arrow, { tintColor: palette.primaryBlack }]}
        />
        <ButtonLabel>Demander</ButtonLabel>
      </Button>
    </View>
    <View style={styles.half}>
      <Button kind="primary" stretch accessibilityLabel="Envoyer" onPress={onSend}>
        <ButtonIcon
          source="ico_virement_arrow_down"
          style={[styles.arrow, styles.up, { tintColor: palette.faceWhite }]}
        />
        <ButtonLabel>Envoyer</ButtonLabel>
      </Button>
    </View>
  </View>
);

const styles = StyleSheet.create({
  // The gap lies inside the halves, so both buttons are equally wide whatever their text.
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, marginHorizontal: -8 },
  half: { flexGrow: 1, minWidth: '50%', paddingHorizontal: 8 },
  arrow: { width: 16, height: 16, marginRight: 8 },
  up: { transform: [{ rotate: '180deg' }] },
});
