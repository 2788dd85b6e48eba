/*
 * Draws an order as a tile with two lines of paired texts: label and amount, then reason and date.
 * Whatever is passed as `children` follows below a separator, and `OrderTileFooter` provides a row
 * with status and type that fits there. The tile knows its place in the list only through
 * `isFirstItem` and `isLastItem`, which set the outer margins.
 */
import {
  Icon,
  LineSeparator,
  Paragraph,
  StatusLed,
  Tile,
  Wrapper,
  useLineLimit,
  useIsTextEnlarged,
  type IconName,
  type ParagraphProps,
} from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderLed } from './StatusHeaderTitle';

type TileProps = {
  label: string;
  amount: string;
  /**
   * A missing reason becomes an empty text, so the date still has its line and stays on the right.
   */
  reason?: string | null;
  date: string;
  onPress?: () => void;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  /**
   * Without children, the separator is left out too.
   */
  children?: ReactNode;
};

/** Tile of an order in a list. */
export const OrderTile = ({
  label,
  amount,
  reason,
  date,
  onPress,
  isFirstItem = false,
  isLastItem = false,
  children,
}: TileProps) => (
  <Wrapper marginHorizontal style={[isFirstItem ? styles.first : styles.next, isLastItem && styles.last]}>
    <Tile withPadding={false} onPress={onPress} innerStyle={styles.tile}>
      <Pair kind="semiLink" text={label} aside={amount} />
      <Pair kind="regularSmallBold" kindColor="greyLight" text={reason ?? ''} aside={date} />
      {children && (
        <>
          <LineSeparator kind="medium" style={styles.line} />
          {children}
        </>
      )}
    </Tile>
  </Wrapper>
);

/** Two texts on one line. If there is too little room, only the first is cut. */
const Pair = ({
  text,
  aside,
  ...look
}: Pick<ParagraphProps, 'kind' | 'kindColor'> & { text: string; aside: string }) => {
  // Enlarged text can use a second line.
  const isEnlarged = useIsTextEnlarged();
  // When the text is enlarged, the row may wrap: the second text then moves to a line of its own,
  // where its automatic left margin keeps it on the right.
  return (
    <View style={[styles.row, isEnlarged && styles.wrapped]}>
      <Paragraph {...look} numberOfLines={useLineLimit()} style={styles.text}>
        {text}
      </Paragraph>
      <Paragraph {...look} style={styles.aside}>
        {aside}
      </Paragraph>
    </View>
  );
};

type FooterProps = { status: string; statusLedKind: OrderLed; orderType: string; orderTypeIcon?: IconName };

/** Status and type of an order. */
export const OrderTileFooter = ({ status, statusLedKind, orderType, orderTypeIcon }: FooterProps) => (
  <View style={[styles.row, styles.wrapped]}>
    <View style={styles.group}>
      <StatusLed kind={statusLedKind} />
      <Paragraph kind="regularSmallBold" kindColor="regular">
        {status}
      </Paragraph>
    </View>
    <View style={styles.group}>
      <Paragraph kind="captionSmall" kindColor="card">
        {orderType}
      </Paragraph>
      {orderTypeIcon && <Icon name={orderTypeIcon} size={20} />}
    </View>
  </View>
);

/**
 * The gap above a tile is 8 for the first and 16 for the others. `last` takes 16 off the space
 * below the list's end. In a pair, `text` can shrink and `aside` can't, so a long label never cuts
 * the amount.
 */
const styles = StyleSheet.create({
  first: { marginTop: 8 },
  next: { marginTop: 16 },
  last: { marginBottom: -16 },
  tile: { flexDirection: 'column', padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  wrapped: { flexWrap: 'wrap' },
  text: { flexGrow: 1, flexShrink: 1, marginRight: 8 },
  aside: { flexShrink: 0, marginLeft: 'auto' },
  line: { marginVertical: 8 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
