import { useFocusEffect } from '@react-navigation/native';
import { Button, ButtonLabel, Wrapper } from '@zq/components';
import { useCallback } from 'react';
import { useIsAtStep } from '@/shared/presence/useIsAtStep';
import { useStores } from '@/shared/store/access';
import { HubSection } from './HubSection';
import { PendingMoneyRequest } from './PendingMoneyRequest';
import { WeroHubTile } from './WeroHubTile';

type Props = { onPressOperation: () => void; onPressPendingMoneyRequest: () => void };

const ALL = 'Voir toutes les opérations';

export const WeroHubOperations = ({ onPressOperation, onPressPendingMoneyRequest }: Props) => {
  useForgetCountOnLeaving();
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

/** Each visit asks how many there are, and asks once. A sign-in that the question itself calls for is no leaving. */
const useForgetCountOnLeaving = () => {
  const rootStore = useStores();
  const isAtStep = useIsAtStep();
  useFocusEffect(
    useCallback(
      () => () => {
        if (!isAtStep()) {
          rootStore.resetPendingMoney();
        }
      },
      [rootStore, isAtStep],
    ),
  );
};
