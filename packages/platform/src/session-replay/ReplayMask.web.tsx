/*
 * Shows a plain view in browsers, whatever `isMasked` says.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { ReplayMaskProps } from './types';

export const ReplayMask = View as ComponentType<ReplayMaskProps>;
