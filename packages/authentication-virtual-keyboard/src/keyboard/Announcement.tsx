import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Text that the screen reader says each time it changes. Nothing is visible. */
export const Announcement = ({ children }: { children: string }) => {
  const said = useRef(children);
  useEffect(() => {
    if (said.current !== children) {
      said.current = children;
      AccessibilityInfo.announceForAccessibilityWithOptions(children, { queue: true });
    }
  }, [children]);
  return null;
};
