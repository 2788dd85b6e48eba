/*
 * Shows the accounts of one family and reports to the caller whether they could be loaded. The
 * selector for the family runs on the shared list of accounts; its result feeds both the display
 * and the reports. Once loaded, an empty family gives a message, any other gives the sections
 * followed by `children`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { RemoteContent } from '@zq/components';
import { RemoteData } from '@zq/core';
import { useLatest } from '@zq/platform';
import { observer } from 'mobx-react-lite';
import { useCallback, type ReactElement, type ReactNode } from 'react';
import { getIconAndTextByAccountType } from '../emptyAccounts';
import { EmptyListMessage } from '../EmptyListMessage';
import { KeptRoom } from '../loading/KeptRoom';
import { LoadingAccount, LoadingAccountWithCards } from '../loading/placeholders';
import type { AccountsListAnswer, PrestationType, SyntheseProduit as Synthese } from '../prestation';
import { selectIsPrivateBank, selectSyntheseParGroupeProduit, selectSyntheseProduit } from '../selectors';
import { AccountSections } from '../tiles/AccountSections';
import { useAccounts } from '../useAccounts';

type Reports = {
  onSuccess?: () => void;
  /** Receives the name of the error and the bank's reason. */
  onFailure?: (name: string, raison: string) => void;
};

type Props = Reports & {
  prestationType: PrestationType;
  /** Shown below the accounts. */
  children?: ReactNode;
  trackClick?: () => void;
  /** Replaces the message for a customer without such accounts. Receives the usual message. */
  renderEmpty?: (message: ReactElement) => ReactNode;
};

/** List of the customer's accounts of one family. */
export const SyntheseProduit = observer(({ prestationType, ...props }: Props) => {
  // Depends on the family alone, so the selection is computed again only when the family or the
  // list changes. Without `useCallback`, each render would pass a new selector, and a fresh result
  // could trigger the reports again.
  const select = useCallback(
    (answer: AccountsListAnswer) =>
      selectSyntheseProduit(prestationType)(
        selectSyntheseParGroupeProduit(answer),
        selectIsPrivateBank(answer),
      ),
    [prestationType],
  );
  const [synthese, reload] = useAccounts(select);
  // Must stay above the JSX and outside any condition, as it is a hook. It receives all the props
  // but reads only the two callbacks.
  useReportOnFocus(synthese, props);

  return (
    <KeptRoom isLoading={!RemoteData.isSettled(synthese)}>
      <RemoteContent
        data={synthese}
        reload={reload}
        Loading={prestationType === 'COMPTE_A_VUE' ? LoadingAccountWithCards : LoadingAccount}
      >
        {(value) => <SyntheseProduitSuccess {...props} prestationType={prestationType} synthese={value} />}
      </RemoteContent>
    </KeptRoom>
  );
});

const SyntheseProduitSuccess = ({
  synthese: { prestations },
  prestationType,
  trackClick,
  renderEmpty = (message) => message,
  children,
}: Props & { synthese: Synthese }) => {
  // Returns before `children`, so an empty family shows the message alone. A caller that wants
  // more there has to add it through `renderEmpty`.
  if (prestations.length === 0) {
    const { iconNotEnoughMoney, textNotEnoughMoney } = getIconAndTextByAccountType(prestationType);
    return renderEmpty(<EmptyListMessage icon={iconNotEnoughMoney} paragraph={textNotEnoughMoney} />);
  }
  return (
    <>
      <AccountSections prestations={prestations} trackClick={trackClick} />
      {children}
    </>
  );
};

/** Reports the outcome when it arrives, and again each time the customer returns to the screen. */
const useReportOnFocus = (data: RemoteData<unknown>, reports: Reports) => {
  // The callbacks are read through a ref, so a parent that passes new functions on each render
  // doesn't cause a second report.
  const latest = useLatest(reports);
  useFocusEffect(
    useCallback(() => {
      // Data that has neither succeeded nor failed reports nothing; the effect runs again when
      // `data` changes.
      if (RemoteData.isSuccess(data)) {
        latest.current.onSuccess?.();
      } else if (RemoteData.isFailure(data)) {
        latest.current.onFailure?.(data.error.name, raisonOf(data.error));
      }
    }, [data, latest]),
  );
};

/**
 * Not every error carries a `raison`. A numeric one such as 42 is reported as "42".
 */
const raisonOf = (error: Error) => ('raison' in error ? String(error.raison) : '');
