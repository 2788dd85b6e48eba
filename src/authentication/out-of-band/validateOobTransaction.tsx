/*
 * Looks up what a transaction asks for, lets the customer decide in a modal, and sends the
 * decision to the SDK. Failures never reach the caller as exceptions; they come back as 'ERROR'.
 */
import { Modal, Paragraph, Title, Wrapper } from '@zq/components';
import { oobSdk } from '@zq/platform';

export type OobOutcome = 'ACCEPTED' | 'REFUSED' | 'CANCELED' | 'ERROR';

/**
 * The only return code taken as success, both for the lookup and for the answer.
 */
const DONE = '00';

/** Has the customer approve or refuse, on this phone, what waits for them under a transaction. */
export const validateOobTransaction = async (transactionId: string): Promise<OobOutcome> => {
  try {
    const { sdkReturnCode, sdkContextList = [] } = await oobSdk.getContexts([transactionId]);
    const [context] = sdkContextList;
    // Without a context there is nothing to decide, so the customer isn't asked.
    if (sdkReturnCode !== DONE || !context) {
      return 'ERROR';
    }
    const decision = await askCustomer();
    // Closing the modal sends neither an acceptance nor a refusal to the SDK.
    if (decision === 'CANCELED') {
      return decision;
    }
    const answer = decision === 'ACCEPTED' ? oobSdk.accept : oobSdk.refuse;
    // The decision counts only once the SDK has taken it: 'ACCEPTED' with any other return code
    // becomes 'ERROR'.
    return (await answer([context.contextId])).sdkReturnCode === DONE ? decision : 'ERROR';
  } catch {
    return 'ERROR';
  }
};

/**
 * The first call of `resolve` settles the promise. A close that follows a press of a button can't
 * change the answer.
 */
const askCustomer = () =>
  new Promise<'ACCEPTED' | 'REFUSED' | 'CANCELED'>((resolve) => {
    Modal.show({
      uniqueID: 'PRI_ValidateOobTransaction',
      modalKind: 'info',
      modalProps: { isVisible: true },
      modalChildren: (
        <>
          <Wrapper kind="regular">
            <Title kind="secondary" centered>
              Connexion à votre Espace Client
            </Title>
          </Wrapper>
          <Paragraph centered>
            {
              "Une connexion depuis cet appareil attend votre accord.\nSi vous n'en êtes pas à l'origine, refusez-la."
            }
          </Paragraph>
        </>
      ),
      contentProps: {
        isCloseIconHidden: true,
        primaryButton: { text: 'Valider', onPress: () => resolve('ACCEPTED') },
        secondaryButton: { text: 'Refuser', onPress: () => resolve('REFUSED') },
      },
      onUserClose: () => resolve('CANCELED'),
    });
  });
