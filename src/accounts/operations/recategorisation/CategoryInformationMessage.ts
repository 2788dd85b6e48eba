/**
 * Holds the French texts of recategorisation in one place. `ChoiceScreen` takes the two messages
 * for choices that can't be shown, and `askForSimilarOperations` takes the question and its
 * warning. The success and failure texts come in pairs, for one operation or for similar ones too.
 */
export const CategoryInformationMessage = {
  CATEGORIES_UNAVAILABLE: "Impossible d'afficher les catégories. Veuillez essayer ultérieurement.",
  SUB_CATEGORIES_UNAVAILABLE: "Impossible d'afficher les sous-catégories. Veuillez essayer ultérieurement.",
  TARGET_SIMILAR_CATEGORIES: 'Souhaitez-vous appliquer cette catégorie aux opérations similaires ?',
  TARGET_SIMILAR_CATEGORIES_WARNING:
    'La catégorisation de vos opérations similaires sera visible lors de votre prochaine connexion.',
  SINGLE_OPERATION_RECATOGERIZATION_SUCCESS: "L'opération a bien été catégorisée.",
  MASSIVE_OPERATION_RECATOGERIZATION_SUCCESS:
    'Cette opération ainsi que les opérations similaires ont bien été catégorisées.',
  SINGLE_OPERATION_RECATOGERIZATION_FAILURE:
    "Suite à un problème technique, l'opération n'a pas pu être catégorisée.",
  MASSIVE_OPERATION_RECATOGERIZATION_FAILURE:
    "Suite à un problème technique, les opérations n'ont pas pu être catégorisées.",
} as const;
