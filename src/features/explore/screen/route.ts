/*
 * Reads the parameters of Explore's route and checks the action value of links.
 */
import { useRoute } from '@react-navigation/native';
import type { ScreenProps } from '@/navigation/routes';

type ExploreParams = NonNullable<ScreenProps<'Explore'>['route']['params']>;

/**
 * One shared object, so that a route without parameters gives the same reference at each render.
 */
const NO_PARAMS: ExploreParams = {};

export const useExploreParams = () =>
  useRoute<ScreenProps<'Explore'>['route']>().params ?? NO_PARAMS;

/** Whether a link's `action` asks for one of `DEEPLINK_ACTIONS_KEYS`. */
export function validateActionDeeplinkKey(link: { actionValue?: unknown; deeplinkValue: string }) {
  // Looks for the key anywhere in the action. The action is lowered first, so the key has to be in
  // lower case. A value that is not a string gives false.
  const { actionValue, deeplinkValue } = link;
  return typeof actionValue === 'string' && actionValue.toLowerCase().includes(deeplinkValue);
}
