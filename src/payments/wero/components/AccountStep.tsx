/*
 * Lets `RemotePart` stand in for the list until the accounts have loaded, then shows the list. A
 * press is first reported to analytics and then passed to the caller, who decides what follows.
 * The entry type is generic, so `onChoose` returns the same kind of entry that `accounts` brought
 * in.
 */
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useStores } from '@/shared/store/access';
import type { WeroAccountEntry } from '../accountEntries';
import { wayOf } from '../stepEvent';
import { sendTrackClick } from '../tracking';
import { useStepEvent } from '../useStepEvent';
import { RemotePart } from './RemotePart';
import { TunnelPage } from './TunnelPage';
import { WeroAccountList } from './WeroAccountList';

type Props<Entry> = {
  title: string;
  accounts: RemoteData<{ accountList: Entry[] }>;
  hasOtherAccounts: boolean;
  onRetry: () => void;
  onOtherAccount: () => void;
  onChoose: (entry: Entry) => void;
};

/** Step in which the customer chooses the account that pays, or that receives the money. */
export const AccountStep = observer(
  <Entry extends WeroAccountEntry>({
    title,
    accounts,
    hasOtherAccounts,
    onRetry,
    onOtherAccount,
    onChoose,
  }: Props<Entry>) => {
    const { weroStore } = useStores();
    useStepEvent('WeroAccount');

    // Reads the store at the moment of the press, not when the screen is drawn.
    const track = (eventName: string) =>
      sendTrackClick('ClickWeroAccount', { eventName, ...wayOf(weroStore) });

    // A success never enters this branch, so the child function has nothing to draw.
    if (!RemoteData.isSuccess(accounts)) {
      return (
        <TunnelPage title={title}>
          <RemotePart data={accounts} onRetry={onRetry}>
            {() => null}
          </RemotePart>
        </TunnelPage>
      );
    }
    return (
      <WeroAccountList
        data={accounts.value.accountList}
        headerTitle={title}
        hasOtherAccounts={hasOtherAccounts}
        footerButtonLabel="Sélectionner un autre compte"
        onEnrollAccount={() => {
          // Comes before the callback, so the event describes the store as it was before the
          // caller can change it.
          track('selectionner-un-autre-compte');
          onOtherAccount();
        }}
        onAccountPress={(entry) => {
          track('clic-sur-un-compte');
          onChoose(entry);
        }}
      />
    );
  },
);
