import { Badge, Icon, Spinner } from '@zq/components';
import { RemoteData, isConsumedError } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useWeroPendingMoneyRequest } from './useWeroPendingMoneyRequest';

/** How many requests of money wait for the customer. */
export const PendingMoneyRequest = observer(() => {
  const [pending] = useWeroPendingMoneyRequest();
  if (RemoteData.isSuccess(pending)) {
    const { nbrOperation } = pending.value;
    return (
      <Badge
        count={nbrOperation}
        kind={nbrOperation > 0 ? 'primary' : 'regular'}
        size={25}
        placement="relative"
      />
    );
  }
  if (RemoteData.isFailure(pending)) {
    return isConsumedError(pending.error) ? null : (
      <Icon name="erreur_alerte" size={32} accessibilityLabel="Nombre de demandes indisponible" />
    );
  }
  return <Spinner size="large" />;
});
