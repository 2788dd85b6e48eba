import { HeaderHeightContext } from '@react-navigation/elements';
import { PageScrollView } from '@zq/components';
import { isIOS } from '@zq/core';
import { useContext, useEffect, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  Dimensions,
  Keyboard,
  StyleSheet,
  TextInput,
  View,
  type HostInstance,
  type ScrollView,
} from 'react-native';

/** Room between the field and the keyboard. */
const MARGIN = 120;
const GAP = 16;
const DURATION_MS = 300;

type Props = {
  children: ReactNode;
  /** Lets a form scroll to a field with an error. */
  scrollRef?: Ref<ScrollView>;
};

/**
 * Form that moves up until the field with the focus stands above the keyboard of an iPhone. On Android, the
 * application ends above the keyboard, and the form scrolls to its field by itself.
 */
export const KeyboardLiftWrapper = ({ children, scrollRef }: Props) => {
  const { form, noteFocus, lift, minHeight } = useLift();
  return (
    <PageScrollView ref={scrollRef} showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      <View ref={form} collapsable={false} onFocus={noteFocus}>
        <Animated.View style={[styles.content, { minHeight, transform: [{ translateY: lift }] }]}>
          {children}
        </Animated.View>
      </View>
    </PageScrollView>
  );
};

const useLift = () => {
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const form = useRef<View>(null);
  const [lift] = useState(() => new Animated.Value(0));
  const [keyboardHeight, setKeyboardHeight] = useState<number>();
  // An iPhone reports the keyboard before the field that has opened it, so each report can move the form.
  const [field, setField] = useState<HostInstance>();
  const windowHeight = Dimensions.get('window').height;

  useEffect(() => {
    if (!isIOS) {
      return undefined;
    }
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) =>
        setKeyboardHeight(endCoordinates.height),
      ),
      Keyboard.addListener('keyboardWillHide', () => {
        setKeyboardHeight(undefined);
        slide(lift, 0);
      }),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [lift]);

  useEffect(() => {
    const whole = form.current;
    if (!whole || !field || keyboardHeight === undefined) {
      return;
    }
    whole.measureInWindow((_x, formTop) =>
      // The place inside the form stays the same while the form moves.
      field.measureLayout(whole, (_left, topInForm, _width, fieldHeight) => {
        const top = formTop + topInForm;
        const wanted = windowHeight - headerHeight - keyboardHeight - MARGIN - (top + fieldHeight);
        // Moves the form less if the field would end up under the header, as on a small phone.
        slide(lift, Math.min(0, Math.max(wanted, headerHeight + GAP - top)));
      }),
    );
  }, [field, headerHeight, keyboardHeight, lift, windowHeight]);

  return {
    form,
    noteFocus: isIOS ? () => setField(TextInput.State.currentlyFocusedInput()) : undefined,
    lift,
    minHeight: keyboardHeight === undefined ? undefined : windowHeight + MARGIN,
  };
};

const slide = (lift: Animated.Value, toValue: number) =>
  Animated.timing(lift, { toValue, duration: DURATION_MS, useNativeDriver: true }).start();

const styles = StyleSheet.create({ content: { width: '100%', paddingHorizontal: 16 } });
