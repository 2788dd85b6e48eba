import { requestReview } from 'expo-store-review';
import { Platform } from 'react-native';
import type { InAppReview } from './types';

/** First version of Android that can ask for a rating inside the application. */
const ANDROID_WITH_REVIEWS = 21;

export const inAppReview: InAppReview = {
  isAvailable: () => Platform.OS === 'ios' || Number(Platform.Version) >= ANDROID_WITH_REVIEWS,
  show: () => requestReview(),
};
