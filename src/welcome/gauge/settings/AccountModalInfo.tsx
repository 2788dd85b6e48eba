import { Modal } from '@zq/components';
import { useEffect, useEffectEvent } from 'react';

type Props = { isVisible: boolean; onUserClose: () => void };

/**
 * Message that there is no account to choose from. The shared modal host draws it, so this component renders
 * nothing itself.
 */
export const AccountModalInfo = ({ isVisible, onUserClose }: Props) => {
  const show = useEffectEvent(() =>
    Modal.show({
      uniqueID: ID,
      modalKind: 'info',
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
  // Closes the message if the customer leaves the screen without closing it.
  useEffect(() => () => Modal.close(ID), []);
  return null;
};

const ID = 'PRI_AccountModalInfo';
