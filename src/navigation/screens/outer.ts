import { screens as components } from '@/components/screens';
import { screens as onboarding } from '@/features/onboarding/screens';
import { screens as startup } from '../startup';
import { screensFrom } from './screens-of';

/** The lists that hold the screens of the outer stack. The start knows no others. */
export const outerEntries = [...startup, ...components, ...onboarding];

export const { screensOf: outerScreensOf } = screensFrom(outerEntries);
