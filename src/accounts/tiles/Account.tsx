/*
 * Draws the tile of one account from plain props, with its balance, gauge, suspension note and
 * bank cards. It loads nothing itself: callers such as `ZqAccount` derive the props from an
 * account. An unavailable account takes a separate path and gets a reduced card.
 */
import { AccountTile, Wrapper, type IconSource, type WrapperProps } from '@zq/components';
import { formatDisplayDateFr } from '@zq/core';
import { memo } from 'react';
import { BankCardList } from '@/accounts/cards/BankCardList';
import type { Carte, EtatPrestation, Prestation, PrestationType } from '../prestation';
import { calculSoldeJauge } from '../prestationRules';
import { UnavailableAccountCard } from './UnavailableAccountCard';

export type AccountProps = {
  label: string;
  numeroCompteFormate?: string | null;
  /** Without a currency, no amount is shown. */
  devise?: string;
  /**
   * Null and undefined differ for the gauge: only undefined lets `soldeActuel` take over. The tile
   * shows both as a missing balance.
   */
  soldeTotal?: number | null;
  soldeActuel?: number | null;
  montantPlafond?: number | null;
  plafondDefini?: boolean | null;
  etatPrestation?: EtatPrestation;
  dateSuspension?: Prestation['dateSuspension'];
  cartes?: readonly Carte[] | null;
  typePrestation?: PrestationType;
  icon?: IconSource;
  onPress?: () => void;
  displayAmount?: boolean;
  isDisabled?: boolean;
  /** If false, the cards are hidden. */
  footer?: boolean;
  /** Text of the gauge for screen readers. */
  accessibilityLabel?: string;
  /**
   * True by default, like `isLastItem`, so a tile on its own counts as both ends of its group.
   */
  isFirstItem?: boolean;
  isLastItem?: boolean;
  displayDateActualisation?: boolean;
  dateActualisation?: string;
  /** Space below the tile. Undefined if a frame around the tile adds its own. */
  kind?: WrapperProps['kind'];
  isClosed?: boolean | null;
};

/** Tile of an account, with its cards below. */
export const Account = memo(
  ({
    cartes,
    typePrestation,
    footer = true,
    isFirstItem = true,
    isLastItem = true,
    displayAmount = true,
    isDisabled = false,
    displayDateActualisation = false,
    dateActualisation = '',
    kind,
    isClosed,
    ...account
  }: AccountProps) => {
    // Comes first because it replaces everything else: balance, cards and `onPress` are ignored,
    // and only the label is used.
    if (account.etatPrestation === 'INDISPONIBLE') {
      return <UnavailableAccountCard label={account.label} />;
    }
    const gauge = gaugeOf(account);
    // The gauge is a fraction, so 0.25 is read out as "solde actuel 25.00% du plafond" unless the
    // caller gives its own text. `cartes` must be set for cards to appear, and `footer` can still
    // hide them.
    return (
      <Wrapper kind={kind}>
        <AccountTile
          label={account.label}
          numeroCompte={account.numeroCompteFormate ?? ''}
          isNumberFormatted
          numberPrefix="N°"
          devise={account.devise}
          // A missing balance must not appear as 0.
          soldeTotal={account.soldeTotal ?? null}
          displayAmount={displayAmount}
          hasBoldAmount
          iconLeft={account.icon}
          progressBarValue={gauge}
          progressBarAccessibilityLabel={
            account.accessibilityLabel || `solde actuel ${((gauge ?? 0) * 100).toFixed(2)}% du plafond`
          }
          note={suspensionNoteOf(account)}
          onPress={account.onPress}
          isDisabled={isDisabled}
          isFirstItem={isFirstItem}
          isLastItem={isLastItem}
          isShadowVisible={false}
          displayDateActualisation={displayDateActualisation}
          dateActualisation={dateActualisation}
          isClosed={!!isClosed}
        />
        {footer && cartes && <BankCardList cartes={cartes} typePrestation={typePrestation} />}
      </Wrapper>
    );
  },
);

/** Returns how much of its ceiling an account has reached, or undefined if it has no ceiling. */
const gaugeOf = ({ soldeTotal, soldeActuel, plafondDefini, montantPlafond }: AccountProps) => {
  // A plain `??` would behave differently here: a null total stays null and leads to no gauge,
  // even if `soldeActuel` has a value.
  const solde = soldeTotal === undefined ? soldeActuel : soldeTotal;
  // A balance or ceiling of 0 counts as missing too, so `calculSoldeJauge` gets two non-zero
  // numbers.
  return plafondDefini && solde && montantPlafond ? calculSoldeJauge(solde, montantPlafond) : undefined;
};

/**
 * Needs both the suspended state and a date; otherwise there is no note. The label is put in lower
 * case to fit the sentence, and an empty or missing label becomes "compte".
 */
export const suspensionNoteOf = ({
  label,
  etatPrestation,
  dateSuspension,
}: Partial<Pick<AccountProps, 'label' | 'etatPrestation' | 'dateSuspension'>>) =>
  etatPrestation === 'SUSPENDU' && dateSuspension
    ? `Votre ${label?.toLowerCase() || 'compte'} a été suspendu depuis le ${formatDisplayDateFr(dateSuspension)} car inactif depuis plus de 12 mois`
    : undefined;
