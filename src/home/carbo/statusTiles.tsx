import { useNavigation } from '@react-navigation/native';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { CarboTile } from './CarboTile';
import { useUpdateCarboStatus } from './useUpdateCarboStatus';

const INVITATION = 'Activez Carbo pour connaître votre impact carbone !';

type Props = { onPress: () => void };
type PartnerProps = Props & {
  /** Address of the partner's page for the customer. */
  redirectTo: string;
};

/** Tile for a customer who uses the service. It shows their footprint and leads to the partner's page. */
export const CarboDynamicTile = ({ score, redirectTo, onPress }: PartnerProps & { score: number }) => {
  const navigation = useNavigation<Navigation>();
  return (
    <CarboTile
      score={score}
      onPress={() => {
        onPress();
        navigation.navigate(Routes.Carbo, { url: redirectTo });
      }}
    />
  );
};

/** Tile for a customer who can activate the service. A press activates it and opens the partner's page. */
export const CarboStaticTile = ({ redirectTo, onPress }: PartnerProps) => {
  const navigation = useNavigation<Navigation>();
  const [updateStatus, isLoading] = useUpdateCarboStatus();
  return (
    <CarboTile
      activationMessage={INVITATION}
      configurationRememberMessage="Pensez à configurer le service"
      isLoading={isLoading}
      onPress={() => {
        onPress();
        void updateStatus(ACTIVE, () => navigation.navigate(Routes.Carbo, { url: redirectTo }));
      }}
    />
  );
};

const ACTIVE = 2;

/** Tile that leads to the bank's page about the service. */
export const CarboActivationTile = ({ onPress }: Props) => {
  const navigation = useNavigation<Navigation>();
  return (
    <CarboTile
      activationMessage={INVITATION}
      onPress={() => {
        onPress();
        navigation.navigate(Routes.MyCarbonFootprint);
      }}
    />
  );
};
