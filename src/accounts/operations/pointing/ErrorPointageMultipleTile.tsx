/*
 * Shows an error message in a sliding bar, with one button to list the operations concerned and
 * another to close it. It keeps no state: both presses are only reported to the parent, which must
 * set `isVisible` to false to hide the bar.
 */
import {
  Button,
  ButtonLabel,
  Icon,
  PressableIcon,
  SpokenParagraph,
  useComponentsTheme,
  Wrapper,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { SlidingBar } from './SlidingBar';

type Props = { isVisible: boolean; onClick: () => void; onClose: () => void };

/** Message that the bank left some ticks unchanged, with a button that lists these operations. */
export const ErrorPointageMultipleTile = ({ isVisible, onClick, onClose }: Props) => {
  const { toastMessage } = useComponentsTheme().components;
  const { backgroundColor } = toastMessage.container.error;
  // The flag is passed on instead of leaving the bar out, so `SlidingBar` stays mounted and can
  // react when it changes.
  return (
    <SlidingBar isVisible={isVisible}>
      <View style={[styles.tile, { backgroundColor }]}>
        <View style={styles.message}>
          <Icon name="status_error" size={24} />
          <SpokenParagraph kindColor="reverse" style={styles.text}>
            Certaines opérations n'ont pas été prises en compte. Voir la liste des opérations en erreur.
          </SpokenParagraph>
          <PressableIcon
            icon="ico_close"
            accessibilityLabel="fermer la notification"
            hitSlop={16}
            innerIconStyle={[styles.close, { tintColor: toastMessage.text.color }]}
            onPress={onClose}
          />
        </View>
        <Wrapper centered marginVertical={12}>
          <Button size="small" kind="patrimoine" accessibilityLabel="Voir la liste" onPress={onClick}>
            <ButtonLabel>Voir la liste</ButtonLabel>
          </Button>
        </Wrapper>
      </View>
    </SlidingBar>
  );
};

/**
 * Colours are missing here because they come from the theme during rendering. `flex: 1` gives the
 * text the width left between the icons, so that it wraps.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: 5 },
  message: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'flex-start',
    gap: 12,
    marginVertical: 12,
    marginHorizontal: 16,
  },
  text: { flex: 1 },
  close: { width: 12, height: 12 },
});
