/*
 * Describes a partner and its photos for the gallery's screen and header.
 */
import type { Photo } from '@/components/media';

export interface Album {
  partner: { id: string; title: string; logo?: string | null; type?: string | null };
  photos: readonly Photo[];
}
