import { Button, ButtonLabel, Link, Paragraph, Wrapper, useModalContext } from '@zq/components';

type ChangePhoneNumberModalProps = {
  isProEnt: boolean;
  /** Phone number, with its digits in pairs if possible. */
  phone: string;
  reSendCA: () => void;
  onChangePhoneNumber: () => void;
};

/** Message for a customer who got no code. They can have it sent again, or change their phone number. */
export const ChangePhoneNumberModal = ({
  isProEnt,
  phone,
  reSendCA,
  onChangePhoneNumber,
}: ChangePhoneNumberModalProps) => {
  const { closeModal } = useModalContext();
  const sendAgain = () => {
    reSendCA();
    closeModal();
  };

  return (
    <>
      <Wrapper kind="regular">
        <Paragraph centered>{`Le code vous a été envoyé\nau ${phone}`}</Paragraph>
      </Wrapper>
      <Wrapper centered kind={isProEnt ? undefined : 'regular'}>
        <Button kind="dark-outline" accessibilityLabel="Renvoyer le code d'activation" onPress={sendAgain}>
          <ButtonLabel>{"Renvoyer le code d'activation"}</ButtonLabel>
        </Button>
      </Wrapper>
      {!isProEnt && (
        <Wrapper centered>
          <Link centered accessibilityLabel="Modifier mon numéro de téléphone" onPress={onChangePhoneNumber}>
            Modifier mon numéro de téléphone
          </Link>
        </Wrapper>
      )}
    </>
  );
};
