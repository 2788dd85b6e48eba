import { messaging } from '@zq/platform';
import { useEffect, useRef } from 'react';

/** In `current`, once the system has answered: whether the customer lets notifications appear somewhere. */
export const useIsNotificationActivated = () => {
  const isActivated = useRef(false);
  useEffect(() => {
    messaging
      .getPermissions()
      .then((permissions) => {
        isActivated.current = Object.values(permissions).some(Boolean);
      })
      .catch(() => {});
  }, []);
  return isActivated;
};
