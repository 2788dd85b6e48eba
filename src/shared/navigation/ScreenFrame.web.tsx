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
      let next: ReturnType<typeof setTimeout> | undefined;
      const takeLostFocus = (wasInMessage = false) => {
        if (isDropped(document.activeElement, element)) {
          element.tabIndex = -1;
          element.focus({ preventScroll: true });
          control?.focus({ preventScroll: true });
        }
        // The keypad or the message that has led here may still be closing. The focus gets lost with it, and
        // once more a moment later, when it tries to return the focus.
        const isInMessage = isAbove(document.activeElement, element);
        if (isInMessage || wasInMessage) {
          next = setTimeout(takeLostFocus, 100, isInMessage);
        }
      };
      if (isFollowed) {
        takeLostFocus();
      }
      return () => clearTimeout(next);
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
      onFocus={({ target, currentTarget }) => {
        const control = target as unknown as HTMLElement;
        isFollowed = true;
        latest.current = control;
        if (target === currentTarget && !control.ariaLabel) {
          nameByHeading(control);
        }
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
    const heading = frame.querySelector('[data-frame]') ? null : frame.querySelector<HTMLElement>('h1, h2');
    // `textContent` would join the texts of a heading without spaces.
    const label = heading?.ariaLabel ?? heading?.innerText.replaceAll(/\s+/g, ' ').trim();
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
};

/** True if the focus is nowhere, on a hidden element, or on a frame around this one. */
const isDropped = (focused: Element | null, frame: HTMLElement): boolean =>
  !focused || focused.getClientRects().length === 0 || (focused !== frame && focused.contains(frame));

/** True if the focus is in a message, which a browser draws beside the application, or in a sheet. */
const isAbove = (focused: Element | null, frame: HTMLElement): boolean => {
  const layer = focused?.closest('body > *');
  return !!layer && (!layer.contains(frame) || !!focused?.closest('[role="dialog"]'));
};

const styles = StyleSheet.create({ frame: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
