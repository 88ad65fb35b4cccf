import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { accessibility } from '@/platform/accessibility';

/**
 * For the title of a later step. The button that was pressed is gone by then, so the keyboard and the
 * screen reader continue from the title.
 */
export function useStepTitle() {
  const title = useRef<View>(null);
  useEffect(() => {
    if (title.current) accessibility.focus(title.current);
  }, []);
  return title;
}
