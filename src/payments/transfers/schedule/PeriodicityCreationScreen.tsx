/*
 * Records the rhythm chosen for a new permanent transfer. The label is used for tracking and the
 * id for the store, which also receives the navigation function.
 */
import { customSlugify } from '@zq/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { useOngoingTransfer } from '../components/useOngoingTransfer';
import { PeriodicitySuccess, type PeriodicityChoice } from './PeriodicitySuccess';

export const PeriodicityCreationScreen = ({ navigation }: { navigation: Navigation }) => {
  const { vupriStore } = useStores();
  useOngoingTransfer();

  const choose = ({ id, label }: PeriodicityChoice) => {
    // The label is turned into a slug for analytics, so rewording a label in `LIST_PERIODICITY`
    // can also change the tracked value.
    trackClickHere('VupriPermanentTransferSelectPeriodicity', {
      periodicity: customSlugify(label),
    });
    vupriStore.setPermanentTransferPeriodicity(id, navigation.navigate);
  };

  return <PeriodicitySuccess onSelect={choose} />;
};
