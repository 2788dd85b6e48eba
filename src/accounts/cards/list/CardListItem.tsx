/*
 * Shows one card of the list as a tile, followed by a row for its virtual card if it has a usable
 * one. Both rows hand the whole card back to the parent's callbacks, which decide where a press
 * leads.
 */
import { AccountTile, VirtualCardItem, Wrapper, obfuscateAccountNumber } from '@zq/components';
import { TypeCarteDisplayed } from '@/accounts/accountTexts';
import { remoteConfig } from '@/shared/remote-config';
import { CodeTypeDebit, type ListedCard } from '../model';
import { getCardImage } from '../pictures';
import { isCardOpposed } from '../rules';

type Props = {
  item: ListedCard;
  onPressDetailCard: (card: ListedCard) => void;
  onPressVirtualCard: (card: ListedCard) => void;
};

export const CardListItem = ({ item, onPressDetailCard, onPressVirtualCard }: Props) => {
  const isOpposed = isCardOpposed(item);
  // All four conditions must hold. An opposed card gets no virtual row even if it is eligible and
  // enrolled, and its tile then counts as the last item.
  const hasVirtualCard =
    remoteConfig.getBoolean('virtual_card_enabled') &&
    item.eligibleECarteBleue &&
    item.ecarteBleue &&
    !isOpposed;
  // A card without typeDebitId is labelled as immediate debit, because only DEFERRED selects the
  // other text.
  return (
    <Wrapper marginHorizontal kind="small">
      <AccountTile
        iconLeft={getCardImage(item.typeCarte.id, item.codeVisuel)}
        label={item.typeCarte.libelle}
        isNumberFormatted
        numeroCompte={obfuscateAccountNumber(item.numeroCarteLastDigits)}
        numberPrefix="N°"
        numberSuffix={
          item.typeDebitId === CodeTypeDebit.DEFERRED
            ? TypeCarteDisplayed.DEBIT_DIFFEREE
            : TypeCarteDisplayed.DEBIT_IMMEDIAT
        }
        isOpposed={isOpposed}
        isLastItem={!hasVirtualCard}
        onPress={() => onPressDetailCard(item)}
      />
      {hasVirtualCard && <VirtualCardItem withBorderNoMargin onPress={() => onPressVirtualCard(item)} />}
    </Wrapper>
  );
};
