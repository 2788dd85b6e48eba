/*
 * Shows the proposal held in the store and turns the customer's choice into an answer. The button
 * runs `onSuccess`, while the link and closing the panel both run `onCancel`. The content goes to
 * the shared panel hook, so the component renders nothing itself.
 */
import { Button, ButtonLabel, Link, Paragraph, Title, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useStores } from '@/shared/store/access';
import { useSignaturePanel } from './useSignaturePanel';

/** Panel that proposes to activate the authenticator. */
export const SignatureOobInfoModal = observer(() => {
  const { oobSignatureStore: store } = useStores().signatureStore;
  const { isOobInfoVisible, title, message, onSuccess, onCancel } = store;
  // Returns a handler instead of acting at once, so `answer(onCancel)` can be written in the
  // markup without running during render. Without a callback, the panel just hides.
  const answer = (act?: () => void) => () => {
    act?.();
    store.hideModal();
  };
  useSignaturePanel({
    store,
    uniqueID: 'OobInfoModal',
    modalKind: 'info',
    isVisible: isOobInfoVisible,
    hide: store.hideModal,
    onUserClose: answer(onCancel),
    contentProps: { isCloseIconHidden: true },
    modalChildren: (
      <>
        <Wrapper kind="regular">
          <Title kind="secondary" centered>
            {title}
          </Title>
        </Wrapper>
        <Wrapper kind="large">
          <Paragraph centered>{message}</Paragraph>
        </Wrapper>
        <Wrapper kind="regular" centered>
          <Button accessibilityLabel="Valider" onPress={answer(onSuccess)}>
            <ButtonLabel>Valider</ButtonLabel>
          </Button>
        </Wrapper>
        <Link underlined centered accessibilityLabel="Annuler" onPress={answer(onCancel)}>
          Annuler
        </Link>
      </>
    ),
  });
  return null;
});
