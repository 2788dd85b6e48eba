/*
 * Confirms a request through `TunnelSuccess`. The route may come without params, and
 * `idP2pRequest` is then undefined.
 */
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { TunnelSuccess } from '../components/TunnelSuccess';

export const WeroRequestSuccessScreen = ({ route }: ScreenProps<'WeroRequestSuccess'>) => (
  <TunnelSuccess
    tunnel={useStores().weroRequestStore}
    title="Demande d'argent envoyée"
    text="Votre destinataire recevra votre demande dans quelques instants."
    page={REQUEST}
    idP2pRequest={route.params?.idP2pRequest}
  />
);

/**
 * Can stand below the component because it is read only on render, after the module has loaded.
 */
const REQUEST = {
  button: 'Voir la demande',
  eventName: 'clic-sur-voir-la-demande',
  route: Routes.WeroOperationsRequest,
};
