import { FreeContext } from './pressable';
import type * as Contract from './types';

export { arrive, comeToRest } from './control';
export { notePress } from './guard';
export { Pressable, Question } from './pressable';
export type { PressableProps } from './types';
export { useArrival } from './use-arrival';

export const AlwaysPressable: Contract.AlwaysPressable = ({ isOn = true, children }) => (
  <FreeContext value={isOn}>{children}</FreeContext>
);
