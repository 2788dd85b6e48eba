/*
 * Loads the ceilings of a card and shows them in two sections, payments and withdrawals. A failure
 * gives an item with a retry, and until an answer arrives a loading item takes the room of the
 * future sections. Presses are passed up to the parent through the callbacks in the props.
 */
import { LineSeparator } from '@zq/components';
import { RemoteData, useFocusDataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { SizedLike } from '@/accounts/loading/SizedLike';
import { useStores } from '@/shared/store/access';
import { FailureCardItem, LoadingCardItem } from '../loading/CardItemPlaceholders';
import type { Card, CardAmount, Ceilings, CeilingsAnswer } from '../model';
import { isCardWithdrawalZQ } from '../rules';
import { getServiceDetailParams } from '../services';
import type { Information } from './CardDetailOptions';
import { PaymentCeiling } from './PaymentCeiling';
import { WithdrawalLimit } from './WithdrawalLimit';
import { GERER_MES_PLAFONDS, getPaymentUnderTitle, getWithdrawalWording } from './wording';

type Props = {
  card: Card;
  onPressInfo: (information: Information) => void;
  onPressIncrease: () => void;
  onPressWithdrawalLimit: () => void;
};

/** Ceilings of a card. They load separately, so the rest of the page doesn't depend on them. */
export const CardCeilings = observer((props: Props) => {
  // The card is requested by the parameters from getServiceDetailParams, and the selector keeps
  // just donnees from the answer. The second value repeats the request and serves the failure item
  // below.
  const [ceilings, retry] = useFocusDataStore(
    useStores().plafondCardStore,
    ({ donnees }: CeilingsAnswer) => donnees,
    getServiceDetailParams(props.card),
  );
  if (RemoteData.isFailure(ceilings)) {
    return <FailureCardItem title={GERER_MES_PLAFONDS} onRefresh={retry} />;
  }
  // Whatever is neither a failure nor a success counts as loading. The likeness is built from the
  // same Sections and props as the real content, so a change to Sections carries over to the size
  // of the placeholder.
  return RemoteData.isSuccess(ceilings) ? (
    <Sections {...props} ceilings={ceilings.value} />
  ) : (
    <SizedLike likeness={<Sections {...props} ceilings={USUAL} />}>
      <LoadingCardItem title={GERER_MES_PLAFONDS} />
    </SizedLike>
  );
});

/**
 * Also rendered with the invented ceilings, so it must not assume that they come from the bank.
 * The exceptional payment wording needs a value of exactly true; null or a missing field gives the
 * usual one.
 */
const Sections = ({
  card,
  ceilings,
  onPressInfo,
  onPressIncrease,
  onPressWithdrawalLimit,
}: Props & { ceilings: Ceilings }) => (
  <>
    <PaymentCeiling
      card={card}
      plafondCard={ceilings}
      title={GERER_MES_PLAFONDS}
      underTitleExceptionnal={getPaymentUnderTitle(
        ceilings.capacitePaiementExceptionnel === true,
        ceilings.dateFinCapacitePaiement,
      )}
      onPressInfo={onPressInfo}
      onPressIncrease={onPressIncrease}
    />
    <LineSeparator style={styles.separator} />
    <WithdrawalLimit
      card={card}
      plafondCard={ceilings}
      constants={getWithdrawalWording(ceilings.dateFinCapaciteRetrait, isCardWithdrawalZQ(card.typeCarte.id))}
      onPressWithdrawalLimit={onPressWithdrawalLimit}
    />
  </>
);

/**
 * Shared by all the amounts in USUAL, because what counts there is the room that the text takes.
 */
const amount: CardAmount = {
  valeurMontant: 1000,
  formattedValeurMontant: '1 000,00',
  devise: { id: 'EUR', symbole: '€' },
};

/** Invented ceilings with the fields that most cards have. They give the placeholder its height. */
const USUAL: Ceilings = {
  montantCapacitePaiement: amount,
  montantEncoursPlafondPaiement: amount,
  montantRestantEncoursPlafondPaiement: amount,
  pourcentageRestantAConsommerPaiement: 0,
  dateFinCapacitePaiement: '31/12/2026',
  montantAutorisationRetraitZQ: amount,
  montantRetraitEtranger: amount,
  montantRetraitInterBancaire: amount,
};

const styles = StyleSheet.create({ separator: { marginBottom: 16 } });
