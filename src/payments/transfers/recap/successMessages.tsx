/*
 * Chooses and renders the sentence that confirms an order. A cancelled order gets its own message,
 * and otherwise the type looks up a component in `messages`, with a neutral text for types that
 * have no entry. The messages are built from small shared parts, which drop a line or block when
 * its value is missing instead of leaving a gap in the sentence.
 */
import { Paragraph, Wrapper } from '@zq/components';
import { formatDateFr } from '@zq/core';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Outcome } from '@/shared/navigation/Outcome';
import { today } from '../rules/schedule';
import { TransferType } from '../rules/types';
import type { SuccessSummary } from './successSummary';

type Props = { transferSuccessConfig: SuccessSummary };

/** Text that confirms a transfer, or the end of one. Screen readers say it as one sentence. */
export const SuccessMessage = ({ transferSuccessConfig }: Props) => {
  // `isCancel` is tested first, so it wins over the type. A null type becomes an empty key, finds
  // no entry and ends at the default.
  const Message = transferSuccessConfig.isCancel
    ? AnnulationSuccessMessage
    : (messages[transferSuccessConfig.typeVirement ?? ''] ?? TransferSuccessDefault);
  return (
    <Wrapper kind="large">
      <Outcome isHeading style={styles.message}>
        <Message transferSuccessConfig={transferSuccessConfig} />
      </Outcome>
    </Wrapper>
  );
};

/**
 * The day is taken when the message renders and doesn't come from the summary. Without a payee the
 * "à" line is left out and the sentence still reads on.
 */
const TransferSuccess = ({ transferSuccessConfig: { amount, beneficiaire } }: Props) => (
  <>
    <Value lead="Votre ordre de virement" word="de">
      {amount}
    </Value>
    {!!beneficiaire && <Value word="à">{beneficiaire}</Value>}
    <Paragraph centered>a bien été pris en compte le</Paragraph>
    <Strong>{formatDateFr(today())}</Strong>
  </>
);

/**
 * Serves two types, but just `VIPON` goes on to the execution date. For `IP` the text ends at the
 * day of the order, even if the summary has a date.
 */
const TransferSuccessVIPON = ({ transferSuccessConfig }: Props) => (
  <>
    <TransferSuccess transferSuccessConfig={transferSuccessConfig} />
    {transferSuccessConfig.typeVirement === TransferType.VIPON && (
      <Execution lead="Il sera effectué le" date={transferSuccessConfig.dateExecution} />
    )}
  </>
);

const TransferSuccessVPR = ({ transferSuccessConfig }: Props) => (
  <>
    <TransferSuccess transferSuccessConfig={transferSuccessConfig} />
    <Execution lead="Il débutera le" date={transferSuccessConfig.dateExecution} />
  </>
);

/**
 * Ignores the summary, so it names neither amount nor payee.
 */
const TransferSuccessDefault = () => (
  <>
    <Paragraph centered>Votre virement a été pris en compte</Paragraph>
    <Small>Il sera effectué sous réserve de provision</Small>
  </>
);

/**
 * A permanent transfer is stopped rather than cancelled, which is why its text speaks of the
 * instalments still to come. If the amount is missing, `Value` shortens "Votre virement de" to
 * "Votre virement", and "a bien été annulé !" follows directly.
 */
const AnnulationSuccessMessage = ({ transferSuccessConfig: { amount, typeVirement } }: Props) =>
  typeVirement === TransferType.VPR ? (
    <>
      <Value lead="Votre virement permanent" word="de">
        {amount}
      </Value>
      <Paragraph centered>a bien été arrêté !</Paragraph>
      <Small>Les échéances programmées ne seront pas exécutées.</Small>
    </>
  ) : (
    <>
      <Value lead="Votre virement" word="de">
        {amount}
      </Value>
      <Paragraph centered>a bien été annulé !</Paragraph>
    </>
  );

/**
 * `Partial` makes a lookup possibly undefined, so the compiler insists on the fallback in
 * `SuccessMessage`.
 */
const messages: Partial<Record<string, (props: Props) => ReactNode>> = {
  [TransferType.IP]: TransferSuccessVIPON,
  [TransferType.VIPON]: TransferSuccessVIPON,
  [TransferType.VPR]: TransferSuccessVPR,
};

/**
 * `date` is printed as it comes, so it has to be formatted already. Without it the whole block
 * goes, including the words about sufficient funds.
 */
const Execution = ({ lead, date }: { lead: string; date?: string | null }) =>
  date ? (
    <Wrapper style={styles.execution}>
      <Small>{lead}</Small>
      <Paragraph kind="regularSmallBold" centered>
        {date}
      </Paragraph>
      <Small>sous réserve de provision.</Small>
    </Wrapper>
  ) : null;

/** Line such as "Votre virement de", with the value below it. Without a value, `word` is left out, too. */
const Value = ({ lead, word, children }: { lead?: string; word: string; children?: string | null }) => (
  <>
    <Paragraph centered>{[lead, children && word].filter(Boolean).join(' ')}</Paragraph>
    {!!children && <Strong>{children}</Strong>}
  </>
);

const Strong = ({ children }: { children: string }) => (
  <Paragraph kind="semi" centered>
    {children}
  </Paragraph>
);

const Small = ({ children }: { children: string }) => (
  <Paragraph kind="regularSmall" centered style={styles.small}>
    {children}
  </Paragraph>
);

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 4 },
  execution: { marginTop: 16, gap: 4 },
  small: { lineHeight: 18 },
});
