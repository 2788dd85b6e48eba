import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has the screen reader say a text each time it changes. */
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
