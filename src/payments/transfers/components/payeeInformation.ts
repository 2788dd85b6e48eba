/*
 * Chooses the French texts and the icon that explain a check of the payee's name. The main
 * function maps a status to a card, and the other functions give fixed cards for adding a
 * beneficiary, changing one and finishing a transfer. All return the same shape, so one component
 * can draw them. The paragraphs are built from small line objects, and those that several cards
 * need are constants at the level of the module. These constants are shared between results, so
 * callers mustn't change the lists they get.
 */
import type { IconName } from '@zq/components';
import { VopStatus } from '../rules/payee';
import type { VerificationOfPayee } from '../services/records';

/**
 * One paragraph of a card or dialog. `isBullet` decides whether a dot is drawn in front of it.
 */
export type Line = { detail: string; isBullet: boolean };

/** Texts of a card about the verification of the payee's name (VOP). */
export type VopInformation = {
  icon: IconName;
  /**
   * Optional, because the card for adding a beneficiary starts directly with its description.
   */
  title?: string;
  /**
   * Left out for a full match, where the title says enough.
   */
  description?: Line[];
  /** Content of the dialog behind "En savoir plus". */
  learnMore?: { title: string; information: Line[]; redirectToBeneficiary?: boolean };
};

const plain = (detail: string): Line => ({ detail, isBullet: false });
const bullet = (detail: string): Line => ({ detail, isBullet: true });

/**
 * Used as it stands for a full match, and as the basis of the longer version below.
 */
const comparison = {
  title: 'Le système de vérification compare :',
  information: [
    bullet('Le nom du bénéficiaire que vous avez saisi lors de l’ajout de cet IBAN'),
    bullet('Le nom enregistré par la banque du bénéficiaire pour ce même IBAN'),
  ],
};

/**
 * The spread builds a new object and a new list, two bullets followed by one plain line, so
 * `comparison` keeps its two lines.
 */
const comparisonWithAdvice = {
  ...comparison,
  information: [
    ...comparison.information,
    plain(
      'Pour éviter toute erreur, vous pouvez vérifier ces informations avec votre bénéficiaire (nom / IBAN)',
    ),
  ],
};

/**
 * Kept apart from the sentence about responsibility because the cards for an unavailable check
 * show this warning alone.
 */
const OTHER_ACCOUNT =
  'Si vous validez votre virement, il pourrait être crédité sur le compte d’un autre bénéficiaire.';
/**
 * For the two results in which the names differ, partly or fully.
 */
const atOwnRisk = [plain(`${OTHER_ACCOUNT} Dans ce cas, ZQ ne pourra être tenue responsable.`)];

/**
 * Title of the dialog for both kinds of unavailable check; only the reasons listed under it
 * differ.
 */
const NOT_VERIFIED =
  'Nous n’avons pas pu vérifier la correspondance entre le nom du bénéficiaire associé à cet IBAN et le nom que vous avez renseigné:';

/** Returns the texts for a result of the VOP. Undefined if the result is unknown. */
export const getInformationVop = ({
  status,
  nameOfPayee,
  clientResponsibilityEngaged,
}: VerificationOfPayee): VopInformation | undefined => {
  // Each known status has its own card. They differ in how strongly they warn and in whether the
  // dialog offers a way to correct the name.
  switch (status) {
    case VopStatus.MATCH:
      return {
        icon: 'picto_check',
        title:
          'Le nom du bénéficiaire associé à cet IBAN correspond totalement au nom que vous avez renseigné',
        learnMore: comparison,
      };
    // The only result whose dialog leads to the beneficiaries. It also names the registered
    // holder; if `nameOfPayee` is missing, the title ends after the colon instead of printing
    // "undefined".
    case VopStatus.ALMOST_MATCH:
      return {
        icon: 'ico-warning',
        title: `Le nom du bénéficiaire associé à cet IBAN correspond partiellement au nom que vous avez renseigné. L’IBAN est enregistré au nom de : ${nameOfPayee ?? ''}`,
        description: atOwnRisk,
        learnMore: { ...comparisonWithAdvice, redirectToBeneficiary: true },
      };
    // Same warning and advice as for a partial match, but neither the registered name nor the
    // button to the beneficiaries is given.
    case VopStatus.NO_MATCH:
      return {
        icon: 'ico-warning',
        title: 'Le nom du bénéficiaire associé à cet IBAN est différent du nom que vous avez renseigné',
        description: atOwnRisk,
        learnMore: comparisonWithAdvice,
      };
    // `clientResponsibilityEngaged` picks between two texts. If it is set, the dialog lists three
    // possible causes, among them a closed account; if not, it gives a technical problem as the
    // only one. Icon and warning are the same in both.
    case VopStatus.UNAVAILABLE:
      return clientResponsibilityEngaged
        ? {
            icon: 'ico_masquer',
            title: 'Le nom du bénéficiaire associé à cet IBAN n’a pas pu être vérifié',
            description: [plain(OTHER_ACCOUNT)],
            learnMore: {
              title: NOT_VERIFIED,
              information: [
                bullet('Soit nous avons rencontré un problème technique'),
                bullet('Soit ce compte est clos'),
                bullet(
                  'Soit la banque de votre bénéficiaire n’applique pas la vérification de correspondance.',
                ),
              ],
            },
          }
        : {
            icon: 'ico_masquer',
            title: 'Le contrôle de correspondance du nom du bénéficiaire est indisponible',
            description: [plain(OTHER_ACCOUNT)],
            learnMore: {
              title: NOT_VERIFIED,
              information: [plain('Nous avons rencontré un problème technique.')],
            },
          };
    // Callers have to handle undefined: the details of an order then show neither icon nor card.
    default:
      return undefined;
  }
};

/**
 * Not part of `comparedLater`, because it is a line of the description when a beneficiary is added
 * but the title of the card when one is changed.
 */
const COMPARED = 'À la saisie d’un virement SEPA, ZQ compare les informations suivantes :';
const comparedLater = [
  bullet('Le nom et le prénom ou la raison sociale du bénéficiaire que vous avez enregistrés'),
  bullet(
    'Le nom et le prénom ou la raison sociale enregistrés par la banque du bénéficiaire pour ce même IBAN',
  ),
  plain('Pour éviter toute erreur, pensez à vérifier ces informations auprès du bénéficiaire.'),
];

/** Returns the texts for the page that adds a beneficiary. */
export const getAddBeneficiaryInformation = (): VopInformation => ({
  icon: 'picto_info',
  description: [
    plain(
      "Au moment de l'ajout de bénéficiaire, la banque n'assure pas de contrôle de correspondance entre l'identité du bénéficiaire et l'IBAN fourni.",
    ),
    plain(COMPARED),
    ...comparedLater,
  ],
});

/** Returns the texts for the page that changes a beneficiary. */
export const getUpdateBeneficiaryInformation = (): VopInformation => ({
  icon: 'picto_info',
  title: COMPARED,
  description: comparedLater,
});

/** Returns the texts after a transfer to a payee whose name matched only partly. */
export const getSuccessInformation = (nameOfPayee: string): VopInformation => ({
  icon: 'ico-warning',
  title: `Le nom du bénéficiaire de votre virement correspond partiellement au nom du titulaire du compte associé à l’IBAN : ${nameOfPayee}`,
  description: [
    plain(
      "Si vous estimez que le nom du titulaire du compte associé à l'IBAN renseigné est bien le bon bénéficiaire, vous pouvez modifier ses informations en accédant à la gestion de vos bénéficiaires.",
    ),
  ],
});
