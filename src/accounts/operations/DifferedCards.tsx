/*
 * Shows an account's cards that have `carteDebitDiffere` set, under a title, and renders no view
 * if there are none.
 */
import { ShadowWrapper, Title, Wrapper } from '@zq/components';
import { BankCardList } from '@/accounts/cards/BankCardList';
import type { Prestation } from '@/accounts/prestation';

/** Cards with deferred debit, with the amount of their next debit. */
export const DifferedCards = ({ account }: { account?: Prestation }) => {
  const cartes = differedCardsOf(account);
  return (
    cartes.length > 0 && (
      <>
        <Wrapper marginHorizontal={8} marginVertical>
          <Title kind="semi">Encours cartes</Title>
        </Wrapper>
        <ShadowWrapper marginHorizontal={8} kind="regular">
          <BankCardList cartes={cartes} typePrestation={account?.typePrestation} />
        </ShadowWrapper>
      </>
    )
  );
};

/**
 * A missing account or one without `cartes` gives an empty array, so callers can read its `length`
 * without a check.
 */
export const differedCardsOf = (account?: Prestation) =>
  (account?.cartes ?? []).filter(({ carteDebitDiffere }) => carteDebitDiffere);
