import { startAnew } from '@/links/arrival';
import type { ScreenProps } from '@/shared/navigation/routes';

export type CmpScreenProps = ScreenProps<'CmpMain' | 'CmpParameters'> & {
  /** Where the answer leads, in place of the entry screen. */
  goToEntry?: () => void;
};

/** Once the customer has answered, the start goes on. Nothing stays below it: going back would ask them again. */
export const returnToEntry = ({ goToEntry, route }: CmpScreenProps): void => {
  const { debranchement, profile } = route.params ?? {};
  if (goToEntry) {
    goToEntry();
  } else {
    startAnew({ debranchement, profile });
  }
};
