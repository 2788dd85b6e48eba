/*
 * Edits the optional message of a payment: the step starts from the stored message, and saving
 * replaces it before the navigation goes on.
 */
import { observer } from 'mobx-react-lite';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { MessageStep } from '../components/MessageStep';

export const WeroMessageScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { weroTransferStore } = useStores();
  return (
    <MessageStep
      message={weroTransferStore.weroMessage}
      onSave={(weroMessage) => weroTransferStore.setItems({ weroMessage }, navigation.navigate)}
    />
  );
});
