import { screens as components } from '@/components/screens';
import { screens as onboarding } from '@/features/onboarding/screens';
import { screens as startup } from '../startup';

/** The lists that contain screens from before the sign-in. The start loads no others. */
export const startEntries = [...startup, ...components, ...onboarding];
