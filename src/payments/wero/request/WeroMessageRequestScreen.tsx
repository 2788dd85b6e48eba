/*
 * Edits the message of a request: `MessageStep` starts from the stored text, and saving passes the
 * new text to `setItems` together with `navigation.navigate`.
 */
import { observer } from 'mobx-react-lite';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { MessageStep } from '../components/MessageStep';

export const WeroMessageRequestScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { weroRequestStore } = useStores();
  return (
    <MessageStep
      message={weroRequestStore.weroMessage}
      onSave={(weroMessage) => weroRequestStore.setItems({ weroMessage }, navigation.navigate)}
    />
  );
});
