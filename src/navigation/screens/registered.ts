import { screens as components } from '@/components/screens';
import { screens as onboarding } from '@/features/onboarding/screens';
import type { RouteName } from '../routes';
import { screens as startup } from '../startup';

/** Each feature that has screens adds its list here. */
export const registered: readonly { name: RouteName }[] = [
  ...startup,
  ...components,
  ...onboarding,
];
