import type { ComponentType } from 'react';
import { UIManager, View, requireNativeComponent } from 'react-native';
import type { ReplayMaskProps } from './types';

const NAME = 'ZQSessionReplayMask';

/**
 * Tells the replay service whether it may show the content. Without the service, nothing is recorded, and
 * this is a plain view.
 */
export const ReplayMask = (
  UIManager.hasViewManagerConfig(NAME) ? requireNativeComponent<ReplayMaskProps>(NAME) : View
) as ComponentType<ReplayMaskProps>;
