/*
 * Shows the section with the waiting requests of money and the button to all operations.
 * Navigation is left to the parent. The callback for `useArrival` returns the reset function
 * instead of calling it, so the reset happens on leaving and not on arrival.
 */
import { Button, ButtonLabel, Wrapper } from '@zq/components';
import { useCallback } from 'react';
import { useArrival } from '@/shared/presence/useArrival';
import { useStores } from '@/shared/store/access';
import { HubSection } from './HubSection';
import { PendingMoneyRequest } from './PendingMoneyRequest';
import { WeroHubTile } from './WeroHubTile';

type Props = { onPressOperation: () => void; onPressPendingMoneyRequest: () => void };

/**
 * Serves as both the visible text and the accessibility label, so the two can't drift apart.
 */
const ALL = 'Voir toutes les opérations';

export const WeroHubOperations = ({ onPressOperation, onPressPendingMoneyRequest }: Props) => {
  const rootStore = useStores();
  // Clears the number of waiting requests when the customer leaves. The next visit then loads it again, but
  // only once.
  useArrival(useCallback(() => rootStore.resetPendingMoney, [rootStore]));
  return (
    <HubSection name="WeroOperation" title="Mes opérations Wero">
      <WeroHubTile
        leftElement={<PendingMoneyRequest />}
        subTitle="Demandes d'argent en attente"
        onPress={onPressPendingMoneyRequest}
      />
      <Wrapper kind="large" marginHorizontal>
        <Button kind="dark-outline" stretch accessibilityLabel={ALL} onPress={onPressOperation}>
          <ButtonLabel>{ALL}</ButtonLabel>
        </Button>
      </Wrapper>
    </HubSection>
  );
};
