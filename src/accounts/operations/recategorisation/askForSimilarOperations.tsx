import { Modal, Paragraph, Title, Wrapper } from '@zq/components';
import { CategoryInformationMessage } from './CategoryInformationMessage';

/**
 * Asks whether similar operations get the same category, too. `answer` doesn't run if the customer closes the
 * question.
 */
export const askForSimilarOperations = (answer: (updateAll: boolean) => void): void =>
  Modal.show({
    uniqueID: 'PRI_MassiveCategorisation',
    modalProps: { isVisible: true },
    modalKind: 'info',
    modalChildren: (
      <>
        <Wrapper kind="regular">
          <Title kind="semi" centered>
            {CategoryInformationMessage.TARGET_SIMILAR_CATEGORIES}
          </Title>
        </Wrapper>
        <Paragraph centered>{CategoryInformationMessage.TARGET_SIMILAR_CATEGORIES_WARNING}</Paragraph>
      </>
    ),
    contentProps: {
      primaryButton: { text: 'Valider', onPress: () => answer(true) },
      secondaryButton: { text: 'Refuser', onPress: () => answer(false) },
    },
  });
