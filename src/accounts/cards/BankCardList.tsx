import { View } from 'react-native';
import type { Carte, PrestationType } from '../prestation';
import { trackClickHere } from '../trackClickHere';
import { BankCardItem } from './BankCardItem';
import { navigateToCardDetail } from './cardNavigation';

type Props = { cartes: readonly Carte[]; typePrestation?: PrestationType };

/** The cards below their account. */
export const BankCardList = ({ cartes, typePrestation }: Props) =>
  cartes.length > 0 && (
    <View>
      {cartes.map((carte, index) => (
        <BankCardItem
          key={carte.id}
          carte={carte}
          onPress={carte.carteDebitDiffere ? undefined : () => openCard(carte, typePrestation)}
          isLastItem={index === cartes.length - 1}
          isShadowVisible={false}
        />
      ))}
    </View>
  );

const openCard = (carte: Carte, typePrestation?: PrestationType) => {
  trackClickHere('DeferredCard');
  navigateToCardDetail(carte, typePrestation, carte.etatCarte !== 'INDISPONIBLE');
};
