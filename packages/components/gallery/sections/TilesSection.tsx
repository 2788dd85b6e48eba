/*
 * Shows amounts, account tiles, operation tiles, tags and the error and loading tiles. Account and
 * operation samples share one pattern: a complete base object is spread first and a small variant
 * after it, so a variant names only what differs. The rest is written inline, and the sole state
 * is the switch from the error tile to the spinner.
 */
import { useState } from 'react';
import {
  AccountAmount,
  AccountTile,
  OperationTile,
  Paragraph,
  RemoteErrorTile,
  SpinnerTile,
  Tag,
  Tile,
  Wrapper,
  getBankIcon,
  getBankName,
  type AccountTileProps,
  type OperationTileProps,
} from '../../src';
import { Example } from '../Example';

/**
 * Stands in wherever a tile needs a press handler but no effect.
 */
const press = () => undefined;

/**
 * Base for the account tiles. A change here reaches each variant that does not override the same
 * field.
 */
const account: AccountTileProps = {
  label: 'Compte de dépôt',
  devise: 'EUR',
  soldeTotal: 1234.5,
  hasBoldAmount: true,
  numeroCompte: '00012345678',
  numberPrefix: 'N°',
  isNumberFormatted: true,
  onPress: press,
};

/**
 * Each key is the example's title and its React key. Later fields win over the base: 'solde
 * négatif' shows -123456.78 but keeps EUR and 'N°'. An explicit numberPrefix of undefined matters,
 * because spreading copies it over 'N°'; leaving the field out would keep the prefix. For the
 * external account, icon and accessibility label are looked up with the same argument, and the two
 * must stay in step.
 */
const accounts: Record<string, AccountTileProps> = {
  'compte courant': {},
  'solde négatif': {
    soldeTotal: -123456.78,
    displayDateActualisation: true,
    dateActualisation: 'au 12/03/2026',
  },
  'en cours de traitement': { soldeTotal: null },
  'solde instantané': { displayInstantBalance: true, instantBalance: 1100 },
  'libellé long': { label: 'Compte joint de Monsieur et Madame Moreau-Lefèvre', soldeTotal: 1234567.89 },
  clôturé: { isClosed: true, soldeTotal: 0 },
  'suspendu, sans montant': { isDisabled: true, note: 'Ce compte est suspendu. Contactez votre conseiller.' },
  'désactivé, avec montant': { isDisabled: true, allowMontantOnTile: true },
  carte: {
    label: 'Carte Premier',
    iconLeft: 'ico_cartes_active',
    isOpposed: true,
    numberPrefix: undefined,
    numberSuffix: 'Débit différé',
    additionnalLabel: 'Bloquée',
    additionnalLabelColor: 'alert',
    encoursCarteEcheance: { date: '31/03/2026', montant: -230.4 },
  },
  'avec plafond': {
    progressBarValue: 0.4,
    progressBarAccessibilityLabel: '40 % du plafond',
    note: 'Plafond : 22 950 €',
  },
  'carte en opposition': {
    label: 'Carte Classique',
    kindTitle: 'section',
    iconLeft: 'ico_cartes_active',
    isOpposed: true,
    opposedKind: 'secondary',
    maskNumber: true,
    numberPrefix: undefined,
    numberSuffix: 'Débit immédiat',
    additionnalLabel: 'En opposition',
    displayAmount: false,
  },
  'compte externe': {
    label: 'Livret A',
    iconLeft: getBankIcon(30002),
    iconLeftAccessibilityLabel: getBankName(30002),
    isNumberFormatted: false,
    numberPrefix: undefined,
    displayDateActualisation: true,
    dateActualisation: 'au 12/03/2026',
  },
  'sélecteur de compte': { iconRight: 'ico_chevron_down', animatedRightIcon: true },
};

/**
 * Base for the operation tiles, a debit of 12 euros. It has no first, last or checked flag, so
 * those come from the variants.
 */
const operation: OperationTileProps = {
  label: 'CARTE X1234 12/03 BOULANGERIE',
  amount: -12,
  currency: 'EUR',
  icon: 'ico_cartes_active',
  isShadowVisible: false,
  onPressOperation: press,
};

/**
 * Variants in display order: the first carries isFirstItem and the last isLastItem, so a new entry
 * belongs between them. The second replaces label and amount with long and positive ones, and the
 * last two differ in isChecked and isLastItem.
 */
const operations: OperationTileProps[] = [
  { isFirstItem: true },
  {
    label: 'VIREMENT RECU CAMILLE MOREAU REF 20260312 LOYER DU MOIS DE MARS ET CHARGES DU TRIMESTRE',
    amount: 1234.5,
    iconBadge: 'input-valid',
    displayIconBadge: true,
  },
  { disabled: true },
  { isPointingOperationModeEnabled: true, isOperationCategorisable: true },
  { isPointingOperationModeEnabled: true, isOperationCategorisable: true, isChecked: true, isLastItem: true },
];

/**
 * The three Tile samples form one group: the first is not last, the middle is neither first nor
 * last, and the third is not first. Operation tiles use their index as key, which suits a constant
 * list whose entries carry no identifier.
 */
export const TilesSection = () => {
  // Starts false, showing the error tile. Its refresh sets true and swaps in the spinner, which
  // stays until the section is mounted again, as no load runs behind it.
  const [isLoading, setIsLoading] = useState(false);
  return (
    <Wrapper marginVertical>
      <Example name="AccountAmount">
        {[1234.5, -12, null].map((amount) => (
          <AccountAmount key={amount} amount={amount} hasPositiveSymbol />
        ))}
        <AccountAmount amount={99.9} currency="GBP" isBold />
      </Example>
      <Example name="Tile">
        <Tile isLastItem={false} onPress={press}>
          <Paragraph>Première</Paragraph>
        </Tile>
        <Tile isFirstItem={false} isLastItem={false} disabled onPress={press}>
          <Paragraph>Désactivée</Paragraph>
        </Tile>
        <Tile isFirstItem={false} kindColor="primary">
          <Paragraph kindColor="reverse">Dernière</Paragraph>
        </Tile>
      </Example>
      {Object.entries(accounts).map(([name, props]) => (
        <Example key={name} name={`AccountTile ${name}`}>
          <AccountTile {...account} {...props} />
        </Example>
      ))}
      <Example name="OperationTile">
        {operations.map((props, index) => (
          <OperationTile key={index} {...operation} {...props} />
        ))}
      </Example>
      <Example name="Tag">
        <Tag>Nouveau</Tag>
        <Tag outline tagcolor="transparent" kind="tiny">
          Clôturé
        </Tag>
      </Example>
      <Example name="RemoteErrorTile, SpinnerTile">
        {isLoading ? <SpinnerTile /> : <RemoteErrorTile onRefresh={() => setIsLoading(true)} />}
        <SpinnerTile />
      </Example>
    </Wrapper>
  );
};
