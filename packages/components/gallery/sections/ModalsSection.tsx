/*
 * Offers one button for each way of opening a modal or toast. Triggers builds a table of labels
 * and actions, and the actions go through the modal context, the show functions or local state.
 * The provider has to enclose Triggers, which reads the context, and the toast host is mounted
 * beside it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  Button,
  ButtonLabel,
  Invitation,
  LineSelect,
  ModalContextProvider,
  Paragraph,
  PopinTestTokenDateValidation,
  Toast,
  ToastMessage,
  Wrapper,
  showDialogModal,
  showErrorModal,
  showInfoModal,
  useModalContext,
} from '../../src';
import { modalKind, type ModalSettings } from '../../src/modal/settings';
import { Example } from '../Example';

/**
 * One é is written as an HTML entity and the others as plain characters, so the text exercises
 * both spellings wherever it is shown.
 */
const MESSAGE =
  "Votre demande n'a pas pu aboutir car le service est momentan&eacute;ment indisponible. Veuillez réessayer ultérieurement.";

const accounts = ['Compte de dépôt', 'Livret A', 'Compte joint'];

/**
 * Builds settings that are visible at once, with an ID derived from the kind: 'panel' gives
 * 'Gallery_panel'. A panel receives the account lines, the first one checked; other kinds receive
 * MESSAGE.
 */
const settingsOf = (kind: ModalSettings['modalKind']): ModalSettings => ({
  uniqueID: `Gallery_${kind}`,
  modalKind: kind,
  modalProps: { isVisible: true },
  contentProps: { title: 'Choisir un compte', primaryButton: { text: "J'ai compris" } },
  modalChildren:
    kind === 'panel'
      ? accounts.map((account, index) => (
          <Wrapper key={account} kind="regular">
            <LineSelect label={account} checked={index === 0} />
          </Wrapper>
        ))
      : MESSAGE,
});

export const ModalsSection = () => (
  <ModalContextProvider>
    <Triggers />
    <ToastMessage />
  </ModalContextProvider>
);

/**
 * A component of its own so that it can call the context hook when rendered as modal content. All
 * three answers simply close the modal.
 */
const Invited = () => {
  const { closeModal } = useModalContext();
  return (
    <Invitation
      icon="ico_strong_security"
      title="Souhaitez-vous activer Mon Vigilo ?"
      acceptLabel="Activer"
      onAccept={closeModal}
      onPostpone={closeModal}
      onRefuse={closeModal}
    >
      <Paragraph centered>Vous pourrez valider vos opérations depuis votre Appli.</Paragraph>
    </Invitation>
  );
};

const Triggers = () => {
  const { setModalSettings } = useModalContext();
  // Set by the 'toast' button and cleared by onEnd, so that a later press is a change from false
  // to true again.
  const [isToastVisible, setIsToastVisible] = useState(false);
  // Returns to false through onRequestClose; submitting a date by itself only shows that date in a
  // toast.
  const [isDateAsked, setIsDateAsked] = useState(false);
  // Pairs of button label and action. The label is also the React key and must stay unique. The
  // first entries come from modalKind, so a new kind gets its button automatically; the return
  // type on that map keeps each pair a tuple.
  const triggers: [string, () => void][] = [
    ...modalKind.map((kind): [string, () => void] => [kind, () => setModalSettings(settingsOf(kind))]),
    ['showErrorModal', () => showErrorModal({ message: MESSAGE })],
    ['showInfoModal', () => showInfoModal({ message: MESSAGE })],
    [
      'showDialogModal',
      () =>
        showDialogModal({
          message: 'Voulez-vous supprimer ce bénéficiaire ?',
          primaryButton: { text: 'Supprimer' },
          secondaryButton: { text: 'Annuler' },
        }),
    ],
    ['Invitation', () => setModalSettings({ ...settingsOf('simpleDialog'), modalChildren: <Invited /> })],
    ['message long', () => showErrorModal({ message: `${MESSAGE}\n\n`.repeat(12) })],
    [
      'deux à la suite',
      () => {
        // Both requests are made within one press, the panel first, without waiting for it to
        // close, to show how successive modals behave.
        setModalSettings(settingsOf('panel'));
        showErrorModal({ message: MESSAGE });
      },
    ],
    ['date du jeton', () => setIsDateAsked(true)],
    ['toast', () => setIsToastVisible(true)],
    ['toast success', () => ToastMessage.show({ type: 'success', text1: 'Votre virement est annulé.' })],
    [
      'toast error',
      () =>
        ToastMessage.show({
          type: 'error',
          text1: "L'opération n'a pas pu être modifiée. Veuillez réessayer plus tard.",
        }),
    ],
  ];
  // The toast's box is 112 high and clips its content, so the moving toast cannot cover the
  // buttons beneath.
  return (
    <Wrapper marginVertical style={{ minHeight: 1000 }}>
      <Example name="Modal, ToastMessage">
        <Paragraph>Chaque bouton ouvre ce que dit son nom.</Paragraph>
      </Example>
      <View style={{ height: 112, overflow: 'hidden' }}>
        <Toast
          message="Le bénéficiaire a bien été supprimé"
          isVisible={isToastVisible}
          toValue={15}
          defaultPosition={70}
          onEnd={() => setIsToastVisible(false)}
        />
      </View>
      {triggers.map(([name, show]) => (
        <Wrapper key={name} kind="regular" centered>
          <Button kind="dark-outline" size="small" onPress={show}>
            <ButtonLabel>{name}</ButtonLabel>
          </Button>
        </Wrapper>
      ))}
      <PopinTestTokenDateValidation
        visible={isDateAsked}
        onRequestClose={() => setIsDateAsked(false)}
        onSubmitTokenDateValidation={(date) => ToastMessage.show({ type: 'success', text1: date })}
      />
    </Wrapper>
  );
};
