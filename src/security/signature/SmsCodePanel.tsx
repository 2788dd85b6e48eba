/*
 * Leads the customer through a signature by SMS code. The store's `csaStep` chooses the content: 1
 * offers to send the code, and another value asks for it. The phone number and the calls come from
 * the store, while the typed code, the wait and the error message belong to `CheckStep` and vanish
 * when it unmounts.
 */
import { PhoneNumber, SmsCodeField, isCsaCodeValid } from '@zq/authentication-csa';
import { Button, ButtonLabel, Paragraph, SpokenParagraph, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { CsaSignatureStore } from './CsaSignatureStore';

type PanelProps = { store: CsaSignatureStore };

/** Panel with two steps: the customer has the code sent, then types it. */
export const SmsCodePanel = observer(({ store }: PanelProps) => (
  // The panel must scroll, because the keyboard leaves little room on a small phone.
  <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
    {store.csaStep === 1 ? <SendStep store={store} /> : <CheckStep store={store} />}
  </ScrollView>
));

/**
 * Keeps no state of its own. The panel moves on once `csaStep` is no longer 1.
 */
const SendStep = ({ store }: PanelProps) => (
  <>
    <Wrapper kind="regular">
      <Paragraph centered>
        Nous allons vous envoyer un Code Sécurité sur votre numéro de téléphone enregistré :
      </Paragraph>
    </Wrapper>
    <Wrapper kind="large">
      <PhoneNumber phoneNumber={store.telephoneSecu} />
    </Wrapper>
    <Wrapper centered>
      <Button accessibilityLabel="Envoyer" onPress={store.sendCSA}>
        <ButtonLabel>Envoyer</ButtonLabel>
      </Button>
    </Wrapper>
  </>
);

const CheckStep = ({ store }: PanelProps) => {
  const [code, setCode] = useState('');
  const [loading, setLoading] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');
  // Computed at each render from the typed code, so it can't get out of step with it.
  const isValid = isCsaCodeValid(code);

  // Locks the field and the button while `checkCSA` runs. After a success nothing more is set
  // here, because what follows is up to the store.
  const confirm = async () => {
    setLoading(true);
    const outcome = await store.checkCSA(code);
    setLoading(false);
    // Anything but true is a failure that carries its own text. The typed code stays in the field,
    // and the text remains until the field gets focus again.
    if (outcome !== true) {
      setErrorMessage(outcome.userFriendlyMessage);
    }
  };

  return (
    <>
      <Wrapper kind="regular">
        <PhoneNumber phoneNumber={store.telephoneSecu} />
      </Wrapper>
      {errorMessage ? (
        <Wrapper kind="small">
          <SpokenParagraph kindColor="alert" centered>
            {errorMessage}
          </SpokenParagraph>
        </Wrapper>
      ) : null}
      <Wrapper kind="small">
        <Paragraph centered>Veuillez saisir ce code à 6 caractères</Paragraph>
      </Wrapper>
      <Wrapper kind="large">
        <SmsCodeField
          kind={fieldKind({ loading, isInvalid: errorMessage !== '', isValid })}
          containerStyle={styles.field}
          editable={!loading}
          code={code}
          onChangeCode={setCode}
          onFocus={() => setErrorMessage('')}
          onSubmitCode={() => !loading && confirm()}
          placeholder="Entrez votre code ici"
          accessibilityLabel="Code de sécurité à 6 caractères"
        />
      </Wrapper>
      <Wrapper centered>
        <Button
          accessibilityLabel="Valider"
          disabled={loading || !isValid}
          loading={loading}
          onPress={confirm}
        >
          <ButtonLabel>Valider</ButtonLabel>
        </Button>
      </Wrapper>
    </>
  );
};

/**
 * The first case that applies wins. For example, a well-formed code that was refused has both
 * `isInvalid` and `isValid` true, and the field is 'invalid'. Once focus clears the message, the
 * same code gives 'valid'.
 */
const fieldKind = ({ loading, isInvalid, isValid }: Record<'loading' | 'isInvalid' | 'isValid', boolean>) => {
  if (loading) {
    return 'disabled';
  }
  if (isInvalid) {
    return 'invalid';
  }
  return isValid ? 'valid' : 'focused';
};

const styles = StyleSheet.create({ field: { alignSelf: 'stretch' } });
