import type { IconName } from '@zq/components';
import { ENV, openLinkInExternalBrowser, storage } from '@zq/core';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import type { Prestation } from '../prestation';
import { hasAccesConverterVisa, hasAccesRib, hasAccesVirement } from '../prestationRules';
import { ABM_ACCOUNTS_TYPES, LIFE_INSURANCE_ACCOUNTS_TYPES } from '../productType';

/** Something that customers can do with an account. */
export type AccountAction = {
  label: string;
  icon: IconName;
  /** Name of the action in the reports. */
  item: string;
  isOffered?: (account: Prestation) => boolean;
  run: (account: Prestation) => unknown;
};

/** True if the customer may transfer money to and from the account. */
export const canTransfer = ({ id, etatPrestation }: Prestation): boolean =>
  !!id && storage.User.utils.hasRight('VII') && hasAccesVirement(etatPrestation);

/** False for a housing-savings plan, which has transfers of its own. */
const hasUsualTransfers = (account: Prestation) => canTransfer(account) && account.produit !== 'PEL';

export const transferActions: readonly AccountAction[] = [
  {
    label: 'Virement vers ce compte',
    icon: 'ico_transferts_in',
    item: 'virement-vers-ce-compte',
    isOffered: hasUsualTransfers,
    run: ({ id }) => openInTab(Routes.Virements, Routes.SelectTransferSource, { id }),
  },
  {
    label: 'Virement depuis ce compte',
    icon: 'ico_transferts_out',
    item: 'virement-depuis-ce-compte',
    isOffered: hasUsualTransfers,
    run: ({ id }) => openInTab(Routes.Virements, Routes.SelectTransferDestination, { id }),
  },
];

/** Entries of the account menu, in their order. */
export const accountActions: readonly AccountAction[] = [
  {
    label: 'Voir mon RIB',
    icon: 'rib',
    item: 'voir-mon-rib',
    isOffered: ({ typePrestation }) => hasAccesRib(typePrestation),
    run: ({ idTechnique }) => openInTab(Routes.Accueil, Routes.RIB, { idTechnique }),
  },
  {
    label: 'Voir mes relevés',
    icon: 'releve_bancaire',
    item: 'voir-mes-releves',
    run: () => openInTab(Routes.Autres, Routes.Documents),
  },
  ...transferActions,
  {
    label: 'Caractéristiques',
    icon: 'ico_account',
    item: 'caracteristiques',
    run: (account) => openCharacteristics(account),
  },
  {
    label: 'Estimer mon taux de change',
    icon: 'ico_calculette',
    item: 'estimer-mon-taux-de-change',
    isOffered: ({ typePrestation, cartes }) => hasAccesConverterVisa(typePrestation, cartes),
    run: () => openLinkInExternalBrowser(ENV.urlConvertisseurVisa),
  },
];

/** Opens the characteristics of an account. The screen depends on the product. */
export const openCharacteristics = ({
  idTechnique,
  idTechniquePourMobile,
  typePrestation,
  produit,
}: Prestation): void => {
  if (ABM_ACCOUNTS_TYPES.includes(produit ?? '')) {
    openInTab(Routes.Accueil, Routes.ABMCharacteristics, { idTechniquePourMobile });
  } else if (LIFE_INSURANCE_ACCOUNTS_TYPES.includes(produit ?? '')) {
    openInTab(Routes.Accueil, Routes.AssuranceVieDetail, { idTechniquePourMobile });
  } else {
    openInTab(Routes.Accueil, Routes.AccountCharacteristic, { idTechnique, typePrestation, produit });
  }
};

/** Opens the statements in the tab of the account, so that going back returns to the account. */
export const openStatements = (): void => openInTab(Routes.Accueil, Routes.Documents);
