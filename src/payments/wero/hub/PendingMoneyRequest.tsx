/*
 * Turns the state of a remote count into a badge, an error icon, nothing or a spinner. A known
 * number comes first, so it stays visible whatever the state of the request.
 */
import { Badge, Icon, Spinner } from '@zq/components';
import { RemoteData, isConsumedError } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useWeroPendingMoneyRequest } from './useWeroPendingMoneyRequest';

/** Number of requests of money that wait for the customer. */
export const PendingMoneyRequest = observer(() => {
  const [pending] = useWeroPendingMoneyRequest();
  const nbrOperation = RemoteData.getValue(pending)?.nbrOperation;
  // Compares with null, because 0 is a valid count and shows a regular badge.
  if (nbrOperation != null) {
    return (
      <Badge
        count={nbrOperation}
        kind={nbrOperation > 0 ? 'primary' : 'regular'}
        size={BADGE_SIZE}
        placement="relative"
      />
    );
  }
  // Settled without a number: a consumed error shows nothing, anything else the icon.
  if (RemoteData.isSettled(pending)) {
    return RemoteData.isFailure(pending) && isConsumedError(pending.error) ? null : (
      <Icon name="erreur_alerte" size={32} accessibilityLabel="Nombre de demandes indisponible" />
    );
  }
  return <Spinner size="large" style={styles.loading} />;
});

const BADGE_SIZE = 25;

// As high as the number that replaces it, so nothing moves.
const styles = StyleSheet.create({ loading: { height: BADGE_SIZE } });
