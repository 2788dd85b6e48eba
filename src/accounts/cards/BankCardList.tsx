/*
 * Draws the cards of an account as rows and decides where a press leads. The type of the account
 * isn't used for drawing; it only travels along with the press to the next screen. An empty list
 * draws nothing.
 */
import { View } from 'react-native';
import type { Carte, PrestationType } from '@/accounts/prestation';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { BankCardItem } from './BankCardItem';
import { isAvailable, navigateToCardDetail } from './cardNavigation';
import { openOutstanding } from './outstanding/openOutstanding';

type Props = { cartes: readonly Carte[]; typePrestation?: PrestationType };

/** Rows for the cards of an account. */
export const BankCardList = ({ cartes, typePrestation }: Props) =>
  cartes.length > 0 && (
    <View>
      {cartes.map((carte, index) => (
        <BankCardItem
          key={carte.id ?? index}
          carte={carte}
          onPress={() => openCard(carte, typePrestation)}
          isLastItem={index === cartes.length - 1}
          isShadowVisible={false}
        />
      ))}
    </View>
  );

/**
 * A card with deferred debit leads to its outstanding amount, any other card to its details. The
 * press doesn't wait for openOutstanding to finish.
 */
const openCard = (carte: Carte, typePrestation?: PrestationType) => {
  trackClickHere('DeferredCard');
  if (carte.carteDebitDiffere) {
    void openOutstanding(carte, typePrestation);
  } else {
    navigateToCardDetail(carte, typePrestation, isAvailable(carte));
  }
};
