/*
 * Warns of fraud by phone and asks whether to go on or to refuse. It keeps no state: each button
 * calls one function of the parent, which has to take the warning away and act on the choice.
 */
import { Button, ButtonLabel, Paragraph, ShadedScrollView, Title, Wrapper } from '@zq/components';
import { useDecisionInFront } from '@zq/core';
import { StyleSheet } from 'react-native';
import { FraudIllustration } from './FraudIllustration';

/**
 * `onContinue` is no approval, because the customer must still accept the operation afterwards.
 * `onAbort` sits behind the button that says "Refuser", so it has to count as a refusal.
 */
type Props = { onContinue: () => void; onAbort: () => void };

/** Warning before an operation that somebody on the phone may be talking the customer into. */
export const PreventionFraudScreen = ({ onContinue, onAbort }: Props) => {
  // `DecisionButtons` makes the same call, so the warning and the choice are treated alike.
  useDecisionInFront();
  return (
    <ShadedScrollView>
      <FraudIllustration />
      <Wrapper marginHorizontal={24} marginVertical={24} style={styles.text}>
        <Title kind="primary" kindColor="alert" centered>
          Vigilance Fraude
        </Title>
        <Title kind="secondary" centered>
          Si vous êtes au téléphone
        </Title>
        <Paragraph kind="medium" centered>
          {
            "Un collaborateur ZQ ne vous appellera jamais pour valider ou annuler une opération. Si cet interlocuteur vous le demande, c'est une fraude !"
          }
        </Paragraph>
        <Paragraph kind="medium" centered>
          Que souhaitez-vous faire ?
        </Paragraph>
        <Button accessibilityLabel="Poursuivre l'opération" onPress={onContinue}>
          <ButtonLabel>{"Poursuivre l'opération"}</ButtonLabel>
        </Button>
        <Button kind="dark-outline" accessibilityLabel="Refuser l'opération" onPress={onAbort}>
          <ButtonLabel>{"Refuser l'opération"}</ButtonLabel>
        </Button>
      </Wrapper>
    </ShadedScrollView>
  );
};

const styles = StyleSheet.create({ text: { alignItems: 'center', gap: 16 } });
