import { Button, ButtonLabel, FormInput, Link, Paragraph, Wrapper, useModalContext } from '@zq/components';
import { Keyboard, Platform, StyleSheet } from 'react-native';
import { MAX_CSA_CODE_LENGTH, isCsaCodeValid } from '../code';
import { formatPhoneNumber } from '../formatPhoneNumber';
import { ChangePhoneNumberModal } from './ChangePhoneNumberModal';
import { PhoneNumber } from './PhoneNumber';

type CsaStep2Props = {
  telephoneSecu?: string;
  code: string;
  onChangeCode: (code: string) => void;
  onPressValidateCode: () => void;
  loading: boolean;
  onChangePhoneNumber: () => void;
  reSendCSA: () => void;
  /** Professional and corporate customers don't change their number here. */
  isProEnt?: boolean;
};

/** Takes the code that the bank has sent. */
export const CsaStep2 = ({
  telephoneSecu,
  code,
  onChangeCode,
  onPressValidateCode,
  loading,
  onChangePhoneNumber,
  reSendCSA,
  isProEnt = false,
}: CsaStep2Props) => {
  const { setModalSettings, closeModal } = useModalContext();
  const isValid = isCsaCodeValid(code);

  const changeCode = (text: string) => {
    // Without a keyboard on screen the field keeps the focus, for the Enter key.
    if (isCsaCodeValid(text) && Keyboard.isVisible()) {
      Keyboard.dismiss();
    }
    onChangeCode(text.toUpperCase());
  };

  const offerAnotherCode = () =>
    setModalSettings({
      uniqueID: 'CSA_CsaStep2',
      modalKind: 'info',
      modalProps: { isVisible: true },
      modalChildren: (
        <ChangePhoneNumberModal
          isProEnt={isProEnt}
          phone={formatPhoneNumber(telephoneSecu)}
          reSendCA={reSendCSA}
          onChangePhoneNumber={() => {
            onChangePhoneNumber();
            closeModal();
          }}
        />
      ),
    });

  return (
    <>
      <Wrapper kind="regular">
        <PhoneNumber phoneNumber={telephoneSecu} />
      </Wrapper>
      <Wrapper kind="small">
        <Paragraph kind="semi" centered>
          Veuillez saisir ce code à 6 caractères
        </Paragraph>
      </Wrapper>
      <Wrapper kind="regular">
        <FormInput
          kind={isValid ? 'valid' : 'focused'}
          containerStyle={styles.field}
          value={code}
          onChangeText={changeCode}
          onSubmitEditing={() => isValid && !loading && onPressValidateCode()}
          autoCapitalize="characters"
          autoFocus
          maxLength={MAX_CSA_CODE_LENGTH}
          keyboardType={Platform.OS === 'android' ? 'visible-password' : 'default'}
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          returnKeyType="done"
          placeholder="Entrez votre code ici"
          accessibilityLabel="Code de sécurité à 6 caractères"
        />
      </Wrapper>
      <Wrapper kind="large" centered>
        <Link
          centered
          accessibilityLabel="Vous n’avez pas reçu de code d’activation ?"
          onPress={offerAnotherCode}
        >
          Vous n’avez pas reçu de code d’activation ?
        </Link>
      </Wrapper>
      <Wrapper centered>
        <Button
          accessibilityLabel="Valider le code de sécurité"
          disabled={loading || !isValid}
          loading={loading}
          onPress={onPressValidateCode}
        >
          <ButtonLabel>Valider</ButtonLabel>
        </Button>
      </Wrapper>
    </>
  );
};

const styles = StyleSheet.create({ field: { alignSelf: 'stretch' } });
