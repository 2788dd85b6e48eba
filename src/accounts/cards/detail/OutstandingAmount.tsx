/*
 * Shows the running amount of a card as an account tile, built only from the card that the caller
 * passes in. A card without montantEncours still gets its tile, with no total or currency, and the
 * tile receives a press handler only if the caller gives one.
 */
import { AccountTile, Wrapper } from '@zq/components';
import { ENCOURS_CARTE, getJourEcheanceInfo } from '../labels';
import type { Card } from '../model';
import { getCardImage } from '../pictures';

type Props = { card: Card; onPressOperationDetail?: (card: Card) => void };

/** Amount that the card debits at the end of its month. */
export const OutstandingAmount = ({ card, onPressOperationDetail }: Props) => (
  <Wrapper marginHorizontal>
    <AccountTile
      iconLeft={getCardImage(card.typeCarte.id, card.codeVisuel)}
      label={ENCOURS_CARTE}
      numeroCompte={getJourEcheanceInfo(card.jourEcheance)}
      kindNumCompte="caption"
      displayAmount
      hasBoldAmount
      soldeTotal={card.montantEncours?.valeurMontant}
      devise={card.montantEncours?.devise.id}
      onPress={onPressOperationDetail && (() => onPressOperationDetail(card))}
    />
  </Wrapper>
);
