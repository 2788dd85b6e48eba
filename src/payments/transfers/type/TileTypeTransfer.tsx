/*
 * Draws one choice of transfer type as a pressable tile with an icon, a label, a price and a
 * description, and reports the press to analytics before it passes it on.
 */
import { customSlugify } from '@zq/analytics';
import { Icon, ImportantParagraph, Paragraph, Tile } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import type { TypeTile } from '../rules/typeTiles';

type Props = TypeTile & { accessibilityLabel: string };

/** Tile for a type of transfer. The description stays readable even if the tile is disabled. */
export const TileTypeTransfer = ({
  icon,
  type,
  label,
  price,
  description,
  disabled,
  onPress,
  accessibilityLabel,
}: Props) => {
  // The click is reported first, because `onPress` can lead the customer away from this screen.
  const press = () => {
    trackClickHere('TransferType', { transferType: customSlugify(type) });
    onPress();
  };
  // Falsy when the tile is enabled, which React Native ignores in a style list.
  const faded = disabled && styles.faded;
  return (
    <Tile
      onPress={press}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      innerStyle={[styles.tile, disabled && styles.readable]}
    >
      <Icon name={icon} size={32} style={faded} />
      <View style={styles.texts}>
        <View style={[styles.line, faded]}>
          <ImportantParagraph kind="semi" style={styles.label}>
            {label}
          </ImportantParagraph>
          <ImportantParagraph kind="semi" style={styles.price}>
            {price}
          </ImportantParagraph>
        </View>
        <Paragraph kind="caption" style={styles.description}>
          {description}
        </Paragraph>
      </View>
    </Tile>
  );
};

/**
 * The opacity of a parent also applies to its children. `readable` therefore keeps the tile itself
 * at 1, while `faded` dims the icon and the line with label and price to 0.5, each on its own. The
 * description has neither style and keeps its full contrast.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', columnGap: 12 },
  readable: { opacity: 1 },
  faded: { opacity: 0.5 },
  texts: { flex: 1 },
  // If the text is enlarged, the price moves below the label.
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  label: { flexShrink: 1 },
  price: { marginLeft: 'auto', textAlign: 'right' },
  description: { minHeight: 40 },
});
