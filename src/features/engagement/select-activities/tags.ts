/*
 * Handles registered tags and typed ones as one type, told apart by the presence of `custom`. Two
 * tags are equal when their string keys are, so tags from separate responses can be compared.
 * Functions that build a list return a new array, which suits React state.
 */
import type { Translate } from '@/shell/i18n';

export interface RegisteredTag {
  id: string;
  /** The whole key, with its namespace and a dot in front. */
  translationKey: string;
  defaultValue: string;
}

/** An activity that the member has typed. */
export interface CustomTag {
  custom: string;
}

export type ActivityTag = RegisteredTag | CustomTag;
export type TagDomain = 'partner_activities' | 'ratings';

export const isCustomTag = (tag: ActivityTag): tag is CustomTag => 'custom' in tag;

/**
 * The prefix keeps the kinds apart: a typed 12 gives `custom:12`, the id 12 gives `id:12`.
 */
export const keyOf = (tag: ActivityTag) =>
  isCustomTag(tag) ? `custom:${tag.custom}` : `id:${tag.id}`;

export const isSameTag = (a: ActivityTag, b: ActivityTag) => keyOf(a) === keyOf(b);

export const hasTag = (list: readonly ActivityTag[], tag: ActivityTag) =>
  list.some((each) => isSameTag(each, tag));

export const toggled = (list: readonly ActivityTag[], tag: ActivityTag) =>
  hasTag(list, tag) ? list.filter((each) => !isSameTag(each, tag)) : [...list, tag];

/**
 * The first of equal tags stays in its place: [a, b, a] becomes [a, b].
 */
export const getUniqueTags = (list: readonly ActivityTag[]) =>
  list.filter((tag, index) => !hasTag(list.slice(0, index), tag));

export const mapActivitiesById = (list: readonly ActivityTag[]) =>
  list.flatMap((tag) => (isCustomTag(tag) ? [] : [{ activityId: tag.id }]));

export const mapCustomActivities = (list: readonly ActivityTag[]) =>
  list.filter(isCustomTag).map(({ custom }) => ({ customActivity: custom }));

export function nameOf(tag: ActivityTag, domain: TagDomain, t: Translate): string {
  if (isCustomTag(tag)) return tag.custom;
  // TagList gets `t` for the domain, so the namespace is cut: `ratings.fun` becomes `fun`.
  return t(tag.translationKey.replace(`${domain}.`, ''), { defaultValue: tag.defaultValue });
}
