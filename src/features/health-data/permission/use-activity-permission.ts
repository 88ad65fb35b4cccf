import { usePermission } from '@/components/hooks';
import { PERMISSION_ACTIVITY_RECOGNITION } from '@/session/permissions';
import { withPrompt } from './prompts';

/** Answers a function that obtains Android's activity permission, without a way to the settings. */
export function useActivityPermission(origin: string): () => Promise<boolean> {
  const { allowed, check, request } = usePermission(PERMISSION_ACTIVITY_RECOGNITION, origin);
  return async () => {
    await check();
    return allowed || withPrompt(() => request(false));
  };
}
