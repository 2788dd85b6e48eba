import { Toast } from '@zq/components';
import { isIOS, statusBarHeight, useIsDecisionInFront } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStores } from '@/shared/store/access';

const OUT_OF_VIEW = 140;
const PLAIN_STATUS_BAR = 20;
const hasNotch = isIOS && statusBarHeight > PLAIN_STATUS_BAR;
const SHOWN_ABOVE = 75;

/** Message with the date of the customer's last connection. It shows once after a sign-in. */
export const LastConnectionToast = observer(() => {
  const { lastCnxStore } = useStores();
  // The tabs are above the bottom inset, and the message must be above the tabs.
  const { bottom } = useSafeAreaInsets();
  // True while the customer has something to decide. The message would cover the buttons,
  // so it shows afterwards.
  const isWaiting = useIsDecisionInFront();
  const { isShowing, lastConnexionDate } = lastCnxStore;
  if (!isShowing || lastConnexionDate === null || isWaiting) {
    return null;
  }
  return (
    <Toast
      isVisible
      message={`Dernière connexion depuis le service mobile\nle ${lastConnexionDate}`}
      defaultPosition={OUT_OF_VIEW}
      toValue={SHOWN_ABOVE + (hasNotch ? statusBarHeight : bottom)}
      onEnd={() => {
        lastCnxStore.hideToast();
        lastCnxStore.clear();
      }}
    />
  );
});
