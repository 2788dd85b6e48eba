/*
 * Places the two buttons in a `SlidingBar`, which moves them in and out as `isVisible` changes.
 * The parent owns the count and the loading state, and both presses go straight back to it.
 */
import { Button, ButtonLabel, useComponentsTheme, Wrapper } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { SlidingBar } from './SlidingBar';

type Props = {
  isVisible: boolean;
  isLoading: boolean;
  numberOperationsPointed: number;
  onValidate: () => void;
  onCancel: () => void;
};

/** Bar with the buttons that send or cancel the changed ticks. */
export const PointageValidationButtons = ({
  isVisible,
  isLoading,
  numberOperationsPointed,
  onValidate,
  onCancel,
}: Props) => {
  const { backgroundColor } = useComponentsTheme().components.statusBar.default;
  // The text serves as label and as condition. With 3 changes it is "(3)" and the button reads
  // "Valider la sélection (3)". With 0 it is empty, which disables the button, and `trim` removes
  // the space left over in the visible label.
  const count = numberOperationsPointed > 0 ? `(${numberOperationsPointed})` : '';
  return (
    <SlidingBar isVisible={isVisible}>
      <View style={[styles.bar, { backgroundColor }]}>
        <Wrapper centered marginVertical={8}>
          <Button
            size="small"
            disabled={!count}
            loading={isLoading}
            accessibilityLabel={`Valider la sélection ${count}`}
            onPress={onValidate}
          >
            <ButtonLabel>{`Valider la sélection ${count}`.trim()}</ButtonLabel>
          </Button>
        </Wrapper>
        <Wrapper centered marginVertical={8}>
          <Button size="small" kind="dark-outline" accessibilityLabel="Annuler" onPress={onCancel}>
            <ButtonLabel>Annuler</ButtonLabel>
          </Button>
        </Wrapper>
      </View>
    </SlidingBar>
  );
};

const styles = StyleSheet.create({ bar: { padding: 16 } });
