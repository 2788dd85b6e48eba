import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel, type CarouselHandle } from '../carousel/Carousel';
import { useScreenInsets } from '../page/edges';
import { useDimensions } from '../theme';
import { OnboardingItem } from './OnboardingItem';
import type { Helpers, Slide, SlideButton, Tracking } from './types';

export type OnboardingProps = Helpers &
  Tracking & {
    /** Slides of the tour. Later changes are ignored. */
    onboardingConfig: readonly Slide[];
    /** Distance of the dots from the bottom, except on small devices. */
    dotPosition?: number;
  };

const DOT_POSITION = 260;
const SMALL_DEVICE_DOT_POSITION = 200;
const DOTS_HEIGHT = 50;
/** Height of "Passer" above the picture, if the customer has enlarged the text. */
const PASS_HEIGHT = 66;
/**
 * Share of the height for the texts. The picture gets 1.4 times as much. It isn't a `flex`, because phones
 * would add that share to the minimum height of the texts in a scroll view.
 */
const BODY_SHARE = 1 / 2.4;

/** Tour of full-screen slides. Only its buttons turn them. */
export const Onboarding = ({
  onboardingConfig,
  navigate,
  onTrackScreen,
  onTrackClick,
  dotPosition,
}: OnboardingProps) => {
  const [slides, setSlides] = useState(onboardingConfig);
  // Height of the highest texts so far, measured in a window of this width.
  const [highest, setHighest] = useState({ width: 0, height: 0 });
  const carousel = useRef<CarouselHandle>(null);
  const { width, height, isSmallDevice } = useDimensions();
  const { top, bottom } = useScreenInsets();

  const activate = (page: number) =>
    requestAnimationFrame(() =>
      setSlides((slides) => slides.map((slide, index) => ({ ...slide, isActive: index === page }))),
    );

  const pressButton = useCallback(
    ({ onPress }: SlideButton) => {
      const goToNextSlide = () => carousel.current?.next();
      if (onPress) {
        void onPress({ navigate, goToNextSlide });
      } else {
        goToNextSlide();
      }
    },
    [navigate],
  );
  const makeRoom = useCallback(
    (height: number) =>
      setHighest((highest) =>
        highest.width === width && highest.height >= height ? highest : { width, height },
      ),
    [width],
  );

  const usualPosition = isSmallDevice ? SMALL_DEVICE_DOT_POSITION : dotPosition || DOT_POSITION;
  // Keeps the dots above the texts, even if the customer has enlarged them.
  const position = Math.max(usualPosition, highest.width === width ? highest.height : 0);
  // If the texts are nearly as high as the screen, the dots would lie on them, or push the buttons off the screen.
  const room = height - top - bottom;
  const areDotsVisible = position + DOTS_HEIGHT + PASS_HEIGHT <= room;

  return (
    // The dots count from the end of this view, as the texts do, and not from the end of the screen.
    <View style={styles.tour}>
      <Carousel
        ref={carousel}
        data={slides}
        swipeEnabled={false}
        onChangeIndex={activate}
        dotPosition={areDotsVisible ? position : 'none'}
        renderItem={({ item }) => (
          <OnboardingItem
            key={item.id}
            {...item}
            navigate={navigate}
            onTrackScreen={onTrackScreen}
            onTrackClick={onTrackClick}
            onPressButton={pressButton}
            bodyHeight={areDotsVisible ? Math.max(position + DOTS_HEIGHT, room * BODY_SHARE) : undefined}
            onTextHeight={makeRoom}
          />
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({ tour: { flex: 1 } });
