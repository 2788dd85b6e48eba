/*
 * Confirms a sent payment and passes on the identifier from the route parameters, which may be
 * absent.
 */
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { TunnelSuccess } from '../components/TunnelSuccess';

export const WeroTransferSuccessScreen = ({ route }: ScreenProps<'WeroTransferSuccess'>) => (
  <TunnelSuccess
    tunnel={useStores().weroTransferStore}
    title="Paiement envoyé"
    text="Votre destinataire recevra votre virement dans quelques instants."
    page={PAYMENT}
    idP2pRequest={route.params?.idP2pRequest}
  />
);

/**
 * Kept outside the component, so each render passes the same object.
 */
const PAYMENT = {
  button: 'Voir le paiement',
  eventName: 'clic-sur-voir-le-paiement',
  route: Routes.WeroOperationsTransfer,
};
