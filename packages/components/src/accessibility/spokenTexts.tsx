import { useEffect, type ComponentType } from 'react';
import { AccessibilityInfo, Platform, type TextProps } from 'react-native';
import { Paragraph } from '../typography/Paragraph';
import { textOf } from '../typography/textOf';
import { Title } from '../typography/Title';

/**
 * Returns a text that screen readers say when it appears, and each time it changes. `accessibilityLiveRegion`
 * is enough on Android and in browsers, but iPhones ignore it. With "none", the text isn't said anywhere.
 */
const speak = <Props extends TextProps>(Text: ComponentType<Props>) =>
  function SpokenText(props: Props) {
    const { accessibilityLiveRegion = 'polite', children } = props;
    const said = accessibilityLiveRegion === 'none' ? undefined : textOf(children);
    useEffect(() => {
      if (said && Platform.OS === 'ios') {
        AccessibilityInfo.announceForAccessibilityWithOptions(said, { queue: true });
      }
    }, [said]);
    return <Text {...props} accessibilityLiveRegion={accessibilityLiveRegion} />;
  };

/** Paragraph for errors and outcomes, which customers must hear without looking for them. */
export const SpokenParagraph = speak(Paragraph);

/** Title that customers must hear without looking for it. */
export const SpokenTitle = speak(Title);
