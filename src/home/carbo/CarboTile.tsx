/*
 * Lays out a picture beside an optional score, an optional message and an arrow button. The score
 * and the message are tested separately, so the caller chooses the look of the tile through the
 * props it passes. The tile and its button share one `onPress`, and while loading the tile gives
 * up its own handler and the button is told to show the loading state.
 */
import { ArrowButton, Icon, Paragraph, Wrapper } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { PressableTile } from '../widget-frame/PressableTile';
import { carboPicture } from './carboPicture';
import { CarboScore } from './CarboScore';

type Props = {
  /** In kilograms. */
  score?: number;
  /**
   * The whole block is left out if this is empty or missing.
   */
  activationMessage?: string;
  /**
   * Shown only below an `activationMessage`, and ignored without one.
   */
  configurationRememberMessage?: string;
  onPress: () => void;
  isLoading?: boolean;
};

const LABEL = 'Accéder à Carbo';

/**
 * A score of 0 counts as no score. The `!!` matters: a bare 0 would reach the view as a child, and
 * React Native accepts text only inside a text component.
 */
export const CarboTile = ({
  score,
  activationMessage,
  configurationRememberMessage,
  onPress,
  isLoading = false,
}: Props) => (
  <Wrapper marginHorizontal>
    <PressableTile onPress={isLoading ? undefined : onPress} style={styles.tile}>
      <Icon name={carboPicture} size={56} />
      <View style={styles.column}>
        {!!score && (
          <View>
            <CarboScore score={score} />
            <Paragraph kind="captionMedium">sur les 30 derniers jours</Paragraph>
          </View>
        )}
        {!!activationMessage && (
          <View>
            <Paragraph kind="captionMedium">{activationMessage}</Paragraph>
            {!!configurationRememberMessage && (
              <Paragraph kind="regularSmallBold">{configurationRememberMessage}</Paragraph>
            )}
          </View>
        )}
        <View style={styles.button}>
          <ArrowButton label={LABEL} accessibilityLabel={LABEL} isLoading={isLoading} onPress={onPress} />
        </View>
      </View>
    </PressableTile>
  </Wrapper>
);

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', columnGap: 16, padding: 16 },
  column: { flex: 1, justifyContent: 'space-between', rowGap: 12 },
  button: { alignSelf: 'flex-end' },
});
