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
  /** The section as the measures know it. */
  section: string;
  /** The place in the signed-in part that the tour introduces. */
  target: NavigationTarget;
  /** A second way out of the last slide. */
  shortcut?: { text: string; target: NavigationTarget };
  slides: readonly {
    title: string;
    description: string;
    theme: string;
    picture: Slide['sourceImage'];
    /** In place of what a press of its button usually counts as. */
    clickName?: ClickKey;
  }[];
};

/** The slides with which a section introduces itself until the customer has left them by one of their own ways. */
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
