/*
 * Lets the customer creating a permanent transfer leave it open-ended or go on to pick an end
 * date. The open-ended answer goes to the store with the navigation function, while the other just
 * opens the date step.
 */
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { useOngoingTransfer } from '../components/useOngoingTransfer';
import { EndDateOptionsSuccess } from './EndDateOptionsSuccess';

export const EndDateOptionsCreationScreen = ({ navigation }: { navigation: Navigation }) => {
  const { vupriStore } = useStores();
  useOngoingTransfer();
  // Returns a handler instead of acting at once, so it can be called during rendering. The click
  // is tracked before `lead` runs, since `lead` can take the customer to another screen.
  const choose = (optionType: string, lead: () => void) => () => {
    trackClickHere('VupriPermanentTransferSelectFinalOption', {
      optionType,
    });
    lead();
  };
  return (
    <EndDateOptionsSuccess
      onPressUntilFurtherNotice={choose('jusqu-a-nouvel-ordre', () =>
        vupriStore.setUntilFurtherNoticeOption(navigation.navigate),
      )}
      onChooseEndDate={choose('choix-date-fin', () =>
        navigation.navigate(Routes.CreatePermanentTransferEndDate),
      )}
    />
  );
};
