import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useWhen } from '@/components/hooks';
import { usePrompt } from '@/components/prompts';
import type { Destination } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { NavigationService } from '@/shell/navigation-service';

interface Wish {
  prompt: Destination;
  /** The breadcrumb's message; without it the route's name. */
  message?: string;
  /** Called when the prompt opens, to note that it was shown. */
  onOpen?: () => void;
}

/**
 * Opens a prompt over the tab when it is its turn. A prompt that is found while another screen is
 * in front is dropped, since the tab checks again when the member returns.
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
