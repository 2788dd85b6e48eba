import { useModalContext } from '@zq/components';
import { useEffect, useEffectEvent } from 'react';

type Props = { isVisible: boolean; onUserClose: () => void };

/** Says that there is nothing to choose from. It stands in the one modal host, not in its place. */
export const AccountModalInfo = ({ isVisible, onUserClose }: Props) => {
  const { setModalSettings } = useModalContext();
  const show = useEffectEvent(() =>
    setModalSettings({
      ...NOTICE,
      modalProps: { isVisible },
      modalChildren: 'Vous ne possédez aucun compte consultable',
      contentProps: {
        primaryButton: { text: 'Fermer', onPress: onUserClose },
        isCloseIconHidden: true,
      },
      onUserClose,
    }),
  );
  useEffect(() => show(), [isVisible]);
  // Whoever leaves by another way has nothing to close elsewhere.
  useEffect(
    () => () => setModalSettings({ ...NOTICE, modalProps: { isVisible: false } }),
    [setModalSettings],
  );
  return null;
};

const NOTICE = { uniqueID: 'PRI_AccountModalInfo', modalKind: 'info' } as const;
