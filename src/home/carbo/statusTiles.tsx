import { useNavigation } from '@react-navigation/native';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { CarboTile } from './CarboTile';
import { useUpdateCarboStatus } from './useUpdateCarboStatus';

const INVITATION = 'Activez Carbo pour connaître votre impact carbone !';

type Props = { onPress: () => void };
type PartnerProps = Props & {
  /** The partner's page about the customer. */
  redirectTo: string;
};

/** The service runs. */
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

/** The service waits to be asked for, which a press does. */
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

/** The bank's page tells of the service. */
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
