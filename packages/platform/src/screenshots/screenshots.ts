import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

export const screenshots = {
  allow: async (): Promise<void> => allowScreenCaptureAsync(),
  block: async (): Promise<void> => preventScreenCaptureAsync(),
};
