import type { ComponentType } from 'react';
import { Animations, Colors, Icons, Skeletons, Texts } from './basics';
import { Buttons } from './buttons';

export const sections: Record<string, ComponentType> = {
  Texts,
  Buttons,
  Colors,
  Icons,
  Skeletons,
  Animations,
};
