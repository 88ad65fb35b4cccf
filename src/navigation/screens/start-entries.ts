import { screens as components } from '@/components/screens';
import { screens as onboarding } from '@/features/onboarding/screens';
import { screens as startup } from '../startup';

/** The lists with the screens that come before the signed-in app. The start knows no others. */
export const startEntries = [...startup, ...components, ...onboarding];
