import { addScreenshotListener } from 'expo-screen-capture';
import type { OnScreenshot } from './types';

export type * from './types';

/** Works from Android 14 on. Before that it would need access to all photos. */
export const onScreenshot: OnScreenshot = (listener) => {
  const subscription = addScreenshotListener(() => listener());
  return () => subscription.remove();
};
