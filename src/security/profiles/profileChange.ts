import { handleError } from '@zq/components';
import { TechnicalError } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { observable, runInAction } from 'mobx';

const underWay = observable.box(false);

/** While the profiles change, their screens take no further press. */
export const isProfileChangeUnderWay = (): boolean => underWay.get();

type Change = {
  /** Says in a report what has failed. */
  origin: string;
  run: () => Promise<void>;
  /** Once the customer has read that it failed. */
  onFailureRead?: () => void;
};

/** Adds, deletes or renames a profile, unless the press comes while that is being done already. */
export const changeProfiles = async ({ origin, run, onFailureRead }: Change): Promise<void> => {
  if (underWay.get()) {
    return;
  }
  runInAction(() => underWay.set(true));
  try {
    await run();
  } catch (error) {
    crashlytics.recordError(error as Error, origin);
    handleError(new TechnicalError(), onFailureRead);
  } finally {
    runInAction(() => underWay.set(false));
  }
};
