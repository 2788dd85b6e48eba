import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ToastLayout, type ToastType } from './ToastLayout';

export type ToastSettings = {
  position?: 'bottom' | 'top';
  bottomOffset?: number;
  topOffset?: number;
  /** If false, the toast stays until code hides it. */
  autoHide?: boolean;
  visibilityTime?: number;
};

type ToastRequest = ToastSettings & {
  type: ToastType;
  text1: string;
  /** Runs when this toast has disappeared. */
  onHide?: () => void;
};

type Actions = { show: (toast: ToastRequest) => void; hide: () => void };

const host: { current: Actions | null } = { current: null };

const ToastHost = ({
  position = 'bottom',
  bottomOffset,
  topOffset,
  autoHide = true,
  visibilityTime = 4000,
}: ToastSettings) => {
  const { top } = useSafeAreaInsets();
  const roomForTabs = useRoomForTabs();
  const [shown, setShown] = useState<ToastRequest | null>(null);
  const [isLeaving, setIsLeaving] = useState(false);
  const latest = useRef<ToastRequest>(null);

  const replaceBy = (toast: ToastRequest | null) => {
    const former = latest.current;
    latest.current = toast;
    setShown(toast);
    setIsLeaving(false);
    former?.onHide?.();
  };

  useEffect(() => {
    host.current = { show: replaceBy, hide: () => setIsLeaving(true) };
    return () => {
      host.current = null;
    };
  }, []);

  const settings = {
    position,
    bottomOffset: bottomOffset ?? roomForTabs,
    topOffset: topOffset ?? Math.max(40, top),
    autoHide,
    visibilityTime,
    ...shown,
  };
  const duration = settings.autoHide ? settings.visibilityTime : null;

  useEffect(() => {
    if (shown && duration !== null) {
      const timer = setTimeout(() => setIsLeaving(true), duration);
      return () => clearTimeout(timer);
    }
    return undefined;
  }, [shown, duration]);

  return (
    shown && (
      <ToastLayout
        type={shown.type}
        text={shown.text1}
        isVisible={!isLeaving}
        style={settings.position === 'top' ? { top: settings.topOffset } : { bottom: settings.bottomOffset }}
        onHidden={() => replaceBy(null)}
      />
    )
  );
};

/**
 * Returns the distance from the bottom at which a toast is above the tabs. On Android, the system's own
 * navigation is below them.
 */
const useRoomForTabs = () => {
  const { bottom } = useSafeAreaInsets();
  return Platform.OS === 'ios' ? 102 : 62 + bottom;
};

/** Toast with the result of an action. Mounted once, at the root. Any code can call `show`. */
export const ToastMessage = Object.assign(ToastHost, {
  /** Shows a toast. It replaces one that is still on screen. */
  show: (toast: ToastRequest) => host.current?.show(toast),
  hide: () => host.current?.hide(),
});
