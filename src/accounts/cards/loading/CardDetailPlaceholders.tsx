import { CardDetailLoading, RemoteCommonError, SkeletonPlayer, Wrapper } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { CardHeaderMain, CardHeaderMainAccount } from '../detail/CardHeader';
import type { NamedCard } from '../model';
import { PriTitlesAnimation } from './skeletons';

const LoadingCardHeader = ({ onBackPress }: { onBackPress?: () => void }) => (
  <CardHeaderMain onBackPress={onBackPress}>
    <SkeletonPlayer source={PriTitlesAnimation} style={styles.titles} />
  </CardHeaderMain>
);

type Props = {
  /** Fields of the card that the previous screen has passed. */
  carteNav?: NamedCard;
  onBackPress?: () => void;
  onAccountPress: (card: NamedCard) => void;
};

/**
 * Placeholder for a card's page. The header appears at once if the previous screen has passed enough fields.
 */
export const LoadingCardDetail = ({ carteNav, onBackPress, onAccountPress }: Props) => (
  <>
    {carteNav && isNamed(carteNav) ? (
      <CardHeaderMain onBackPress={onBackPress}>
        <CardHeaderMainAccount card={carteNav} onAccountPress={onAccountPress} />
      </CardHeaderMain>
    ) : (
      <LoadingCardHeader onBackPress={onBackPress} />
    )}
    <View style={styles.overlapping}>
      <CardDetailLoading />
    </View>
  </>
);

const isNamed = ({ typeCarte, numeroCompteLastDigits, typeDebitId }: NamedCard) =>
  Boolean(typeCarte?.libelle && numeroCompteLastDigits && typeDebitId);

export const FailureCardDetail = ({
  onRefresh,
  onBackPress,
}: {
  onRefresh: () => void;
  onBackPress?: () => void;
}) => (
  <>
    <Wrapper kind="regular">
      <LoadingCardHeader onBackPress={onBackPress} />
    </Wrapper>
    <RemoteCommonError message="Momentanément indisponible" onPress={onRefresh} />
  </>
);

const styles = StyleSheet.create({
  // Higher than the middle of the band, because the picture overlaps its lower part.
  titles: { width: 150, height: 74, top: -20 },
  overlapping: { marginTop: -70 },
});
