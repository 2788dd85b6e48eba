import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenFrameProps } from './screenFrameProps';

/**
 * True once a control has had the focus. Before that, a screen reader is still reading the page, so the focus
 * must not move.
 */
let isFollowed = false;

/**
 * Frame that gives the focus to each new screen. A screen that comes back returns the focus to its last
 * control. Browsers drop the focus with the old screen, and customers without a mouse would have to start
 * again at the top.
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
      {...MARK}
      ref={frame}
      // If the frame took the focus at a press, the arrow keys would no longer scroll the pressed list.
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

/** Attribute by which a frame finds the frames inside it. */
const MARK = { dataSet: { frame: 'screen' } };

/**
 * Names the frame after the first heading, for screens whose title is part of the page. The heading may
 * appear later. Without a name, a screen reader wouldn't announce the new screen. A frame around other frames
 * gets no name, because the heading belongs to only one of its screens.
 */
const nameByHeading = (frame: HTMLElement) => {
  const observer = new MutationObserver(() => name());
  const name = () => {
    const heading = frame.querySelector('[data-frame]') ? null : frame.querySelector('h1, h2');
    const label = heading?.getAttribute('aria-label') ?? heading?.textContent;
    const isWaiting = document.activeElement === frame;
    if (label && isWaiting) {
      frame.role = 'group';
      frame.ariaLabel = label;
      // Focuses the frame again, so that screen readers announce its name.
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

/** True if the focus is nowhere, on a hidden element, or on a frame around this one. */
const isDropped = (focused: Element | null, frame: HTMLElement): boolean =>
  !focused || focused.getClientRects().length === 0 || (focused !== frame && focused.contains(frame));

const styles = StyleSheet.create({ frame: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
