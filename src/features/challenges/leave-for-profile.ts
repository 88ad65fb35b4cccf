import type { ScreenProps } from '@/navigation/routes';
import { NavigationService } from '@/shell/navigation-service';

type Navigation = Pick<ScreenProps<'ChallengePage'>['navigation'], 'navigate' | 'popToTop'>;

/** Goes to the profile. Members with apps only have none and go to their first screen. */
export function leaveForProfile(navigation: Navigation): void {
  if (NavigationService.containsRoute('Profile')) navigation.navigate('Profile');
  else navigation.popToTop();
}
