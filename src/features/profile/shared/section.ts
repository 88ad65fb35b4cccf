import type { ServerText } from '@/components/texts';

/** The properties of a section's component. */
export interface SectionProps<Fragment extends { sectionData: unknown }> {
  /** Translated already. */
  title?: string;
  /** The index among the sections with data. */
  position: number;
  sectionData: NonNullable<Fragment['sectionData']>;
}

/** The type of a section's data if it could be loaded. */
export type Success<Fragment extends { sectionData: unknown }> = Extract<
  Fragment['sectionData'],
  { __typename: `${string}Success` }
>;

export const stringToLabel = (value?: string): ServerText => ({ value, __typename: 'Label' });
