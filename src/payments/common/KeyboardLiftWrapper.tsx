import { HeaderHeightContext } from '@react-navigation/elements';
import { PageScrollView } from '@zq/components';
import { isIOS } from '@zq/core';
import { useContext, useEffect, useState, type ReactNode, type Ref } from 'react';
import { Animated, Dimensions, Keyboard, StyleSheet, TextInput, type ScrollView } from 'react-native';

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
  const { lift, minHeight } = useLift();
  return (
    <PageScrollView ref={scrollRef} showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      <Animated.View style={[styles.content, { minHeight, transform: [{ translateY: lift }] }]}>
        {children}
      </Animated.View>
    </PageScrollView>
  );
};

const useLift = () => {
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const [lift] = useState(() => new Animated.Value(0));
  const [minHeight, setMinHeight] = useState<number>();

  useEffect(() => {
    if (!isIOS) {
      return undefined;
    }
    let offset = 0;
    const slideTo = (toValue: number) => {
      offset = toValue;
      Animated.timing(lift, { toValue, duration: DURATION_MS, useNativeDriver: true }).start();
    };
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) => {
        const windowHeight = Dimensions.get('window').height;
        const below = endCoordinates.height + MARGIN;
        TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, fieldHeight) => {
          // Another kind of keyboard can open while the form is already lifted.
          const top = y - offset;
          const wanted = windowHeight - headerHeight - below - (top + fieldHeight);
          // Moves the form less if the field would end up under the header, as on a small phone.
          slideTo(Math.min(0, Math.max(wanted, headerHeight + GAP - top)));
        });
        setMinHeight(windowHeight + MARGIN);
      }),
      Keyboard.addListener('keyboardWillHide', () => {
        setMinHeight(undefined);
        slideTo(0);
      }),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [headerHeight, lift]);

  return { lift, minHeight };
};

const styles = StyleSheet.create({ content: { width: '100%', paddingHorizontal: 16 } });
