/*
 * Shows the amount that a code asks for, and lets the customer go on or give up. An amount that
 * can't be read appears as 0. A code in another currency than the euro, such as 'USD', gets no
 * "Continuer" button, so giving up is what remains. A code without a currency keeps both buttons.
 */
import { Button, ButtonLabel, Paragraph, Wrapper, getCurrencySymbol } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import type { ScannedCode } from '../services/records';
import { BorderedBox } from './BorderedBox';
import { ScanAdvice } from './ScanAdvice';
import { isPayable, readAmount } from './scannedCode';

type Props = { infoScan: ScannedCode; onSend: () => void; onAbort: () => void };

/** Content of a QR code whose owner asks for money. */
export const WeroSendMoney = ({ infoScan: { shareUrlDecode: code }, onSend, onAbort }: Props) => (
  <>
    <BorderedBox>
      <View style={styles.label}>
        <Paragraph kind="tinyBold">VOUS DEMANDE</Paragraph>
      </View>
      <Paragraph kind="extraBold" style={styles.amount}>
        {`${readAmount(code) ?? 0} ${getCurrencySymbol(code.currency)}`}
      </Paragraph>
    </BorderedBox>
    <ScanAdvice />
    {isPayable(code) && (
      <Wrapper centered>
        <Button accessibilityLabel="Continuer" onPress={onSend}>
          <ButtonLabel>Continuer</ButtonLabel>
        </Button>
      </Wrapper>
    )}
    <Button kind="dark-outline" stretch accessibilityLabel="Abandonner" onPress={onAbort}>
      <ButtonLabel>Abandonner</ButtonLabel>
    </Button>
  </>
);

const styles = StyleSheet.create({
  label: { paddingHorizontal: 8, paddingVertical: 4, borderWidth: 1, borderRadius: 4 },
  amount: { alignSelf: 'flex-end', textAlign: 'right' },
});
