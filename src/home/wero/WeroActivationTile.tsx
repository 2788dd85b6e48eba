/*
 * Shows a tile where a press anywhere and a press on its button run the same `open`, which hands
 * the button's text to `onPress`. Screen readers get the button only, because `PressableTile`
 * keeps its own surface out of their reach. Enlarged text turns the row into a column, with the
 * icon band above the text.
 */
import { ArrowButton, Paragraph, Wrapper, useIsTextEnlarged } from '@zq/components';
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
  // The visible label is also the name that the caller gets, so a new label changes what
  // `WeroWidget` reports.
  const open = () => onPress(buttonMessage);
  const isEnlarged = useIsTextEnlarged();
  return (
    <Wrapper marginHorizontal>
      <PressableTile onPress={open} style={[styles.tile, isEnlarged && styles.stacked]}>
        <StyledIconWero style={[styles.band, isEnlarged && styles.wideBand]} />
        <View style={[styles.column, !isEnlarged && styles.beside]}>
          {!!activationMessage && <Paragraph kind="captionMedium">{activationMessage}</Paragraph>}
          <View style={styles.button}>
            <ArrowButton label={buttonMessage} accessibilityLabel={buttonMessage} onPress={open} />
          </View>
        </View>
      </PressableTile>
    </Wrapper>
  );
};

/**
 * Later entries of a style array win: `wideBand` replaces the width of 100 but keeps the radius of
 * 0 from `band`.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'row' },
  band: { width: 100, borderRadius: 0 },
  // Enlarged text needs the whole width.
  stacked: { flexDirection: 'column' },
  wideBand: { width: '100%' },
  beside: { flex: 1 },
  column: { justifyContent: 'space-between', rowGap: 12, padding: 16 },
  button: { alignSelf: 'flex-end' },
});
