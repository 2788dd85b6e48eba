/*
 * Shows the label of an account in the header, and follows the account's data as it changes,
 * because the component is an observer.
 */
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { NavigationHeaderTitle } from '@/shared/navigation/header';
import { useAccount } from './useAccount';

type Props = { idTechnique?: string } & Pick<ComponentProps<typeof NavigationHeaderTitle>, 'beside'>;

/** Header title with the name of an account. */
export const AccountHeaderTitle = observer(({ idTechnique, beside }: Props) => {
  const [account] = useAccount(idTechnique);
  const label = RemoteData.isSuccess(account) && account.value?.labelToDisplay;
  // Dots stand in until the account has loaded, after a failure, and for an empty label.
  return <NavigationHeaderTitle beside={beside}>{label || '...'}</NavigationHeaderTitle>;
});
