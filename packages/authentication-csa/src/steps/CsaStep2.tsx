/*
 * Lets the customer type the code, submit it or ask for another. The code lives in the caller:
 * each edit leaves through `onChangeCode` and comes back as `code`, from which each render works
 * out `isValid`. The Enter key and the button both lead to `onPressValidateCode`, and the link
 * hands `reSendCSA` and the change of number to a modal.
 */
import { Button, ButtonLabel, Link, Paragraph, Wrapper, useModalContext } from '@zq/components';
import { StyleSheet } from 'react-native';
import { isCsaCodeValid } from '../code';
import { formatPhoneNumber } from '../formatPhoneNumber';
import { ChangePhoneNumberModal } from './ChangePhoneNumberModal';
import { PhoneNumber } from './PhoneNumber';
import { SmsCodeField } from './SmsCodeField';

type CsaStep2Props = {
  telephoneSecu?: string;
  code: string;
  onChangeCode: (code: string) => void;
  /**
   * Gets no argument, because the caller already holds the code. It can't run during `loading` or
   * with an incomplete code: the button is disabled, and for the Enter key `loading` is tested
   * here and the code in `SmsCodeField`.
   */
  onPressValidateCode: () => void;
  loading: boolean;
  onChangePhoneNumber: () => void;
  reSendCSA: () => void;
  /** True for professional and corporate customers, who can't change their number here. */
  isProEnt?: boolean;
};

/** Second step, in which the customer types the code. */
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

  // The modal's content is built at the press, so an open modal keeps the phone number and the
  // callbacks of that render.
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
            // The modal closes after the caller has been told. `reSendCSA` is passed on without
            // such a call to `closeModal`.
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
        <SmsCodeField
          kind={isValid ? 'valid' : 'focused'}
          containerStyle={styles.field}
          code={code}
          onChangeCode={onChangeCode}
          onSubmitCode={() => !loading && onPressValidateCode()}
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
