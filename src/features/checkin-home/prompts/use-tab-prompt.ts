import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useWhen } from '@/components/hooks';
import { usePrompt } from '@/components/prompts';
import type { Destination } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { NavigationService } from '@/shell/navigation-service';

interface Wish {
  prompt: Destination;
  /** For the breadcrumb, when the route's name does not do. */
  message?: string;
  /** What must not be noted as shown while it still waits. */
  onOpen?: () => void;
}

/**
 * Opens a screen over the tab once it is its turn. What is found while another screen is in front is
 * dropped: the tab asks again when the member returns to it.
 */
export function useTabPrompt(): (wish: Wish) => void {
  const navigation = useNavigation();
  const [waiting, setWaiting] = useState<Wish>();
  const isOpen = usePrompt(waiting !== undefined, ['Attendance']);

  useWhen(isOpen, () => {
    if (!waiting) return;
    const { prompt, message, onOpen } = waiting;
    errorReports.addBreadcrumb({
      category: 'attendance',
      type: 'navigation',
      message: message ?? prompt.name,
    });
    NavigationService.navigate(prompt);
    onOpen?.();
    setWaiting(undefined);
  });

  useWhen(!useIsFocused(), () => setWaiting(undefined));

  return (wish) => {
    if (navigation.isFocused()) setWaiting((earlier) => earlier ?? wish);
  };
}
