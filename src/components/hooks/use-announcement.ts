import { useEffect } from 'react';
import { accessibility } from '@/platform/accessibility';
import { accessibilityKinds, useAccessibility } from './use-accessibility';

export const useScreenReader = () => useAccessibility(accessibilityKinds.screenReader);

/**
 * Tells a screen reader which screen has opened, as soon as there is a text and a screen reader.
 */
export function useAnnouncement(text: string | undefined) {
  const isListening = useScreenReader();
  useEffect(() => {
    if (isListening && text) accessibility.announce(text);
  }, [isListening, text]);
}
