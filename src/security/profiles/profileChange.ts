import { handleError } from '@zq/components';
import { TechnicalError } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { observable, runInAction } from 'mobx';

const underWay = observable.box(false);

/** True while a profile is being added, deleted or renamed. The screens then ignore other presses. */
export const isProfileChangeUnderWay = (): boolean => underWay.get();

type Change = {
  /** Place in the code, for the report of a failure. */
  origin: string;
  run: () => Promise<void>;
  /** Runs when the customer closes the error message. */
  onFailureRead?: () => void;
};

/** Adds, deletes or renames a profile. Does nothing if another change is still under way. */
export const changeProfiles = async ({ origin, run, onFailureRead }: Change): Promise<void> => {
  if (underWay.get()) {
    return;
  }
  runInAction(() => underWay.set(true));
  try {
    await run();
  } catch (error) {
    crashlytics.recordError(error, origin);
    handleError(new TechnicalError(), onFailureRead);
  } finally {
    runInAction(() => underWay.set(false));
  }
};
