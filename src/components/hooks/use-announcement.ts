import { useEffect } from 'react';
import { accessibility } from '@/platform/accessibility';
import { useScreenName } from '@/platform/screen-focus';
import { accessibilityKinds, useAccessibility } from './use-accessibility';

export const useScreenReader = () => useAccessibility(accessibilityKinds.screenReader);

/**
 * Tells a screen reader which screen has opened, as soon as there is a text and a screen reader, and
 * again when `occasion` changes.
 */
export function useAnnouncement(text: string | undefined, occasion?: string) {
  const isListening = useScreenReader();
  useScreenName(text);
  useEffect(() => {
    if (isListening && text) accessibility.announce(text);
  }, [isListening, text, occasion]);
}
