/*
 * Holds the carousel's stories, shown in the order of the list.
 */
import type { ComponentType } from 'react';
import type { PaletteName } from '@/design-system/assets';
import { Activities, Hiking, type IllustrationProps, Shoe } from '@/resources/illustrations';

export interface Story {
  /** The first part of its texts' keys. */
  name: string;
  picture: ComponentType<IllustrationProps>;
  ground: PaletteName;
}

/**
 * The tuple type demands at least one story, so stories[0] is always defined and can serve as the
 * carousel's fallback.
 */
export const stories: readonly [Story, ...Story[]] = [
  { name: 'all_in_one', picture: Activities, ground: 'neutral' },
  { name: 'wellness_yours', picture: Hiking, ground: 'successNew' },
  { name: 'risk_free', picture: Shoe, ground: 'peach' },
];
