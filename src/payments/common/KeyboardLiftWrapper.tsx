import { HeaderHeightContext } from '@react-navigation/elements';
import { PageScrollView } from '@zq/components';
import { isIOS } from '@zq/core';
import { useLatest } from '@zq/platform';
import { useCallback, useContext, useEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import {
  Animated,
  Dimensions,
  Keyboard,
  StyleSheet,
  TextInput,
  View,
  type HostInstance,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';

/** Room between the field and the keyboard. */
const MARGIN = 120;
const GAP = 16;
const DURATION_MS = 300;

type Props = {
  children: ReactNode;
  /** Lets a form scroll to a field with an error. */
  scrollRef?: RefObject<ScrollView | null>;
};

/**
 * Form that moves up until the field that has opened the keyboard of an iPhone stands above it. The next fields
 * leave the form where it is, and the page only scrolls to those that the keyboard covers. On Android, the
 * application ends above the keyboard, and the form scrolls to its field by itself.
 */
export const KeyboardLiftWrapper = ({ children, scrollRef }: Props) => {
  const ownRef = useRef<ScrollView>(null);
  const page = scrollRef ?? ownRef;
  const { form, noteFocus, scrolling, lift, room } = useLift(page);
  return (
    <PageScrollView
      ref={page}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...scrolling}
    >
      <View ref={form} collapsable={false} onFocus={noteFocus} onBlur={noteFocus}>
        <Animated.View style={[styles.content, room, { transform: [{ translateY: lift }] }]}>
          {children}
        </Animated.View>
      </View>
    </PageScrollView>
  );
};

const useLift = (page: RefObject<ScrollView | null>) => {
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const form = useRef<View>(null);
  const [lift] = useState(() => new Animated.Value(0));
  const [lifted, setLifted] = useState(0);
  const latestLifted = useLatest(lifted);
  const scrolled = useRef(0);
  const [keyboardHeight, setKeyboardHeight] = useState<number>();
  // An iPhone reports the keyboard before or after the field that has opened it, so each report can move the form.
  const [field, setField] = useState<HostInstance | null>();
  /** Field that has opened the keyboard. */
  const opener = useRef<HostInstance>(undefined);
  const windowHeight = Dimensions.get('window').height;

  const slideTo = useCallback(
    (toValue: number) => {
      setLifted(toValue);
      Animated.timing(lift, { toValue, duration: DURATION_MS, useNativeDriver: true }).start();
    },
    [lift],
  );

  useEffect(() => {
    if (!isIOS) {
      return undefined;
    }
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) =>
        setKeyboardHeight(endCoordinates.height),
      ),
      Keyboard.addListener('keyboardWillHide', () => {
        opener.current = undefined;
        setKeyboardHeight(undefined);
        slideTo(0);
      }),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [slideTo]);

  useEffect(() => {
    const whole = form.current;
    if (!whole || !field || keyboardHeight === undefined) {
      return;
    }
    opener.current ??= field;
    const keyboardTop = windowHeight - keyboardHeight;
    whole.measureInWindow((_x, formTop) =>
      // The place inside the form stays the same while the form moves.
      field.measureLayout(whole, (_left, topInForm, _width, fieldHeight) => {
        const top = formTop + topInForm;
        const bottom = top + fieldHeight;
        if (field === opener.current) {
          const wanted = keyboardTop - headerHeight - MARGIN - bottom;
          // Moves the form less if the field would end up under the header, as on a small phone.
          slideTo(Math.min(0, Math.max(wanted, headerHeight + GAP - top)));
          return;
        }
        const covered = bottom + latestLifted.current + GAP - keyboardTop;
        if (covered > 0) {
          page.current?.scrollTo({ y: scrolled.current + covered });
        }
      }),
    );
  }, [field, headerHeight, keyboardHeight, latestLifted, page, slideTo, windowHeight]);

  const noteFocus = () => setField(TextInput.State.currentlyFocusedInput());
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrolled.current = nativeEvent.contentOffset.y;
    // The customer pulls the page down to see the start of the form, which is still above the page.
    if (scrolled.current < 0 && lifted < 0) {
      slideTo(0);
    }
  };

  return {
    form,
    lift,
    ...(isIOS && { noteFocus, scrolling: { onScroll, scrollEventThrottle: 16 } }),
    room: keyboardHeight !== undefined && {
      minHeight: windowHeight + MARGIN,
      // Lets the customer scroll the end of the form above the keyboard.
      paddingBottom: Math.max(0, keyboardHeight + lifted),
    },
  };
};

const styles = StyleSheet.create({ content: { width: '100%', paddingHorizontal: 16 } });
