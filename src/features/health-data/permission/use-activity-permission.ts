import { usePermission } from '@/components/hooks';
import { PERMISSION_ACTIVITY_RECOGNITION } from '@/session/permissions';
import { withPrompt } from './prompts';

/**
 * Returns a function that asks for Android's activity permission. After a refusal it doesn't offer
 * the system settings.
 */
export function useActivityPermission(origin: string): () => Promise<boolean> {
  const { allowed, check, request } = usePermission(PERMISSION_ACTIVITY_RECOGNITION, origin);
  return async () => {
    await check();
    return allowed || withPrompt(() => request(false));
  };
}
