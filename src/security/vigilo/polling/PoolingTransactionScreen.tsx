/*
 * Shows a tablet user how the approval on their phone is going. `useRemoteApproval` polls the bank
 * and owns the status, and the screen only picks the text and buttons for it: a wait that can be
 * cancelled, an expired request or an approved operation. The outer component reports its arrival
 * once and gives the inner one a key for each visit.
 */
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Icon,
  Page,
  PageScrollView,
  Paragraph,
  SpokenParagraph,
  SharedStatusBar,
  TitleWithLine,
  Wrapper,
} from '@zq/components';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { AwaitedProps } from '../awaitedScreen';
import { Loader } from '../Loader';
import { useVigiloTitle } from '../useVigiloTitle';
import { useVisit } from '../useVisit';
import { TransactionStatus } from './services';
import { useRemoteApproval, type PollingRoute } from './useRemoteApproval';

type Props = AwaitedProps & { route: PollingRoute };

/** Screen of a tablet that waits for the customer's decision on their phone. */
export const PoolingTransactionScreen = ({ route, onArrival }: Props) => {
  // oxlint-disable-next-line react/exhaustive-deps -- once
  useEffect(() => onArrival?.(), []);
  // When the key changes, React discards the old `RemoteApproval` and mounts a new one. The hook
  // needs this, because it builds its requests, starts its polling and fills its refs once per
  // mount, and wouldn't follow new parameters. The cleanup of the old one stops its polling and
  // takes its request back.
  return <RemoteApproval key={useVisit(route.params)} route={route} />;
};

const RemoteApproval = ({ route }: { route: PollingRoute }) => {
  // `goBack` and `goHome` only navigate and tell the caller nothing. If the caller still waits for
  // an outcome, it gets it from the abort request that the hook sends when this screen loses the
  // focus. `cancel` sends that request while the screen is still open, and `isAborting` keeps its
  // button in the loading state meanwhile.
  const { status, isAborting, cancel, goBack, goHome } = useRemoteApproval(route);
  // The time limit shows only if both parts are there: "14" and "05" give "14H05". As text, "00"
  // counts as present, so a limit at midnight shows too. If either part is missing or empty, the
  // text speaks of five minutes instead.
  const { terminalName, expiration_date_hh: hour, expiration_date_mm: minute } = route.params ?? {};

  // A rejected approval has no block of its own, because the hook removes the screen as soon as it
  // sets that status.
  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <PageScrollView contentContainerStyle={styles.content}>
        <TitleWithLine kind="secondary">{useVigiloTitle()}</TitleWithLine>
        <Paragraph>
          {
            "Pour finaliser cette opération en toute sécurité, vous devez l'accepter dans le Vigilo de votre Appli mobile ZQ."
          }
        </Paragraph>
        <Paragraph kind="semiLarge" centered>
          {terminalName}
        </Paragraph>
        {status === TransactionStatus.IN_PROGRESS && (
          <>
            <Loader />
            <Paragraph kind="semiLarge" centered>
              {"Vérifiez les informations puis acceptez ou refusez l'opération."}
            </Paragraph>
            <Paragraph centered>
              {hour && minute
                ? `Vous avez jusqu'à ${hour}H${minute} pour accepter l'opération.`
                : `"Vous avez 5 minutes pour accepter l'opération."`}
            </Paragraph>
            <Button
              kind="dark-outline"
              accessibilityLabel="Annuler l'opération"
              loading={isAborting}
              onPress={() => void cancel()}
            >
              <ButtonLabel>{"Annuler l'opération"}</ButtonLabel>
            </Button>
          </>
        )}
        {status === TransactionStatus.ABORTED && (
          <>
            <Icon name="ico_timer" size={48} style={styles.timer} />
            <SpokenParagraph kind="semiLarge" centered>
              {"Le delai de validation a expiré. votre opération n'a pas été exécutée."}
            </SpokenParagraph>
            <Paragraph centered>
              {"Vous pouvez choisir d'abandonner l'opération, ou de relancer la demande de validation."}
            </Paragraph>
          </>
        )}
        {status === TransactionStatus.AVAILABLE && <Validated />}
      </PageScrollView>
      {status === TransactionStatus.ABORTED && (
        <Wrapper marginVertical style={styles.buttons}>
          <Button accessibilityLabel="Réessayer" onPress={goBack}>
            <ButtonLabel>Réessayer</ButtonLabel>
          </Button>
          <Button kind="dark-outline" accessibilityLabel="Abandonnner" onPress={goHome}>
            <ButtonLabel>Abandonnner</ButtonLabel>
          </Button>
        </Wrapper>
      )}
      {status === TransactionStatus.AVAILABLE && (
        <Wrapper marginVertical style={styles.buttons}>
          <Button accessibilityLabel="Continuer" onPress={goBack}>
            <ButtonLabel>Continuer</ButtonLabel>
          </Button>
        </Wrapper>
      )}
    </Page>
  );
};

/** Message for an approved operation, on this screen and on `PoolingTransactionSuccessScreen`. */
export const Validated = () => (
  <>
    <Icon name="ico_validation" size={72} />
    <SpokenParagraph kind="large" centered>
      Cette opération a bien été validée.
    </SpokenParagraph>
  </>
);

/**
 * `buttons` belongs to the area below the scroll view, so these buttons stay in place while long
 * or enlarged text scrolls.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 32, paddingHorizontal: 24, gap: 16, alignItems: 'center' },
  timer: { marginTop: 16 },
  buttons: { alignItems: 'center', gap: 16 },
});
