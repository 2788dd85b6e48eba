import { useFocusEffect } from '@react-navigation/native';
import { RemoteData, parseHtml } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback, type ReactElement } from 'react';
import { useKeptOnceLoaded } from '@/payments/common/useKeptOnceLoaded';
import { RemotePart } from '../components/RemotePart';
import { TunnelPage } from '../components/TunnelPage';
import { hasWeroReason } from '../services/errors';
import { useSettingsDetour } from '../useSettingsDetour';
import { useWeroListAccountRequest } from './useWeroListAccountRequest';
import { WeroRequestFailedScreen } from './WeroRequestFailedScreen';

type Props = {
  /** Above whatever takes the place of the step. */
  title: string;
  retryLabel?: string;
  /** The step itself. */
  children: ReactElement;
};

/** Lets those ask for money who may: the others set Wero up first, or learn why they may not. */
export const RequestGate = observer(({ title, retryLabel, children }: Props) => {
  const [newest, refresh] = useWeroListAccountRequest();
  const openSettings = useSettingsDetour();
  // Customers can take their accounts out of Wero, or lose the right to ask, in the middle of a request.
  const error = RemoteData.isFailure(newest) ? newest.error : undefined;
  const needsSettings = hasWeroReason(error, 'err_func_109', 'err_func_110');
  const isRefused = hasWeroReason(error, 'err_func_010', 'err_func_011', 'err_func_012');
  const accounts = useKeptOnceLoaded(newest, isRefused);

  useFocusEffect(
    useCallback(() => {
      if (needsSettings) {
        openSettings();
      }
    }, [needsSettings, openSettings]),
  );

  // A refusal has no button to ask again, and the customer's adviser may lift it: the next visit does.
  useFocusEffect(
    useCallback(
      () => () => {
        if (isRefused) {
          refresh();
        }
      },
      [isRefused, refresh],
    ),
  );

  if (RemoteData.isSuccess(accounts)) {
    return children;
  }
  return (
    <TunnelPage title={title}>
      {isRefused ? (
        <WeroRequestFailedScreen message={parseHtml(error.userFriendlyMessage).text} />
      ) : (
        <RemotePart data={accounts} retryLabel={retryLabel} onRetry={refresh}>
          {() => null}
        </RemotePart>
      )}
    </TunnelPage>
  );
});
