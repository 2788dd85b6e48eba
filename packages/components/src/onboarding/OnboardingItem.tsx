/*
 * Draws one slide of the tour: an optional skip link, an animation or picture, and the texts with
 * their buttons. When `isActive` becomes true, the animation plays, the view is reported and the
 * screen reader's focus moves to the texts. Presses go up through `onPressButton`, since the
 * parent turns the slides. The height of the texts goes up through `onTextHeight`, and the parent
 * answers with a `bodyHeight` that leaves a strip for the dots above them.
 */
import { VectorAnimation, ZQDeviceInfo, type VectorAnimationHandle } from '@zq/platform';
import { memo, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Link } from '../buttons/Link';
import { Icon } from '../icons';
import { giveFocus } from '../modal/giveFocus';
import { palette, useDimensions } from '../theme';
import { Paragraph } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';
import { ButtonItem } from './ButtonItem';
import type { Helpers, Slide, SlideButton, Tracking } from './types';

export type OnboardingItemProps = Slide &
  Helpers &
  Tracking & {
    onPressButton: (button: SlideButton) => void;
    /**
     * Minimum height of the texts and the dots above them. The picture gets the rest. Undefined if the dots
     * aren't visible.
     */
    bodyHeight?: number;
    /**
     * Gets the height of the texts and buttons alone, without the minimum from `bodyHeight`, so a
     * larger minimum can't raise the next measurement.
     */
    onTextHeight: (height: number) => void;
  };

/**
 * `memo` spares the slides whose props stay the same when the tour activates another one. The tour
 * creates new slide objects then, but spreads them into single props, whose values are unchanged.
 */
export const OnboardingItem = memo(
  ({
    source,
    sourceImage,
    texts: { title, description },
    buttons,
    analyticScreenName,
    paramsAnalytic,
    isActive = false,
    passButton,
    navigate,
    onTrackScreen,
    onTrackClick,
    onPressButton,
    bodyHeight,
    onTextHeight,
  }: OnboardingItemProps) => {
    const animation = useRef<VectorAnimationHandle>(null);
    const { width, isSmallDevice } = useDimensions();
    const textSpacing = isSmallDevice ? 'tiny' : 'regular';

    // A new `paramsAnalytic` object or `onTrackScreen` function runs this again and reports the
    // view once more, so both must stay the same while a slide is active.
    useEffect(() => {
      if (isActive) {
        animation.current?.play();
        onTrackScreen(analyticScreenName, ...optional(paramsAnalytic));
      } else {
        animation.current?.reset();
      }
    }, [isActive, analyticScreenName, paramsAnalytic, onTrackScreen]);

    const body = useRef<View>(null);
    // Starts with the first `isActive`, so the slide that opens the tour doesn't take the focus.
    // Only a change from false to true does.
    const wasActive = useRef(isActive);
    useEffect(() => {
      if (isActive && !wasActive.current && body.current) {
        // The button that had the focus has left with the previous slide.
        giveFocus(body.current);
      }
      wasActive.current = isActive;
    }, [isActive]);

    const trackClick = (clickName: string | undefined) => {
      if (clickName) {
        onTrackClick(clickName, analyticScreenName, ...optional(paramsAnalytic));
      }
    };

    // The action comes first. The view of a next slide is still reported after this click, because
    // the tour sets `isActive` a frame later.
    const pressButton = (button: SlideButton) => {
      onPressButton(button);
      trackClick(button.clickName);
    };

    const leave = () => {
      trackClick(passButton?.clickName);
      passButton?.activePassButton?.({ navigate });
    };

    return (
      // Enlarged text can be higher than a small screen.
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.slide}>
        {passButton?.activePassButton && (
          <Wrapper marginHorizontal style={styles.pass}>
            <Link onPress={leave}>Passer</Link>
          </Wrapper>
        )}
        <View style={styles.media}>
          {source ? (
            <VectorAnimation ref={animation} source={source} isLooping style={[styles.picture, { width }]} />
          ) : (
            sourceImage && (
              <Icon
                name={sourceImage}
                style={[styles.picture, { width: ZQDeviceInfo.IS_TABLET ? width * 0.3 : width }]}
              />
            )
          )}
        </View>
        <View style={[styles.body, { minHeight: bodyHeight }]}>
          <View
            ref={body}
            // Without these two, an iPhone has no such view, and TalkBack ignores it. Neither could focus on it.
            collapsable={false}
            importantForAccessibility="yes"
            onLayout={({ nativeEvent }) => onTextHeight(nativeEvent.layout.height)}
          >
            <Wrapper kind="small" marginHorizontal>
              <Wrapper kind={textSpacing}>
                <Paragraph
                  accessibilityRole="header"
                  kind={isSmallDevice ? 'semi' : 'large'}
                  centered
                  style={styles.title}
                >
                  {title}
                </Paragraph>
              </Wrapper>
              {!!description && (
                <Wrapper kind={textSpacing}>
                  <Paragraph testID="desc" centered style={styles.description}>
                    {description}
                  </Paragraph>
                </Wrapper>
              )}
            </Wrapper>
            {buttons.map((button) => (
              <ButtonItem key={button.id} button={button} onPress={pressButton} />
            ))}
          </View>
        </View>
      </ScrollView>
    );
  },
);

/**
 * Spread into a call, this leaves the last argument out instead of passing undefined.
 */
const optional = (params: object | undefined) => (params ? ([params] as const) : ([] as const));

/**
 * `body` keeps its texts at its lower end. With dots at 260 it is at least 310 high, so texts of
 * 200 leave 110 free above them.
 */
const styles = StyleSheet.create({
  slide: { flexGrow: 1 },
  pass: { alignItems: 'flex-end', marginVertical: 11 },
  // Written out, because browsers take the picture's own height as the basis of a plain `flex: 1`.
  media: { flexGrow: 1, flexShrink: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'flex-end' },
  picture: { height: '100%' },
  body: { justifyContent: 'flex-end' },
  title: { color: palette.faceDark, fontFamily: 'SourceSansPro-Bold' },
  description: { color: palette.grayFont1 },
});
