import type { ServerText } from '@/components/texts';

/** What the registry gives the section that draws this fragment. */
export interface SectionProps<Fragment extends { sectionData: unknown }> {
  /** Translated. */
  title?: string;
  /** Among the sections that came with data, from 0. */
  position: number;
  sectionData: NonNullable<Fragment['sectionData']>;
}

/** The member of a section's data that carries its fields. */
export type Success<Fragment extends { sectionData: unknown }> = Extract<
  Fragment['sectionData'],
  { __typename: `${string}Success` }
>;

export const stringToLabel = (value?: string): ServerText => ({ value, __typename: 'Label' });
