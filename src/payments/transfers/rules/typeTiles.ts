/*
 * Builds the starting tiles from which the customer picks a type of transfer, and holds the French
 * texts that explain those types. `getTypeOfTransfer` calls `tile` four times, and each call pairs
 * a fixed label from `LabelTypeTransfer` with its default description. The tiles start free of
 * charge, enabled, visible and with a press that does nothing. The other message groups hold texts
 * about delays, unavailability and accounts that don't qualify, and the default tiles use none of
 * them.
 */
import type { IconName } from '@zq/components';
import { LabelTypeTransfer } from './types';

/**
 * Descriptions that the tiles carry when they are created. The keys are read by name in
 * `getTypeOfTransfer`, so a renamed key has to change there too, spelling included.
 */
export const DefaultMsgVignette = {
  CLASSIC_DESCRPTION_TRANSFER: 'Le virement classique SEPA est exécuté dans un délai d’un jour ouvré.',
  INSTANT_DESCRPTION_TRANSFER:
    'Le virement instantané est exécuté en quelques secondes. Une fois confirmé, le virement instantané est non modifiable et non annulable.',
  DEFERRED_TRANSFER:
    'Le virement différé sera exécuté à partir de la date sélectionnée dans un délai d’un jour ouvré.',
  PERMANENT_DESCRIPTION_TRANSFER:
    "Le virement permanent s'exécutera automatiquement selon la périodicité choisie.",
} as const;

/**
 * Texts for a classic transfer whose delay or availability differs from the default. The delay
 * depends on the account and the direction: for a Fluvia account it is one working day towards it,
 * but two working days from it.
 */
export const MsgVignetteOrdinary = {
  MSG_VIR_CLASSIC_NOT_AVAILABLE_IS: 'Le virement classique est temporairement indisponible.',
  MSG_VIR_FROM_PERSONAL_TO_PERSONAL: 'Ce virement sera exécuté immédiatement.',
  MSG_VIR_TO_SAVINGS_ACCOUNT:
    'Votre virement vers votre Plan d’Epargne Populaire est soumis à un délai maximum de quinze jours ouvrés. La date d’exécution vous sera précisée lors de la validation de votre virement.',
  MSG_VIR_FROM_SAVINGS_ACCOUNT:
    'Votre virement depuis votre Plan d’Epargne Populaire est soumis à un délai maximum de quinze jours ouvrés. La date d’exécution vous sera précisée lors de la validation de votre virement.',
  MSG_VIR_TO_FLUVIA_ACCOUNT: 'Votre virement vers votre compte Fluvia sera effectif sous un jour ouvré.',
  MSG_VIR_FROM_FLUVIA__ACCOUNT:
    'Votre virement depuis votre compte Fluvia sera effectif sous deux jours ouvrés.',
} as const;

/**
 * `MSG_VIR_FROM_PERSONAL_TO_PERSONAL` is also a key of `MsgVignetteOrdinary`, with another text.
 * This one adds that the transfer runs on the selected date, so the two groups can't be merged by
 * spreading one over the other.
 */
export const MsgVignetteDeferred = {
  MSG_VIR_DEFERRED_NOT_AVAILABLE_IS: 'Le virement différé est temporairement indisponible.',
  MSG_VIR_FROM_PERSONAL_TO_PERSONAL: 'Ce virement sera exécuté immédiatement à la date sélectionnée.',
} as const;

/**
 * Reasons why an instant transfer can't be chosen. They separate what the customer can resolve,
 * such as activating Vigilo, from limits of the debited account, the beneficiary or the
 * beneficiary's bank.
 */
export const MsgVignetteIp = {
  MSG_VIR_IP_NOT_ELIGIBLE:
    "Vous n'êtes pas éligible au virement instantané. Veuillez vous rapprocher de votre Conseiller.",
  MSG_VIR_IP_TEMPORARILY_UNAVAILABLE: 'Le virement instantané est momentanément indisponible.',
  MSG_VIR_IP_MUST_ACTIVATE_VIGILO: 'Pour réaliser un virement instantané, vous devez activer votre Vigilo.',
  MSG_VIR_IP_AVAILABLE_ONLY_FOR_CURRENT_ACCOUNT:
    "Le virement instantané est uniquement disponible à partir d'un compte courant.",
  MSG_VIR_IP_NOT_ALLOW_WITH_BENEFICIARY_BANK:
    'La banque de votre bénéficiaire ne permet pas les virements instantanés.',
  MSG_VIR_IP_NOT_AVAILABLE_FOR_BENEFICIARY:
    "Le virement instantané n'est pas encore disponible pour ce bénéficiaire.",
  MSG_VIR_IP_ONLY_YOUR_ACCOUNT:
    'Le virement instantané est uniquement disponible vers vos comptes bénéficiaires.',
} as const;

/**
 * The first two texts differ in a single word, so a change of wording has to cover both. The last
 * three tell which side rules the transfer out: both accounts, the debited one or the
 * beneficiary's.
 */
export const MsgVignettePermanenent = {
  MSG_VIR_PERMANENT_NOT_AVAILABLE_IS: 'Le virement permanent est temporairement indisponible.',
  MSG_VIR_PERMANENT_NOT_AVAILABLE: 'Le virement permanent est momentanément indisponible.',
  MSG_EMITTER_BENEFICIARY_NOT_ELIGIBLES:
    "Le virement permanent n'est pas disponible pour les comptes sélectionnés.",
  MSG_EMITTER_NOT_ELIGIBLE: "Le virement permanent est uniquement disponible à partir d'un compte courant.",
  MSG_BENEFICIARY_NOT_ELIGIBLE:
    "Le virement permanent n'est pas disponible pour le compte bénéficiaire sélectionné.",
} as const;

/** Tile for a type of transfer, from which the customer chooses. */
export type TypeTile = {
  icon: IconName;
  /** Identifies the tile. Its `label` can change. */
  type: (typeof LabelTypeTransfer)[keyof typeof LabelTypeTransfer];
  /**
   * Text shown to the customer. It starts equal to `type`, for example 'Virement instantané' for
   * both, so code that looks for a tile must compare `type`.
   */
  label: string;
  description: string;
  /**
   * Text rather than an amount, because it starts as the word 'Gratuit'.
   */
  price: string;
  disabled: boolean;
  displayed: boolean;
  onPress: () => void;
};

/**
 * Fills in what the four tiles have in common, so that they differ just in icon, type and
 * description. Each call returns a new object, so a change to one tile doesn't reach a later list.
 */
const tile = (icon: IconName, type: TypeTile['type'], description: string): TypeTile => ({
  icon,
  type,
  label: type,
  description,
  price: 'Gratuit',
  disabled: false,
  displayed: true,
  // Placeholder that satisfies `TypeTile`. A press has no effect until the tile is given another
  // handler.
  onPress: () => {},
});

/** Returns a tile for each type of transfer. `toTransferTiles` adapts them to the chosen accounts. */
export const getTypeOfTransfer = (): TypeTile[] => [
  tile('ico_virement_differe', LabelTypeTransfer.CLASSIC, DefaultMsgVignette.CLASSIC_DESCRPTION_TRANSFER),
  tile('ico_virement_instantane', LabelTypeTransfer.INSTANT, DefaultMsgVignette.INSTANT_DESCRPTION_TRANSFER),
  tile('ico_timer', LabelTypeTransfer.DEFERRED, DefaultMsgVignette.DEFERRED_TRANSFER),
  tile('ico_virPer', LabelTypeTransfer.PERMANENT, DefaultMsgVignette.PERMANENT_DESCRIPTION_TRANSFER),
];
