import { startAnew } from '@/links/startAnew';
import type { ScreenProps } from '@/shared/navigation/routes';

export type CmpScreenProps = ScreenProps<'CmpMain' | 'CmpParameters'> & {
  /** Runs after the answer, instead of the return to the entry screen. */
  goToEntry?: () => void;
};

/**
 * Opens the entry screen again, which decides where the customer goes next. All other screens close, so that
 * going back doesn't ask for consent a second time.
 */
export const returnToEntry = ({ goToEntry, route }: CmpScreenProps): void => {
  const { debranchement, profile } = route.params ?? {};
  if (goToEntry) {
    goToEntry();
  } else {
    startAnew({ debranchement, profile });
  }
};
