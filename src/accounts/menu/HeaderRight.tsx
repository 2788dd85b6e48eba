/*
 * Shows a spinner until the account is settled, then a button that opens its menu, or nothing if
 * there is no account to act on. A press opens the menu first and then sends two reports, one for
 * the menu as a screen and one for the click. The type of account in the props serves the click
 * report alone.
 */
import { customSlugify } from '@zq/analytics';
import { Spinner, useModalContext } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { AnalyticsService } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { ContextMenuButton, openContextMenu } from '@/web/webview/ContextMenu';
import type { Prestation } from '../prestation';
import { useAccount } from '../useAccount';
import { OperationsDetailContextMenu } from './OperationsDetailContextMenu';
import { getOperationsPageName } from './trackContextMenuButtonClick';

type Props = { idTechnique?: string; typePrestation?: string };

/** Button that opens the menu of the account on the screen. */
export const HeaderRight = observer(({ idTechnique, typePrestation }: Props) => {
  const [account] = useAccount(idTechnique);
  const { closeModal } = useModalContext();

  // Takes the account as an argument, so that the menu gets one that surely exists and acts on the
  // account that was shown at the press.
  const openMenu = (shown: Prestation) => {
    const pageName = getOperationsPageName();
    openContextMenu(
      'PRI_OperationsDetailContextMenu',
      <OperationsDetailContextMenu account={shown} onRequestClose={closeModal} />,
    );
    // Both reports are sent without waiting, so a slow one doesn't hold up the menu.
    void AnalyticsService.trackScreen('OperationsListContextMenu', { page_name: pageName });
    // Reports always name `OperationsDetail`, even if the button is on another screen.
    void AnalyticsService.trackClick('OperationsListContextMenuBurger', Routes.OperationsDetail, {
      pageName,
      typeCompte: customSlugify(typePrestation),
    });
  };

  if (!RemoteData.isSettled(account)) {
    return <Spinner kind="secondary" />;
  }
  // A settled request may still have brought no account, for example after a failure. The menu
  // would have nothing to act on, so the button is left out.
  const shown = RemoteData.getValue(account);
  return shown ? <ContextMenuButton onPress={() => openMenu(shown)} /> : null;
});
