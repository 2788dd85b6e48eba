/*
 * Runs the onboarding tour on three sample slides, in the space left below the section's title.
 * Navigation and tracking callbacks do nothing.
 */
import { View } from 'react-native';
import { Onboarding, useDimensions, useScreenInsets, type Slide } from '../../src';
import { paperPlane } from './paperPlane';

const ignore = () => undefined;

export const OnboardingSection = () => {
  // The height is what remains of the screen: 800 with insets of 40 and 20 gives 800 - 40 - 20 -
  // 62 = 678. TITLE_HEIGHT and slides are declared further down, which works because they are read
  // only at render.
  const { top, bottom } = useScreenInsets();
  return (
    <View style={{ height: useDimensions().height - top - bottom - TITLE_HEIGHT }}>
      <Onboarding onboardingConfig={slides} navigate={ignore} onTrackScreen={ignore} onTrackClick={ignore} />
    </View>
  );
};

/** Height of the section's title above the tour. */
const TITLE_HEIGHT = 62;

const next = { id: 1, text: 'Suivant' };
const passButton = { activePassButton: ignore };

/**
 * Slides take their picture from source or from sourceImage. Only the first is marked active, and
 * it alone has no pass button.
 */
const slides: Slide[] = [
  {
    id: 1,
    isActive: true,
    source: paperPlane,
    texts: {
      title: 'Vos virements en un clin d’œil',
      description: 'Suivez chaque virement, du moment où vous le signez à celui où il arrive.',
    },
    buttons: [
      { id: 1, text: 'Découvrir' },
      { id: 2, text: 'Vous êtes professionnel ? Découvrez notre autre application', asLink: true },
    ],
    analyticScreenName: 'Tour1',
  },
  {
    id: 2,
    sourceImage: 'ico_budget',
    texts: { title: 'Un besoin en particulier ?\nTout est à portée de main' },
    buttons: [next],
    analyticScreenName: 'Tour2',
    passButton,
  },
  {
    id: 3,
    source: paperPlane,
    texts: { title: 'C’est parti !', description: 'Vos comptes vous attendent.' },
    buttons: [{ id: 1, text: 'Terminer', kind: 'dark-outline' }],
    analyticScreenName: 'Tour3',
    passButton,
  },
];
