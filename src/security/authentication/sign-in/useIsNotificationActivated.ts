import { messaging } from '@zq/platform';
import { useEffect, useRef } from 'react';

/** Returns a ref. Its value becomes true if the system reports that the customer allows notifications. */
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
