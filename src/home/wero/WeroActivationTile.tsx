import { ArrowButton, Paragraph, Wrapper } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { StyledIconWero } from '@/payments/wero/StyledIconWero';
import { PressableTile } from '../widget-frame/PressableTile';

type Props = { activationMessage?: string; buttonMessage?: string; onPress: (name: string) => void };

/** Tile that explains the service to customers who haven't activated it. */
export const WeroActivationTile = ({
  activationMessage,
  buttonMessage = 'Accéder au service',
  onPress,
}: Props) => {
  const open = () => onPress(buttonMessage);
  return (
    <Wrapper marginHorizontal>
      <PressableTile onPress={open} style={styles.tile}>
        <StyledIconWero style={styles.band} />
        <View style={styles.column}>
          {!!activationMessage && <Paragraph kind="captionMedium">{activationMessage}</Paragraph>}
          <View style={styles.button}>
            <ArrowButton label={buttonMessage} accessibilityLabel={buttonMessage} onPress={open} />
          </View>
        </View>
      </PressableTile>
    </Wrapper>
  );
};

const styles = StyleSheet.create({
  tile: { flexDirection: 'row' },
  band: { width: 100, borderRadius: 0 },
  column: { flex: 1, justifyContent: 'space-between', rowGap: 12, padding: 16 },
  button: { alignSelf: 'flex-end' },
});
