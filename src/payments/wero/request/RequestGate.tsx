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
  /** Title of the page that replaces the step. */
  title: string;
  retryLabel?: string;
  children: ReactElement;
};

/**
 * Shows a step only to customers who may ask for money. The others read why they may not, or set up an
 * account first.
 */
export const RequestGate = observer(({ title, retryLabel, children }: Props) => {
  const [newest, refresh] = useWeroListAccountRequest();
  const openSettings = useSettingsDetour();
  // Looks at the newest answer, because a customer can lose their accounts or the right in the middle of a
  // request.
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

  // The page of a refusal has no button to try again. The next visit does, because the customer's adviser may
  // have lifted the refusal.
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
