/*
 * Shows the two sides of an order: the debited account in reverse colours on a coloured band, and
 * the payee in a tile of its own. The two components share no state, only the style sheet at the
 * end. Each leaves out the line of the account number if that number is empty.
 */
import {
  Icon,
  LineSeparator,
  Paragraph,
  Tile,
  Title,
  Wrapper,
  useTheme,
  useFullBleed,
  type IconName,
} from '@zq/components';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

type Sender = { accountLabel?: string | null; accountNumber: string };

/**
 * Debited account, on the band below the header. The tile of the beneficiary overlaps the lower edge of the
 * band.
 */
export const TransmitterDetail = memo(({ accountLabel, accountNumber }: Sender) => {
  // The colour comes from the theme at render time, so it is merged in beside the static `band`
  // style.
  const { backgroundColor } = useTheme().components.common.page['with-header-background'];
  return (
    <View style={[styles.band, { backgroundColor }, useFullBleed()]}>
      <Paragraph kind="large" kindColor="reverse" centered>
        {accountLabel}
      </Paragraph>
      {!!accountNumber && (
        <Paragraph kindColor="reverse" centered>
          {accountNumber}
        </Paragraph>
      )}
      <View style={styles.line}>
        <LineSeparator kind="primary" />
      </View>
    </View>
  );
});

type Receiver = {
  libelleBeneficiaire?: string | null;
  /**
   * May be empty. `!!` then yields `false` and not an empty string, which React Native may reject
   * outside a text.
   */
  numeroBeneficiaire: string;
  /** Icon beside the name. It shows whether the payee's bank has confirmed the name. */
  nameIcon?: IconName;
};

export const BeneficiaryDetailHeader = ({ libelleBeneficiaire, numeroBeneficiaire, nameIcon }: Receiver) => (
  <Tile withPadding={false} isShadowVisible={false}>
    <Wrapper style={styles.receiver}>
      <Paragraph kind="regularSmallMontserrat" kindColor="negative">
        Vers le compte :
      </Paragraph>
      <View style={styles.name}>
        {nameIcon && <Icon name={nameIcon} size={24} />}
        <Title kind="secondary" kindColor="regular" centered style={styles.shrinking}>
          {libelleBeneficiaire}
        </Title>
      </View>
      {!!numeroBeneficiaire && (
        <Paragraph kindColor="greyLight" centered>
          {numeroBeneficiaire}
        </Paragraph>
      )}
    </Wrapper>
  </Tile>
);

/**
 * The 72 below `band` keep its text clear of the part that the payee's tile overlaps. `shrinking`
 * makes a long name give way, so that it doesn't push the icon out of the row.
 */
const styles = StyleSheet.create({
  band: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 72 },
  line: { width: 60, marginTop: 12 },
  receiver: { flex: 1, alignItems: 'center', padding: 16, gap: 4 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
});
