import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { textOf } from '../typography/textOf';

/**
 * Paragraph for errors and outcomes, which customers must hear without looking for them. Screen readers say it
 * when it appears, and each time it changes. `accessibilityLiveRegion` is enough on Android and in browsers,
 * but iPhones ignore it. With "none", the text isn't said anywhere.
 */
export const SpokenParagraph = (props: ParagraphProps) => {
  const { accessibilityLiveRegion = 'polite', children } = props;
  const said = accessibilityLiveRegion === 'none' ? undefined : textOf(children);
  useEffect(() => {
    if (said && Platform.OS === 'ios') {
      AccessibilityInfo.announceForAccessibilityWithOptions(said, { queue: true });
    }
  }, [said]);
  return <Paragraph {...props} accessibilityLiveRegion={accessibilityLiveRegion} />;
};
