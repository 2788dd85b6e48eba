import { useCallback, useRef, useState } from 'react';
import { Carousel, type CarouselHandle } from '../carousel/Carousel';
import { useDimensions } from '../theme';
import { OnboardingItem } from './OnboardingItem';
import type { Helpers, Slide, SlideButton, Tracking } from './types';

export type OnboardingProps = Helpers &
  Tracking & {
    /** The tour as it is when it opens; later changes are not followed. */
    onboardingConfig: readonly Slide[];
    /** How high the dots stand, on all but small devices. */
    dotPosition?: number;
  };

const DOT_POSITION = 260;
const SMALL_DEVICE_DOT_POSITION = 200;
const DOTS_HEIGHT = 50;

/** A tour of full-screen slides that advance through their buttons alone. */
export const Onboarding = ({
  onboardingConfig,
  navigate,
  onTrackScreen,
  onTrackClick,
  dotPosition,
}: OnboardingProps) => {
  const [slides, setSlides] = useState(onboardingConfig);
  // The highest texts of the tour, in a window of this width.
  const [highest, setHighest] = useState({ width: 0, height: 0 });
  const carousel = useRef<CarouselHandle>(null);
  const { width, isSmallDevice } = useDimensions();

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
  // Above the texts, also when the customer has enlarged them.
  const position = Math.max(usualPosition, highest.width === width ? highest.height : 0);

  return (
    <Carousel
      ref={carousel}
      data={slides}
      swipeEnabled={false}
      onChangeIndex={activate}
      dotPosition={position}
      renderItem={({ item }) => (
        <OnboardingItem
          key={item.id}
          {...item}
          navigate={navigate}
          onTrackScreen={onTrackScreen}
          onTrackClick={onTrackClick}
          onPressButton={pressButton}
          bodyHeight={position + DOTS_HEIGHT}
          onTextHeight={makeRoom}
        />
      )}
    />
  );
};
