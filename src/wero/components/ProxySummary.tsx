/*
 * Shows the other person and the amount as two tiles under a heading, and keeps no state: a press
 * goes to the parent through the matching callback. isRequest changes both the heading and the
 * direction given to the amount tile, while isLocked goes to both tiles.
 */
import { Paragraph } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import type { WeroPerson } from '../services/records';
import { AmountTile } from './AmountTile';
import { WeroAccountTile } from './WeroAccountTile';

type Props = {
  /** Money is asked for, not sent. */
  isRequest?: boolean;
  proxy: WeroPerson;
  /**
   * Decimal text with a point, changed to a comma only for display: "12.5" shows as "12,5".
   */
  amount: string;
  isLocked?: boolean;
  onEditAmount: () => void;
  onEditProxy: () => void;
};

/** Who pays or is paid, and how much. */
export const ProxySummary = ({
  isRequest = false,
  proxy,
  amount,
  isLocked,
  onEditAmount,
  onEditProxy,
}: Props) => (
  <View style={styles.block}>
    <Paragraph kind="semiTitle" accessibilityRole="header">
      {isRequest ? "J'envoie une demande d'argent à" : "J'envoie à"}
    </Paragraph>
    <WeroAccountTile
      title={proxy.displayName}
      subtitle={proxy.contactNimbra ? '' : proxy.proxyValue}
      iconRight="ico_editer_informations_dark"
      isDisabled={isLocked}
      onPress={onEditProxy}
    />
    <AmountTile
      amount={amount.replace('.', ',')}
      isIncoming={isRequest}
      isLocked={isLocked}
      onPress={onEditAmount}
    />
  </View>
);

const styles = StyleSheet.create({ block: { gap: 8 } });
