/*
 * Draws a square border with a torch button above its right edge. The state of the torch belongs
 * to the parent: a press just calls `onToggleTorch`, and the icon changes when `isTorchOn` comes
 * back with a new value.
 */
import { Icon, Touchable, palette } from '@zq/components';
import { StyleSheet, View } from 'react-native';

/**
 * With a `hitSlop` of 4 on either side, the area that reacts to touch is 48 wide. Half the size as
 * radius makes the button round.
 */
const CONTROL_BUTTON_SIZE = 40;
const CONTENT_SPACING = 15;

type Props = { isTorchOn: boolean; onToggleTorch: () => void };

/** Frame in which the customer centres the QR code, with the switch of the torch above. */
export const Viewfinder = ({ isTorchOn, onToggleTorch }: Props) => (
  <View>
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel="Lampe torche"
      aria-checked={isTorchOn}
      hitSlop={4}
      style={styles.torch}
      onPress={onToggleTorch}
    >
      <Icon name={isTorchOn ? 'ico_torch' : 'ico_torch_off'} size={24} color={palette.faceWhite} />
    </Touchable>
    <View style={styles.frame} />
  </View>
);

const styles = StyleSheet.create({
  torch: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    width: CONTROL_BUTTON_SIZE,
    height: CONTROL_BUTTON_SIZE,
    marginBottom: CONTENT_SPACING,
    borderRadius: CONTROL_BUTTON_SIZE / 2,
    backgroundColor: palette.greyOpaque,
  },
  frame: { width: 220, height: 220, borderWidth: 4, borderRadius: 24, borderColor: palette.faceWhite },
});
