import { NavigationService } from '@/shell/navigation-service';

const PROMPTS = ['WhatsNext', 'WhatsNextV2', 'Ratings', 'DecliningUsage'];

/** Prompts come one at a time. */
export const isPromptOpen = () => PROMPTS.includes(NavigationService.getCurrentRoute()?.name ?? '');
