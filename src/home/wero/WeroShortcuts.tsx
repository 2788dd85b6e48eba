/*
 * Shows three shortcuts and, below them, a row with the button to the service. The shortcuts are
 * built once per render as data, and both layouts draw them with `TileWeroWidget`: a `Banner` for
 * normal text, a wrapping row for enlarged text. Presses go to the handlers from the props.
 */
import { ArrowButton, Banner, Icon, Tile, Wrapper, useIsTextEnlarged, palette } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { StyledIconWero } from '@/payments/wero/StyledIconWero';
import { TILE_HEIGHT, TILE_SPACING, TileWeroWidget, type WeroShortcut } from './TileWeroWidget';

type Press = (name: string) => void;
type Props = { onRequest: Press; onScan: Press; onSend: Press; onOpenHub: Press };

/**
 * Serves as label, as accessibility label and as the name given to `onOpenHub`.
 */
const HUB = 'Accéder au service';

export const WeroShortcuts = ({ onRequest, onScan, onSend, onOpenHub }: Props) => {
  // The order here is the order on screen. Titles must differ, because the wrapped layout uses
  // them as React keys.
  const shortcuts: WeroShortcut[] = [
    {
      title: 'Demander',
      iconChildren: <Arrow turn="90deg" color={palette.primaryBlack} />,
      isShow: true,
      onPress: onRequest,
    },
    { title: 'QR code', icon: 'ico_qr_scan', isShow: true, onPress: onScan },
    {
      title: 'Envoyer',
      iconChildren: <Arrow turn="270deg" color={palette.faceWhite} />,
      isShow: true,
      isPrimary: true,
      onPress: onSend,
    },
  ];
  return (
    <Wrapper marginHorizontal>
      <Tile withPadding={false} innerStyle={styles.tile}>
        {useIsTextEnlarged() ? (
          // In a row that scrolls, nothing would show that there is a third shortcut.
          <View style={styles.wrapped}>
            {shortcuts.map((shortcut) => (
              <TileWeroWidget key={shortcut.title} {...shortcut} />
            ))}
          </View>
        ) : (
          <Banner
            items={shortcuts}
            itemDimension={TILE_HEIGHT + TILE_SPACING}
            renderItem={(shortcut) => <TileWeroWidget {...shortcut} />}
          />
        )}
        <View style={styles.service}>
          <StyledIconWero />
          <ArrowButton label={HUB} accessibilityLabel={HUB} onPress={() => onOpenHub(HUB)} />
        </View>
      </Tile>
    </Wrapper>
  );
};

/**
 * Draws both arrows from one icon that points right. Rotation is clockwise, so 90deg points down
 * for a request and 270deg points up for sending.
 */
const Arrow = ({ turn, color }: { turn: string; color: string }) => (
  <Icon name="ico_long_arrow_right_red" size={32} color={color} style={{ transform: [{ rotate: turn }] }} />
);

const styles = StyleSheet.create({
  tile: { flexDirection: 'column' },
  wrapped: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    rowGap: 12,
    paddingTop: 16,
  },
  service: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
  },
});
