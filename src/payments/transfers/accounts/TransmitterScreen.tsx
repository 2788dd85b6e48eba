import { Page } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { useReplaceScreen } from '@/payments/common/useReplaceScreen';
import type { Routes, ScreenProps } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { TransmitterList } from './TransmitterList';
import { useFetchAccounts } from './useFetchAccounts';
import { useFocusNavigationId } from './useFocusNavigationId';

type Props = Pick<ScreenProps<typeof Routes.SelectTransferSource>, 'navigation'>;

/** Which account pays. */
export const TransmitterScreen = observer(({ navigation }: Props) => {
  const { vupriStore } = useStores();
  const replace = useReplaceScreen();
  useFetchAccounts();
  useFocusNavigationId(
    useCallback(
      (id, iban) => {
        if (iban) {
          // Counts once: whoever comes back may have chosen somebody else since.
          navigation.setParams({ iban: undefined });
          vupriStore.editSelectedBeneficiaireByIban(iban, replace);
        } else if (id) {
          vupriStore.resetTransferWizard();
          vupriStore.editSelectedBeneficiaireIdPrestation(id);
        } else {
          vupriStore.resetSelectedBeneficiaireIdPrestation();
        }
      },
      [navigation, replace, vupriStore],
    ),
  );
  return (
    <Page>
      <TransmitterList showAccountBalance />
    </Page>
  );
});
