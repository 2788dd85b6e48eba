import type { Slide } from '@zq/components';
import { storage } from '@zq/core';
import { Clicks, Screens, type ClickKey } from '@/shared/analytics';
import type { NavigationTarget } from '@/shared/navigation/inTab';

type Tour = {
  flag:
    | 'playVirementsOnboarding'
    | 'playCartesOnboarding'
    | 'playEpargnerOnboarding'
    | 'playEmprunterOnboarding'
    | 'playAssurerOnboarding';
  /** Name of the section in the analytics. */
  section: string;
  /** Place that the tour introduces. It opens at the end of the tour. */
  target: NavigationTarget;
  /** Second button of the last slide, with a place of its own. */
  shortcut?: { text: string; target: NavigationTarget };
  slides: readonly {
    title: string;
    description: string;
    theme: string;
    picture: Slide['sourceImage'];
    /** Name under which a press on "Suivant" is reported, instead of the usual one. */
    clickName?: ClickKey;
  }[];
};

/**
 * Creates the slides that introduce a section. They open again until the customer presses "Passer" or a
 * button of the last slide.
 */
export const sectionTour = ({ flag, section, target, shortcut, slides }: Tour): readonly Slide[] => {
  const finish =
    ({ name, params }: NavigationTarget): NonNullable<NonNullable<Slide['passButton']>['activePassButton']> =>
    ({ navigate }) => {
      storage.Global.setItem(flag, false);
      navigate(name, params);
    };
  const end = { text: 'Terminer', clickName: Clicks.VerticalTourEnd, onPress: finish(target) };
  const lastButtons: Slide['buttons'] = shortcut
    ? [
        { ...end, id: 1, text: shortcut.text, onPress: finish(shortcut.target) },
        { ...end, id: 2, kind: 'dark-outline' },
      ]
    : [{ ...end, id: 1 }];

  return slides.map(({ title, description, theme, picture, clickName }, index): Slide => {
    const isFirst = index === 0;
    const isLast = index === slides.length - 1;
    const next = isFirst
      ? { id: 1, text: 'Découvrir', clickName: Clicks.VerticalTourDiscover }
      : { id: 1, text: 'Suivant', clickName: clickName ?? Clicks.VerticalTourNext };
    return {
      id: index + 1,
      sourceImage: picture,
      texts: { title, description },
      buttons: isLast ? lastButtons : [next],
      analyticScreenName: Screens.VerticalTourScreen,
      paramsAnalytic: { vertical_tour_page: section, thematiqueOnboarding: theme },
      ...(isFirst && { isActive: true }),
      ...(!isLast && {
        passButton: { clickName: Clicks.VerticalTourPasser, activePassButton: finish(target) },
      }),
    };
  });
};
