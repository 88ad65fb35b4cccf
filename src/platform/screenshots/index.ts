import { addScreenshotListener } from 'expo-screen-capture';
import type { OnScreenshot } from './types';

export type * from './types';

/** Android tells from version 14 on. Before that it takes access to all photos, which is too much. */
export const onScreenshot: OnScreenshot = (listener) => {
  const subscription = addScreenshotListener(() => listener());
  return () => subscription.remove();
};
