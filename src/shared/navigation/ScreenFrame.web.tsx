import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenFrameProps } from './screenFrameProps';

/** The first screens come while the browser still reads the page out: nothing is moved before a control was used. */
let isFollowed = false;

/**
 * A browser drops the focus together with the screen that held it, and who goes without a mouse would start again from
 * the top. So the screen that comes takes it, and one that comes back gives it to the control that had it last.
 */
export const ScreenFrame = ({ title, children }: ScreenFrameProps) => {
  const frame = useRef<View>(null);
  const latest = useRef<HTMLElement>(null);

  useFocusEffect(
    useCallback(() => {
      const element = frame.current as unknown as HTMLElement;
      const control = latest.current;
      if (isFollowed && isDropped(document.activeElement, element)) {
        element.tabIndex = -1;
        element.focus({ preventScroll: true });
        control?.focus({ preventScroll: true });
      }
      return element.ariaLabel ? undefined : nameByHeading(element);
    }, []),
  );

  return (
    <View
      ref={frame}
      // A frame that took the focus at a press would keep the arrow keys from the list that was pressed.
      onPointerDown={({ currentTarget }) =>
        (currentTarget as unknown as HTMLElement).removeAttribute('tabindex')
      }
      role={title ? 'group' : undefined}
      aria-label={title}
      onFocus={({ target }) => {
        isFollowed = true;
        latest.current = target as unknown as HTMLElement;
      }}
      style={styles.frame}
    >
      {children}
    </View>
  );
};

/**
 * Some screens have their title in the page, which may come later than they do. Without a name, nobody who waits there
 * would hear that another screen has come.
 */
const nameByHeading = (frame: HTMLElement) => {
  const observer = new MutationObserver(() => name());
  const name = () => {
    const heading = frame.querySelector('h1, h2');
    const label = heading?.getAttribute('aria-label') ?? heading?.textContent;
    const isWaiting = document.activeElement === frame;
    if (label && isWaiting) {
      frame.role = 'group';
      frame.ariaLabel = label;
      // Told again, with its name.
      frame.blur();
      frame.focus({ preventScroll: true });
    }
    if (label || !isWaiting) {
      observer.disconnect();
    }
  };
  observer.observe(frame, { childList: true, subtree: true });
  name();
  return () => observer.disconnect();
};

/** It is nowhere, on something that has just been hidden, or on a frame around this one. */
const isDropped = (focused: Element | null, frame: HTMLElement): boolean =>
  !focused || focused.getClientRects().length === 0 || (focused !== frame && focused.contains(frame));

const styles = StyleSheet.create({ frame: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
