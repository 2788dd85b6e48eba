/*
 * Maps each kind of progress bar to its colours and each size to its height.
 */
import { Platform } from 'react-native';
import { palette } from '../palette';

export const kindColorTypeProgressBar = ['positive', 'negative', 'neutral'] as const;
export const kindTypeProgressBar = ['small', 'medium', 'large'] as const;

// Before iOS 14, the native progress bar is half as thick as on other phones.
const isThinBar = Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 14;

const color = (value: string) => ({ tintColor: value, color: value });
/**
 * The scale is relative to a bar 8 high: 16 gives 16 / 8 = 2, or 4 on the thin bar, which needs
 * twice the stretch.
 */
const size = (height: number) => ({ height, transform: [{ scaleY: (height / 8) * (isThinBar ? 2 : 1) }] });

export const progressBar = {
  positive: color(palette.positive),
  negative: color(palette.redZQPrimary),
  neutral: color(palette.primaryBlack),
  small: size(8),
  medium: size(16),
  large: size(24),
};
