/*
 * Lists the tracking functions for screens and taps, with the names of the values they take, and
 * the event names that don't follow from a function's name. The tables are plain data: a
 * function's name leads to its list of value names, and `screenKeys` or `clickKeys` is consulted
 * for an exception. `satisfies` checks the shape of the function tables but keeps their literal
 * names, so that types can be derived from them.
 */
import type { ScreenKey } from './keys';

/** Names of the values that a function takes, in the order of its arguments. */
export type Functions = { readonly [name: string]: readonly string[] };

/**
 * These two come first in each list that spreads them, so a name added here moves the arguments
 * after it in those lists too.
 */
const profiles = ['emplacement', 'nombreProfils'] as const;
/**
 * Not interchangeable with `profileInPopin`: the third argument is `estDernierProfilUtilise` here
 * but `estEnroleOOB` there. A function moved from one list to the other needs its callers changed
 * as well.
 */
const profileAtHand = [...profiles, 'estDernierProfilUtilise', 'estEnroleOOB'] as const;
/** The same values, with the last two in the other order. */
const profileInPopin = [...profiles, 'estEnroleOOB', 'estDernierProfilUtilise'] as const;

/**
 * An empty list means an event without values of its own, not a disabled one. The position in a
 * list decides which argument a name receives: for `oobEnrolement`, the first is
 * `thematiqueTutoriel` and the second `positionTutoriel`. `renameProfile` and `deleteProfile` are
 * also taps in `clicksAnywhere`, so a name alone doesn't tell whether a screen or a tap is meant.
 */
export const screens = {
  oobInactive: [],
  oobActive: [],
  oobEnrolement: ['thematiqueTutoriel', 'positionTutoriel'],
  oobModalError: ['errorLabel'],
  oobTutorial: ['thematiqueTutoriel', 'positionTutoriel'],
  oobActivationStep: ['page'],
  oobActivationNonRecu: [],
  oobActivationSuccess: [],
  oobActivationFailure: [],
  oobAccueil: [],
  oobTransactions: ['nbOperationsAValider'],
  oobSettings: [],
  oobValidationTransaction: ['operation'],
  oobSaisieCodeSecret: ['operationType'],
  oobTransactionValidee: ['operationType'],
  oobDeactivationModal: [],
  oobTransactionRefusee: [],
  bioAccueil: ['activationBiometrie'],
  bioActivationVigilo: [],
  bioActivationDemande: [],
  bioActivationConfirmee: [],
  bioPopupActivation: ['biometrie'],
  profileList: profiles,
  addProfile: profiles,
  deleteProfile: profiles,
  renameProfile: profiles,
  renameProfileEdition: profiles,
  popinAddProfileDuplicatedLabel: profiles,
  popinRenameProfileDuplicatedLabel: profiles,
  popinUnableToDeleteProfileOOB: profileInPopin,
  popinConfirmDeleteProfile: [...profiles, 'estEnroleOOB'],
} as const satisfies Functions;

/** Taps that belong to one screen, grouped by its name. */
export const clicksByScreen = {
  OobTutorial: { oobTutorialCTA: ['thematiqueTutoriel', 'positionTutoriel', 'libelleItem'] },
  OobActivationStep: {
    oobActivationCTA: ['libelleItem', 'pageName'],
    oobActivationModalCTA: ['libelleItem'],
  },
  OobEnrolement: { oobEndEnrollment: [] },
  OobAccueil: { oobActiver: [] },
  OobEntryActive: { oobChoixAction: ['action'] },
  OobTransactions: { oobTransactionSelect: [], oobTransactionsRefresh: [] },
  OobValidationTransaction: { oobTransactionAccepter: ['operation'], oobTransactionRefuser: ['operation'] },
  OobSaisieCodeSecret: { oobValiderCodeSecret: ['operationType'], oobAnnulerCodeSecret: ['operationType'] },
  OobTransactionValidee: { oobTransactionValideeRetour: ['operationType'] },
  OobTransactionRefusee: { oobNotifyFraud: [], oobTransactionRefuseeRetour: [] },
  OobSettings: { oobSettingsUpdate: [], oobDeactivatePass: [], oobSettingsTutorial: [] },
  OobDeactivationModal: { oobDeactivationModalCTA: ['libelleCTA'] },
  BioActivationVigilo: { bioActivateVigilo: [], bioCloseVigilo: [] },
  BioActivationDemande: { bioActivationAccepter: [], bioActivationRefuser: [] },
  BioActivationConfirmee: { bioActivationConfirmeeBack: [] },
  BioPopupActivation: {
    bioPopupActivationActiver: ['biometrie'],
    bioPopupActivationNotNow: ['biometrie'],
    bioPopupActivationDoNotAsk: ['biometrie'],
  },
} as const satisfies { [Screen in ScreenKey]?: Functions };

/** Taps that can happen on several screens. */
export const clicksAnywhere = {
  addNewProfile: profiles,
  cancelAddProfile: profiles,
  confirmAddProfile: profiles,
  renameProfile: profiles,
  profileToRename: profiles,
  confirmRenameProfile: profiles,
  cancelRenameProfile: profiles,
  deleteProfile: profiles,
  deleteSelectedProfile: profiles,
  cancelDeleteProfile: profiles,
  profileTile: profileAtHand,
  unableToDeleteProfile: profileAtHand,
  crossCloseUnableToDeletePopin: profileAtHand,
  finalConfirmDeleteProfile: [...profileAtHand, 'buttonLabel'],
  crossCloseDeletePopin: profileInPopin,
} as const satisfies Functions;

/** Events whose name isn't that of their function with a capital letter. */
export const screenKeys: { readonly [name: string]: string } = {
  oobInactive: 'OobEntryInactive',
  oobActive: 'OobEntryActive',
  oobActivationNonRecu: 'OobActivationNonRecue',
  profileList: 'PROFILE_LIST_BEFORE_GAUGE',
  addProfile: 'ADD_PROFILE',
  deleteProfile: 'DELETE_PROFILE',
  renameProfile: 'RENAME_PROFILE',
  renameProfileEdition: 'RENAME_PROFILE_EDITION',
  popinUnableToDeleteProfileOOB: 'POPIN_UNABLE_TO_DELETE_PROFILE_OOB',
  popinConfirmDeleteProfile: 'POPIN_CONFIRM_DELETE_PROFILE',
  popinAddProfileDuplicatedLabel: 'POPIN_ADD_PROFILE_DUPLICATED_LABEL',
  popinRenameProfileDuplicatedLabel: 'POPIN_RENAME_PROFILE_DUPLICATED_LABEL',
};
/**
 * Holds the exceptions for both tables of taps, so a name used in both would share its entry.
 * Without its entry, `oobActiver` would become `OobActiver` instead of `OobAccueilActiver`. It is
 * separate from `screenKeys` because the screen `renameProfile` is `RENAME_PROFILE`, while the tap
 * of that name follows the usual rule. The type accepts any name, so a function renamed above must
 * be renamed here by hand.
 */
export const clickKeys: { readonly [name: string]: string } = {
  oobActiver: 'OobAccueilActiver',
  oobTransactionAccepter: 'OobValiderTransaction',
  oobTransactionRefuser: 'OobRefuserTransaction',
  crossCloseUnableToDeletePopin: 'CrossCloseUnableToDeleteProfilePopin',
};
