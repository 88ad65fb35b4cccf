/**
 * What the gallery and the carousel need of a photo. Both use `id` as the list key, so it must be
 * unique within a list.
 */
export interface Photo {
  id: string;
  uri: string;
}
