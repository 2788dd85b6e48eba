/*
 * Opens the real steps screen with an otherwise untouched store, and reads the options it set on
 * its own route while mounting.
 */
import { ReactNavigationHelper } from '@zq/core';
import type { ComponentType } from 'react';
import { makeRootStore } from '@/app/store/RootStore';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { provideRootStore } from '@/shared/store/access';
import type { AwaitedProps } from '../awaitedScreen';
import { openForCaller } from '../testing';
import { ActivationStepsScreen } from './ActivationStepsScreen';

test('no swipe on an iPhone leaves an activation, just as Android’s back key doesn’t', () => {
  provideRootStore(makeRootStore());
  // The cast passes through `unknown` because the screen declares its own route props instead of
  // `AwaitedProps`.
  const Steps = ActivationStepsScreen as unknown as ComponentType<AwaitedProps>;
  openForCaller(OobRoutes.ACTIVATION_STEPS, Steps, {});
  expect(ReactNavigationHelper.getCurrentOptions()).toMatchObject({ gestureEnabled: false });
});
